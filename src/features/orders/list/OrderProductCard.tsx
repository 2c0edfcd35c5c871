import { Pressable, StyleSheet, View } from 'react-native';
import type { OrderItemSummarySchema } from '@/api/orders/schemas';
import { openRoute } from '@/base/routes/navigation';
import { useI18n } from '@/base/texts/useI18n';
import { Price } from '@/catalogue/Price';
import { ProductImageCard } from '@/catalogue/ProductImageCard';
import { useFormatCardLabel } from '@/catalogue/useFormatCardLabel';
import { moderateScale } from '@/elements/scaling';
import { Text } from '@/elements/Text';
import { OrderProductAddonsList } from './OrderProductAddonsList';

const SIDE = moderateScale(80, 1);

/** A purchased item, with its expiry date and price. */
export const OrderProductCard = ({ item }: { item: OrderItemSummarySchema['attributes'] }) => {
  const { i18n } = useI18n();
  const formatLabel = useFormatCardLabel();
  const { slug, name, image, selected_package_addons: addons, expire_at, days_left, deposit_fee, price } = item;
  const expires = i18n.t(Number(days_left) > 0 ? 'texts.expires_in' : 'texts.expired_on');
  const deposit = deposit_fee !== undefined && i18n.t(deposit_fee === 0 ? 'texts.free_deposit' : 'texts.deposit_fee');
  return (
    <Pressable
      role="link"
      aria-label={formatLabel([name, expire_at && `${expires} ${expire_at}`, deposit], { price: deposit_fee ?? price })}
      style={styles.card}
      onPress={() => openRoute('order', { screen: 'details', params: { id: slug } })}
    >
      <ProductImageCard image={image} width={SIDE} height={SIDE} />
      <View style={styles.column}>
        <Text text={name ?? ''} weight="medium" numberOfLines={2} />
        {addons && <OrderProductAddonsList text={addons} />}
        <View style={styles.bottom}>
          <View style={styles.row}>
            {expire_at && (
              <>
                <Text text={expires} size="xs" />
                <Text text={expire_at} size="xs" variant="coupon" />
              </>
            )}
          </View>
          <View style={[styles.row, styles.money]}>
            {deposit && <Text text={deposit} size="xs" weight="semibold" />}
            {deposit_fee !== 0 && <Price price={deposit_fee ?? price} minPrecision={2} priceSize="sm" />}
          </View>
        </View>
      </View>
    </Pressable>
  );
};

const styles = StyleSheet.create({
  card: { flexDirection: 'row', gap: 12 },
  column: { flex: 1, justifyContent: 'space-between', gap: 4 },
  bottom: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 4 },
  row: { flexDirection: 'row', alignItems: 'baseline', gap: 4 },
  money: { marginLeft: 'auto' },
});
