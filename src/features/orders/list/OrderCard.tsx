import { StyleSheet, View } from 'react-native';
import type { OrderItemSummarySchema, OrderSummarySchema } from '@/api/orders/schemas';
import { useI18n } from '@/base/texts/useI18n';
import { whiteCard } from '@/elements/softShadow';
import { Text } from '@/elements/Text';
import { formatOrderTime } from './formatOrderTime';
import { OfflineOrder } from './OfflineOrder';
import { OrderItemStatus } from './OrderItemStatus';
import { OrderProductCard } from './OrderProductCard';

type Props = {
  order: OrderSummarySchema['attributes'];
  onReserve: (item: OrderItemSummarySchema['attributes']) => void;
};

export const OrderCard = ({ order, onReserve }: Props) => {
  const { i18n, lang } = useI18n();
  const [date, time] = formatOrderTime(order.created_at ?? '', lang);
  return (
    <View>
      <View style={styles.time}>
        <Text text={date} size="xl" weight="semibold" />
        <Text text={time} size="xl" weight="semibold" />
      </View>
      <View style={styles.card}>
        {order.offline_payment ? (
          <OfflineOrder order={order} />
        ) : (
          order.order_items?.map(({ id, attributes: item }) => (
            <View key={id} style={styles.item}>
              <View style={styles.id}>
                <Text text={i18n.t('texts.order_id')} size="sm" variant="secondary" />
                <Text text={item.slug} size="sm" selectable />
              </View>
              <OrderProductCard item={item} />
              <OrderItemStatus item={item} onReserve={onReserve} />
            </View>
          ))
        )}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  time: { flexDirection: 'row', gap: 8, paddingVertical: 8, paddingHorizontal: 16 },
  card: { gap: 20, marginHorizontal: 12, padding: 14, ...whiteCard },
  item: { gap: 12 },
  id: { flexDirection: 'row', justifyContent: 'space-between' },
});
