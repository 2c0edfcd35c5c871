import { FACE_SKIN_SCANNER_IMAGE_BASE_URL } from '@/base/config';
import { COUNTRY } from '@/base/country';
import type { FaceSkinScannerStackParams } from '@/base/routes/params';
import type { TextKey } from '@/base/texts/table';
import type { FeatureCard } from './FeatureGrid';

type Route = keyof FaceSkinScannerStackParams;

type Feature = Omit<FeatureCard, 'onPress'> & {
  /** As the reports know it. */
  name: string;
  route: Route;
};

type Key = TextKey extends infer All ? (All extends `face_skin_scanner.${infer Word}` ? Word : never) : never;

const feature = (
  id: string,
  route: Route,
  title: Key,
  subtitle: Key,
  picture: string,
  name: string = route,
): Feature => ({
  id,
  route,
  titleKey: `face_skin_scanner.${title}`,
  subtitleKey: `face_skin_scanner.${subtitle}`,
  iconImage: `${FACE_SKIN_SCANNER_IMAGE_BASE_URL}/${picture}.png`,
  name,
});

const thaiEra = feature(
  'thai-era-transform',
  'thai_era_transform',
  'thai_era',
  'thai_era_subtitle',
  'thai-era-transform',
  'thai_era',
);

/** All but the skin analysis. */
export const moreFeatures = [
  feature('pk-mode', 'pk_comparison', 'skin_comparison', 'skin_comparison_subtitle', 'gold-medal-with-star', 'pk_mode'),
  feature('hairstyle', 'hairstyle', 'hairstyle_try_on', 'hairstyle_subtitle', 'hairstyle'),
  feature('future-self', 'future_self', 'future_self', 'future_self_subtitle', 'hourglass'),
  feature('gender-swap', 'gender_swap', 'gender_swap', 'gender_swap_subtitle', 'gender-swap'),
  feature('anime-transform', 'anime_transform', 'anime_transform', 'anime_subtitle', 'anime-transform'),
  feature('kpop-transform', 'kpop_transform', 'kpop_transform', 'kpop_subtitle', 'kpop-transform'),
  feature('bridal-transform', 'bridal_transform', 'wedding', 'wedding_subtitle', 'bridal-transform'),
  ...(COUNTRY === 'th' ? [thaiEra] : []),
  feature('baby-generator', 'baby_generator', 'baby_prediction', 'baby_subtitle', 'baby-milk-bottle'),
  feature('passport-photo', 'passport_photo', 'passport_photo', 'passport_subtitle', 'passport-photo'),
  feature('pet-twin', 'pet_twin', 'pet_twin', 'pet_twin_subtitle', 'pet-twin'),
];
