import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FilterBadge } from '@/catalogue/filterBadges/FilterBadge';
import { FilterBadges } from '@/catalogue/filterBadges/FilterBadges';
import { HEADER_NAVIGATION_MIN_HEIGHT } from '@/elements/HeaderNavigation';
import { roundTop } from '@/elements/shapes';
import { colors } from '@/elements/theme';
import { SINGLE_IMAGE_CAROUSEL_HEIGHT } from '../gallery/SingleImageCarousel';
import { BrandRows } from './BrandRows';
import { BrandTitleCard } from './BrandTitleCard';
import type { PartnerLook } from './partnerLook';
import { TopBrandRibbon } from './TopBrandRibbon';
import type { Brand } from './useBrand';

type Props = { brand: Brand; look: PartnerLook; hasPictures: boolean };

/** The brand's name, options and links, over the lower edge of its pictures. */
export const BrandSummary = ({ brand, look, hasPictures }: Props) => {
  const { top } = useSafeAreaInsets();
  const { top_seller, brand_options: options } = brand.attributes;
  const { background, fill, text } = look;
  const marginTop = hasPictures ? SINGLE_IMAGE_CAROUSEL_HEIGHT - 14 : top + HEADER_NAVIGATION_MIN_HEIGHT;
  return (
    <View style={[{ marginTop }, !background && styles.light, !background && hasPictures && styles.sheet]}>
      {top_seller && !hasPictures ? <TopBrandRibbon position={top_seller} style={styles.ribbon} /> : null}
      <BrandTitleCard brand={brand} color={text} />
      {options.length > 0 && (
        <FilterBadges style={styles.options}>
          {options.map((option) => (
            <FilterBadge
              key={option.type}
              name={option.type}
              text={option.name}
              style={fill !== undefined && { backgroundColor: fill }}
              textStyle={text !== undefined && { color: text }}
            />
          ))}
        </FilterBadges>
      )}
      <BrandRows brand={brand} look={look} />
    </View>
  );
};

const styles = StyleSheet.create({
  light: { backgroundColor: colors.fillLight },
  sheet: { paddingTop: 10, ...roundTop(16), boxShadow: '0px -2px 6px rgba(39, 40, 41, 0.06)' },
  ribbon: { marginLeft: 16, marginBottom: 14 },
  options: { marginBottom: 14 },
});
