import { COUNTRY } from '@/base/country';
import type { FaceSkinScannerStackParams } from '@/base/routes/params';
import type { TextKey } from '@/base/texts/table';
import { transforms } from '../transforms/catalogue/transforms';

type FeatureCard = {
  /** The name in analytics events. */
  name: string;
  route: keyof FaceSkinScannerStackParams;
  /** A file on the content host. */
  icon: string;
  titleKey: TextKey;
  subtitleKey: TextKey;
};

const comparison: FeatureCard = {
  name: 'pk_mode',
  route: 'pk_comparison',
  icon: 'gold-medal-with-star.png',
  titleKey: 'face_skin_scanner.skin_comparison',
  subtitleKey: 'face_skin_scanner.skin_comparison_subtitle',
};

const baby: FeatureCard = {
  name: 'baby_generator',
  route: 'baby_generator',
  icon: 'baby-milk-bottle.png',
  titleKey: 'face_skin_scanner.baby_prediction',
  subtitleKey: 'face_skin_scanner.baby_subtitle',
};

const pictures = Object.values(transforms)
  .filter(({ country = COUNTRY }) => country === COUNTRY)
  .map(({ featureName: route, cardName: name = route, icon, i18n: textKeys }): FeatureCard => {
    return { name, route, icon, titleKey: textKeys.headerTitle, subtitleKey: textKeys.cardSubtitle };
  });

/** All features but the skin analysis, which the `HeroSection` opens. */
export const featureCards = [comparison, ...pictures.slice(0, -2), baby, ...pictures.slice(-2)];
