/*
 * Shows a titled panel of brand tiles over a gradient, each tile linking to its brand. The number
 * of brands decides both the panel's height and the width of the tiles, while `BrandTiles`
 * arranges them in at most two rows. Sizes are worked out once from the device width when the
 * module loads.
 */
import { StyleSheet, View } from 'react-native';
import type { CategoryBrandsResponse } from '@/api/categories/schemas';
import { DEVICE_WIDTH } from '@/base/config';
import { useI18n } from '@/base/texts/useI18n';
import { BrandImageCard } from '@/catalogue/BrandImageCard';
import { BrandTiles } from '@/catalogue/brands/BrandTiles';
import { BRANDS_PER_ROW } from '@/catalogue/brands/brandRows';
import { openBrand, pageOf } from '@/catalogue/redirects';
import { Heading } from '@/elements/Heading';
import { LinearGradient } from '@/elements/LinearGradient';
import { PageLink } from '@/elements/PageLink';
import { moderateScale } from '@/elements/scaling';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';

type Brands = NonNullable<CategoryBrandsResponse['data']>;

const ROWS = 2;

/**
 * The link target and the press handler are built from the same `redirect`, so both have to change
 * together.
 */
const Tile = ({ brand: { id, attributes }, isNarrow }: { brand: Brands[number]; isNarrow: boolean }) => {
  const { name, image, redirect } = attributes;
  return (
    <PageLink
      to={pageOf({ redirect, target_type: 'Brand' })}
      aria-label={name}
      style={[styles.tile, isNarrow && styles.narrow]}
      onPress={() => openBrand({ id: Number(id), redirect })}
    >
      <BrandImageCard image={image} width={LOGO} height={LOGO} style={styles.logo} />
      <Text text={name} size="xs" textAlign="center" numberOfLines={2} />
    </PageLink>
  );
};

/** The brands that the shop recommends in a category. */
export const CategoriesSelectedBrandsHorizontalList = ({ brands }: { brands: Brands }) => {
  const { i18n } = useI18n();
  // An empty list leaves no panel at all, not even its title. The hook stays above this return so
  // that it runs on each render.
  if (brands.length === 0) return null;
  // Exactly two full rows keep the normal tile width; one brand more makes each tile 2 narrower.
  const scrolls = brands.length > ROWS * BRANDS_PER_ROW;
  return (
    <View style={[styles.box, brands.length > BRANDS_PER_ROW && styles.high]}>
      <LinearGradient
        colors={['#D9EBFF', '#EFE6FF', colors.fillLight]}
        pointerEvents="none"
        style={styles.background}
      />
      <Heading text={i18n.t('texts.selected_brands')} numberOfLines={1} style={styles.title} />
      <BrandTiles
        brands={brands}
        maxRows={ROWS}
        gap={GAP}
        inset={INSET}
        renderBrand={(brand) => <Tile key={brand.id} brand={brand} isNarrow={scrolls} />}
      />
    </View>
  );
};

/**
 * The components above read these constants while rendering, but the style sheet below reads them
 * as the module loads, so they must stay above it.
 */
const GAP = 6;
const INSET = 12;
const WIDTH = DEVICE_WIDTH - 2 * 12;
/**
 * On a device 390 wide, `WIDTH` is 366 and a tile is (366 - 24 - 24) / 4 = 79.5. Four tiles with
 * three gaps take 336 of the 342 between the insets, and the panel's two borders use 4 of the 6
 * left over.
 */
const TILE = (WIDTH - 2 * INSET - 4 * GAP) / 4;
const LOGO = moderateScale(48);
/**
 * The gradient has this height even in the lower panel, which clips it, so its colours run at the
 * same pace in both.
 */
const HEIGHT = moderateScale(300);

const styles = StyleSheet.create({
  box: {
    width: WIDTH,
    height: moderateScale(180),
    marginTop: 8,
    marginHorizontal: 12,
    borderRadius: 12,
    borderWidth: 2,
    borderColor: colors.fillLight,
    backgroundColor: colors.fillLight,
    overflow: 'hidden',
  },
  high: { height: HEIGHT },
  background: { position: 'absolute', top: 0, left: 0, right: 0, height: HEIGHT },
  title: { paddingTop: 20, paddingBottom: 12, paddingHorizontal: 18 },
  tile: {
    width: TILE,
    height: moderateScale(110),
    alignItems: 'center',
    gap: 10,
    paddingTop: 8,
    paddingHorizontal: 6,
    borderRadius: 8,
    backgroundColor: colors.fillLight,
  },
  narrow: { width: TILE - 2 },
  logo: { backgroundColor: colors.fillLight },
});
