import { ScrollView, StyleSheet, View } from 'react-native';
import type { HomeBrandSchema } from '@/api/home/schemas';
import { DEVICE_WIDTH } from '@/base/config';
import { useI18n } from '@/base/texts/useI18n';
import { BrandImageCard } from '@/catalogue/BrandImageCard';
import { openBrand } from '@/catalogue/redirects';
import { Heading } from '@/elements/Heading';
import { PageLink } from '@/elements/PageLink';
import { moderateScale } from '@/elements/scaling';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { brandRows, FITTING_BRANDS } from './brandRows';
import { CornerPicture } from './CornerPicture';
import { shelfStyles } from './shelfStyles';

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

/** The brands of the season, four to a window. */
export const SelectedBrands = ({ brands }: { brands: HomeBrandSchema[] }) => {
  const { i18n } = useI18n();
  if (brands.length === 0) return null;
  return (
    <View style={shelfStyles.shelf}>
      <CornerPicture color={colors.fillBrand} />
      <Heading text={i18n.t('texts.brand_spotlight')} style={styles.title} />
      <ScrollView
        horizontal
        scrollEnabled={brands.length > FITTING_BRANDS}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.rows}
      >
        {brandRows(brands).map((row) => (
          <View key={row[0]?.id} style={styles.row}>
            {row.map((brand) => (
              <BrandTile key={brand.id} brand={brand} />
            ))}
          </View>
        ))}
      </ScrollView>
    </View>
  );
};

const styles = StyleSheet.create({
  title: { paddingHorizontal: 14 },
  rows: { flexDirection: 'column', gap: 8, paddingHorizontal: 8 },
  row: { flexDirection: 'row', gap: 8 },
  tile: { width: (DEVICE_WIDTH - 72) / 4, alignItems: 'center', gap: 10 },
  logo: { backgroundColor: colors.fillLight, boxShadow: 'none', borderWidth: 1, borderColor: '#F1F6F8' },
});
