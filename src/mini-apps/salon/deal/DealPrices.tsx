import { StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { type SalonDeal, savedWith } from '../api/normalizeDeal';
import { formatPrice } from '../formatPrice';

export const DealPrices = ({ deal }: { deal: SalonDeal }) => {
  const { t } = useI18n('salon');
  const { discountedPrice, originalPrice, discount } = deal;
  const saved = savedWith(deal);
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <Text text={t('deal_found.tavoro_price')} size="lg" />
        <Text text={formatPrice(discountedPrice)} size="xl" weight="bold" />
      </View>
      <View style={styles.row}>
        <Text text={t('deal_found.market_price')} variant="secondary" />
        <Text text={formatPrice(originalPrice)} variant="secondary" style={styles.old} />
      </View>
      {saved !== undefined && saved >= 0 && (
        <View style={[styles.row, styles.last]}>
          <Text text={t('deal_found.you_saved')} weight="semibold" />
          <Text text={`(${discount ?? 0}%) ${formatPrice(saved)}`} weight="bold" variant="success" />
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  card: { gap: 10, padding: 16, borderRadius: 16, backgroundColor: colors.fillLight },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  old: { textDecorationLine: 'line-through' },
  last: { paddingTop: 10, borderTopWidth: 1, borderColor: colors.borderDefault },
});
