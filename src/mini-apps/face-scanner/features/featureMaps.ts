import type { TextKey } from '@/base/texts/table';
import type { FooterFeatureType, HistoryItemType } from '../api/types';

/** Whose picture somebody looks at: one of the history's, or the future skin of a scan. */
export type PictureKind = HistoryItemType | 'tobe';

/** The footer that a saved or shared picture gets. A comparison has that of a scan. */
export const FEATURE_TYPE_MAP: Record<PictureKind, FooterFeatureType> = {
  scan: 'skinScan',
  comparison: 'skinScan',
  baby: 'baby',
  futureSelf: 'futureSelf',
  genderSwap: 'genderSwap',
  petTwin: 'petTwin',
  kpopTransform: 'kpop',
  animeTransform: 'anime',
  thaiEraTransform: 'thaiEra',
  bridalTransform: 'bridal',
  hairstyle: 'hairstyle',
  passportPhoto: 'passport',
  tobe: 'skinScan',
};

/** An office wants the photo as it is. */
export const NO_FOOTER_FEATURES: readonly string[] = ['passportPhoto'];

/** What goes with a shared picture. */
export const SHARE_TEXT_KEY_MAP: Record<PictureKind, TextKey> = {
  scan: 'face_skin_scanner.lightbox_share_scan',
  comparison: 'face_skin_scanner.lightbox_share_comparison',
  baby: 'face_skin_scanner.baby_share_message',
  futureSelf: 'face_skin_scanner.future_self_share_message',
  genderSwap: 'face_skin_scanner.gender_swap_share_message',
  petTwin: 'face_skin_scanner.pet_twin_share_message',
  kpopTransform: 'face_skin_scanner.kpop_transform_share_message',
  animeTransform: 'face_skin_scanner.anime_transform_share_message',
  thaiEraTransform: 'face_skin_scanner.thai_era_transform_share_message',
  bridalTransform: 'face_skin_scanner.bridal_transform_share_message',
  hairstyle: 'face_skin_scanner.hairstyle_share_message',
  passportPhoto: 'face_skin_scanner.passport_photo_share_message',
  tobe: 'face_skin_scanner.tobe_share_message',
};

/** The word for it in the names of events. */
export const FEATURE_EVENT_NAME_MAP: Record<PictureKind, string> = {
  scan: 'single_scan',
  comparison: 'pk_comparison',
  baby: 'baby',
  futureSelf: 'future_self',
  genderSwap: 'gender_swap',
  petTwin: 'pet_twin',
  kpopTransform: 'kpop_transform',
  animeTransform: 'anime_transform',
  thaiEraTransform: 'thai_era_transform',
  bridalTransform: 'bridal_transform',
  hairstyle: 'hairstyle',
  passportPhoto: 'passport_photo',
  tobe: 'single_scan_tobe',
};
