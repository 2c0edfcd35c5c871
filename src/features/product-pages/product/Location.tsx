import { Pressable, StyleSheet, View } from 'react-native';
import type { ProductResponse } from '@/api/packages/fetchProduct';
import { openRoute } from '@/base/routes/navigation';
import { useI18n } from '@/base/texts/useI18n';
import { useFormatDistance } from '@/catalogue/branches/DistanceText';
import { useProductThemeVariant } from '@/catalogue/product/productTheme';
import { withCount } from '@/catalogue/withCount';
import { Text } from '@/elements/Text';
import { MapCorner } from './MapCorner';
import { CardTitle, ProductPageCard } from './ProductPageCard';

type Branch = NonNullable<ProductResponse['data']['attributes']['location']>;

type Props = { branch: Branch; count?: number; packageId: number };

/** The nearest branch that offers the package, with a link to all others. */
export const Location = ({ branch, count, packageId }: Props) => {
  const { i18n } = useI18n();
  const theme = useProductThemeVariant();
  const { name, address, distance } = branch;
  const distanceText = useFormatDistance()(distance);
  return (
    <ProductPageCard style={styles.card}>
      <MapCorner />
      <Pressable role="link" onPress={() => openRoute('branches_modal', { package_id: packageId })}>
        <CardTitle text={withCount(i18n.t('texts.available_branches'), count)} hasMore />
      </Pressable>
      <View style={styles.row}>
        {distanceText && (
          <View style={[styles.chip, { backgroundColor: theme.locationNearestBackground }]}>
            <Text
              text={`${i18n.t('texts.nearest')} ${distanceText}`}
              size="xss"
              weight="semibold"
              variant={theme.textBrandVariant}
            />
          </View>
        )}
        <Text
          text={name}
          size="sm"
          weight="semibold"
          variant={theme.textPrimaryVariant}
          numberOfLines={1}
          style={styles.name}
        />
      </View>
      {Boolean(address) && <Text text={address} size="sm" variant={theme.textSecondaryVariant} numberOfLines={1} />}
    </ProductPageCard>
  );
};

const styles = StyleSheet.create({
  card: { paddingLeft: 12, paddingRight: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6, marginBottom: 8 },
  chip: { padding: 4, borderRadius: 4 },
  name: { flexShrink: 1 },
});
