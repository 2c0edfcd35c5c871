import { StyleSheet, View } from 'react-native';
import type { CartProductsDataSchema } from '@/api/cart/schemas';
import { useI18n } from '@/base/texts/useI18n';
import { ProductImageCard } from '@/catalogue/ProductImageCard';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';

/** Shows which package the branches below are for, when several packages need one. */
export const LineHeader = ({ line: { attributes } }: { line: CartProductsDataSchema }) => {
  const { i18n } = useI18n();
  return (
    <View style={styles.header}>
      <View style={styles.product}>
        <Text text={attributes.name} size="lg" weight="semibold" style={styles.name} />
        <ProductImageCard image={attributes.image} width={58} height={58} radius={0} />
      </View>
      <Text text={i18n.t('texts.available_branches')} weight="medium" />
    </View>
  );
};

const styles = StyleSheet.create({
  header: { gap: 10, paddingTop: 8, paddingHorizontal: 12, paddingBottom: 6, backgroundColor: colors.fillLight },
  product: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    padding: 10,
    borderRadius: 12,
    backgroundColor: colors.fillPrimary,
  },
  name: { flex: 1 },
});
