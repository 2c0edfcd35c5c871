import { Pressable, StyleSheet, View } from 'react-native';
import type { ProductResponse } from '@/api/packages/product';
import { open } from '@/base/routes/moves';
import { useI18n } from '@/base/texts/useI18n';
import { useDistance } from '@/catalogue/branches/DistanceText';
import { counted } from '@/catalogue/counted';
import { useProductThemeVariant } from '@/catalogue/product/productTheme';
import { Text } from '@/elements/Text';
import { CardTitle, ProductCard } from './ProductCard';

type Branch = NonNullable<ProductResponse['data']['attributes']['location']>;

type Props = { branch: Branch; count?: number; packageId: number };

/** The nearest branch that has the package, and the way to the others. */
export const Location = ({ branch, count, packageId }: Props) => {
  const { i18n } = useI18n();
  const theme = useProductThemeVariant();
  const { name, address, distance } = branch;
  const far = useDistance()(distance);
  return (
    <ProductCard style={styles.card}>
      <Pressable role="link" onPress={() => open('branches_modal', { package_id: packageId })}>
        <CardTitle text={counted(i18n.t('texts.available_branches'), count)} hasMore />
      </Pressable>
      <View style={styles.row}>
        {far && (
          <View style={[styles.chip, { backgroundColor: theme.locationNearestBackground }]}>
            <Text
              text={`${i18n.t('texts.nearest')} ${far}`}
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
    </ProductCard>
  );
};

const styles = StyleSheet.create({
  card: { paddingLeft: 12, paddingRight: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6, marginBottom: 8 },
  chip: { padding: 4, borderRadius: 4 },
  name: { flexShrink: 1 },
});
