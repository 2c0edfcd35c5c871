import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { StyleSheet, View } from 'react-native';
import { useOwnPhoneNumber } from '@/api/users/useOwnPhoneNumber';
import type { OrderStackParams } from '@/base/routes/params';
import { withSignInGuard } from '@/entries/members/withSignInGuard';
import { useTrackPurchaseView } from '@/events/viewEvents';
import { PurchaseCard } from '../item/PurchaseCard';
import { useOfflineOrderItem } from '../orderQueries';
import { PurchasePage } from '../PurchasePage';
import { BillBranch } from './BillBranch';
import { BillCard } from './BillCard';

/** A bill that was paid at a branch with the app. */
const WalkInOrder = ({ route, navigation }: NativeStackScreenProps<OrderStackParams, 'offline_details'>) => {
  const { id = '', source_order_item_slug: itemSlug } = route.params ?? {};
  const phoneNumber = useOwnPhoneNumber();
  const query = useOfflineOrderItem(id);
  // The branch may be missing: the bill is shown without it, as it is also a receipt.
  const branch = query.data?.data.attributes.location?.attributes;
  useTrackPurchaseView({ screen: 'offline_order', shown: branch && { name: branch.name, brand: branch.brand_name } });

  return (
    <PurchasePage
      name="offline_order"
      id={id}
      subject={{ slug: id, phoneNumber }}
      query={query}
      onPressBack={() => (itemSlug ? navigation.popTo('details', { id: itemSlug }) : navigation.popTo('list'))}
    >
      {({ data: { attributes: bill } }) => (
        <View style={styles.cards}>
          {branch && <BillBranch branch={branch} />}
          <BillCard originalPrice={bill.original_price} couponDiscount={bill.coupon_discount} price={bill.price} />
          <PurchaseCard orderId={bill.order_short_url} paidAt={bill.paid_at} couponCode={bill.coupon_code} />
        </View>
      )}
    </PurchasePage>
  );
};

export const WalkInOrderScreen = withSignInGuard(WalkInOrder);

const styles = StyleSheet.create({ cards: { gap: 8, marginTop: 12, marginHorizontal: 12 } });
