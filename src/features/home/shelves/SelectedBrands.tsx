/*
 * Draws the recommended brands as tiles with a logo and a name, and nothing for an empty list.
 * `SelectedBrands` gives `BrandTiles` the list and the spacing, and `BrandTile` draws each brand
 * and opens it on a press.
 */
import { StyleSheet, View } from 'react-native';
import type { HomeBrandSchema } from '@/api/home/schemas';
import { DEVICE_WIDTH } from '@/base/config';
import { useI18n } from '@/base/texts/useI18n';
import { BrandImageCard } from '@/catalogue/BrandImageCard';
import { BrandTiles } from '@/catalogue/brands/BrandTiles';
import { BRANDS_PER_ROW } from '@/catalogue/brands/brandRows';
import { openBrand } from '@/catalogue/redirects';
import { Heading } from '@/elements/Heading';
import { PageLink } from '@/elements/PageLink';
import { moderateScale } from '@/elements/scaling';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { CornerPicture } from './CornerPicture';
import { shelfStyles } from './shelfStyles';

/**
 * The id is turned into a number for `openBrand`, and the brand's own `redirect` goes along with
 * it. The name is also the link's label, so the tile is announced by it.
 */
const BrandTile = ({ brand }: { brand: HomeBrandSchema }) => {
  const { name, image, redirect } = brand.attributes;
  return (
    <PageLink
      to="brand"
      aria-label={name}
      style={styles.tile}
      onPress={() => openBrand({ id: Number(brand.id), redirect })}
    >
      <BrandImageCard
        image={image}
        width={moderateScale(62, 1)}
        height={moderateScale(43, 1)}
        radius={8}
        style={styles.logo}
      />
      <Text text={name} size="xs" weight="medium" numberOfLines={2} textAlign="center" />
    </PageLink>
  );
};

/** The brands that the shop recommends, four side by side. */
export const SelectedBrands = ({ brands }: { brands: HomeBrandSchema[] }) => {
  const { i18n } = useI18n();
  if (brands.length === 0) return null;
  // If the brands fit in one row, the shelf gets a minimum height. Otherwise the condition gives
  // `false`, which React Native ignores in a list of styles.
  return (
    <View style={[shelfStyles.shelf, brands.length <= BRANDS_PER_ROW && styles.oneRow]}>
      <CornerPicture color={colors.fillBrand} />
      <Heading text={i18n.t('texts.brand_spotlight')} style={styles.title} />
      <BrandTiles
        brands={brands}
        maxRows={3}
        gap={8}
        inset={8}
        renderBrand={(brand) => <BrandTile key={brand.id} brand={brand} />}
      />
    </View>
  );
};

/**
 * The tile's width belongs to the `gap` and `inset` of 8 above, so change them together. The 72
 * points cover the shelf's margins (24), the inset on both sides (16), three gaps (24) and 8 to
 * spare: on a screen 390 wide, a tile is 79.5 wide.
 */
const styles = StyleSheet.create({
  oneRow: { minHeight: moderateScale(180) },
  title: { paddingHorizontal: 14 },
  tile: { width: (DEVICE_WIDTH - 72) / 4, alignItems: 'center', gap: 10 },
  logo: { backgroundColor: colors.fillLight, boxShadow: 'none', borderWidth: 1, borderColor: '#F1F6F8' },
});
