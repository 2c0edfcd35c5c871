import { Pressable, StyleSheet, View } from 'react-native';
import { orderStateOf } from '@/api/orders/orderState';
import type { OrderSummarySchema } from '@/api/orders/schemas';
import { openRoute } from '@/base/routes/navigation';
import { useI18n } from '@/base/texts/useI18n';
import { BranchImageCard } from '@/catalogue/branches/BranchImageCard';
import { Price } from '@/catalogue/Price';
import { Button } from '@/elements/Button';
import { moderateScale } from '@/elements/scaling';
import { Text } from '@/elements/Text';
import { openReviewPage } from './OrderItemStatus';

const SIDE = moderateScale(80, 1);

/** A bill that was paid at a branch. */
export const OfflineOrder = ({ order }: { order: OrderSummarySchema['attributes'] }) => {
  const { i18n } = useI18n();
  const { slug, location, amount, status } = order;
  const openOrder = () => {
    if (slug) openRoute('order', { screen: 'offline_details', params: { id: slug } });
  };
  return (
    <View style={styles.block}>
      <Pressable role="link" style={styles.row} onPress={openOrder}>
        <BranchImageCard image={location?.attributes?.location_photo} width={SIDE} height={SIDE} />
        <View style={styles.column}>
          <Text text={location?.attributes?.name ?? ''} weight="medium" numberOfLines={2} />
          {amount !== 0 && orderStateOf(status) === 'paid' && (
            <View style={styles.paid}>
              <Text text={i18n.t('texts.actual_payment')} size="xs" />
              <Price price={amount} variant="new" textWeight="regular" minPrecision={2} priceSize="sm" />
            </View>
          )}
        </View>
      </Pressable>
      <View style={styles.row}>
        <Button
          text={i18n.t('buttons.item_details')}
          variant="light_gray"
          size="sm"
          style={styles.button}
          onPress={openOrder}
        />
        <Button text={i18n.t('buttons.write_review')} size="sm" style={styles.button} onPress={openReviewPage} />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  block: { gap: 12 },
  row: { flexDirection: 'row', gap: 12 },
  column: { flex: 1, justifyContent: 'space-between' },
  paid: { flexDirection: 'row', alignItems: 'baseline', gap: 4 },
  button: { flex: 1 },
});
