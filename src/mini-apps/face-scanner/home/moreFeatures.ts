import { FACE_SKIN_SCANNER_IMAGE_BASE_URL } from '@/base/config';
import { COUNTRY } from '@/base/country';
import type { FaceSkinScannerStackParams } from '@/base/routes/params';
import { transforms } from '../transforms/catalogue/transforms';
import type { FeatureCard } from './FeatureGrid';

type Feature = Omit<FeatureCard, 'onPress'> & {
  /** As the reports know it. */
  name: string;
  route: keyof FaceSkinScannerStackParams;
};

const pictureAt = (file: string) => `${FACE_SKIN_SCANNER_IMAGE_BASE_URL}/${file}`;

const comparison: Feature = {
  name: 'pk_mode',
  route: 'pk_comparison',
  titleKey: 'face_skin_scanner.skin_comparison',
  subtitleKey: 'face_skin_scanner.skin_comparison_subtitle',
  iconImage: pictureAt('gold-medal-with-star.png'),
};

const baby: Feature = {
  name: 'baby_generator',
  route: 'baby_generator',
  titleKey: 'face_skin_scanner.baby_prediction',
  subtitleKey: 'face_skin_scanner.baby_subtitle',
  iconImage: pictureAt('baby-milk-bottle.png'),
};

const cards = Object.values(transforms)
  .filter(({ country = COUNTRY }) => country === COUNTRY)
  .map(
    ({ featureName, cardName = featureName, icon, i18n }): Feature => ({
      name: cardName,
      route: featureName,
      titleKey: i18n.headerTitle,
      subtitleKey: i18n.cardSubtitle,
      iconImage: pictureAt(icon),
    }),
  );

/** All but the skin analysis. */
export const moreFeatures = [comparison, ...cards.slice(0, -2), baby, ...cards.slice(-2)];
