/*
 * Gives each kind of history item its title and its icon. Both tables are looked up with the same
 * kind: "baby" leads to the baby prediction title and to "baby-milk-bottle.png".
 */
import type { TextKey } from '@/base/texts/table';
import type { HistoryItemType } from '../api/types';

/**
 * The Record type demands an entry for each kind, so a kind that is added to HistoryItemType
 * doesn't compile until it has a title here and an icon below. The values are full text keys with
 * the section's prefix, ready for a lookup that isn't bound to a section.
 */
export const HISTORY_ITEM_TITLE_KEYS: Record<HistoryItemType, TextKey> = {
  scan: 'face_skin_scanner.settings_skin_analysis',
  comparison: 'face_skin_scanner.settings_skin_comparison',
  baby: 'face_skin_scanner.settings_baby_prediction',
  futureSelf: 'face_skin_scanner.settings_future_self',
  genderSwap: 'face_skin_scanner.settings_gender_swap',
  petTwin: 'face_skin_scanner.settings_pet_twin',
  kpopTransform: 'face_skin_scanner.settings_kpop_transform',
  passportPhoto: 'face_skin_scanner.settings_passport_photo',
  animeTransform: 'face_skin_scanner.settings_anime_transform',
  thaiEraTransform: 'face_skin_scanner.settings_thai_era',
  bridalTransform: 'face_skin_scanner.settings_bridal_transform',
  hairstyle: 'face_skin_scanner.settings_hairstyle',
};

/** Files on the content host. */
export const FEATURE_ICON_IMAGES: Record<HistoryItemType, string> = {
  scan: 'skin-analysis.png',
  comparison: 'gold-medal-with-star.png',
  baby: 'baby-milk-bottle.png',
  futureSelf: 'hourglass.png',
  genderSwap: 'gender-swap.png',
  petTwin: 'pet-twin.png',
  kpopTransform: 'kpop-transform.png',
  passportPhoto: 'passport-photo.png',
  animeTransform: 'anime-transform.png',
  thaiEraTransform: 'thai-era-transform.png',
  bridalTransform: 'bridal-transform.png',
  hairstyle: 'hairstyle.png',
};
