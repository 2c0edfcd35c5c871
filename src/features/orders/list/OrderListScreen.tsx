import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { itemsOf } from '@/api/itemsOf';
import { orderStateOf } from '@/api/orders/orderState';
import { markOutcomeShown, useOwnPayments } from '@/api/orders/ownPayments';
import type { OrderItemSummarySchema } from '@/api/orders/schemas';
import { useOwnPhoneNumber } from '@/api/users/useOwnPhoneNumber';
import { useOneSignalPageValueTrigger } from '@/base/analytics/usePageTriggers';
import { useScreenEvent } from '@/base/analytics/useScreenEvent';
import { returnTo } from '@/base/routes/navigation';
import type { OrderStackParams } from '@/base/routes/params';
import { useI18n } from '@/base/texts/useI18n';
import { PostHogScreenShot } from '@/device/capture/PostHogScreenShot';
import { ShareableScreen } from '@/device/capture/ShareableScreen';
import { RequestPermissionLocationModal } from '@/device/permissions/RequestPermissionLocationModal';
import { AbsoluteLoader } from '@/elements/AbsoluteLoader';
import { CircleIcon } from '@/elements/CircleIcon';
import { HeaderNavigation } from '@/elements/HeaderNavigation';
import { IconButton } from '@/elements/IconButton';
import { infiniteListProps } from '@/elements/lists/infiniteListProps';
import { listFooterProps } from '@/elements/lists/listFooterProps';
import { PlainList } from '@/elements/lists/PlainList';
import { usePullToRefresh } from '@/elements/lists/usePullToRefresh';
import { OptionalPart } from '@/elements/OptionalPart';
import { NoContentPicture } from '@/elements/pictures/NoContentPicture';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { useVisit } from '@/elements/visit/VisitProvider';
import { WhenLoaded } from '@/elements/WhenLoaded';
import { withSignInGuard } from '@/entries/members/withSignInGuard';
import { reportError } from '@/platform/errorReports/reportError';
import { openAgentChat } from '../contact/contactLinks';
import { useOrders } from '../orderQueries';
import { OrderCard } from './OrderCard';
import { ReserveModal } from './ReserveModal';
import { SuccessSheet, type SuccessSheetRef } from './SuccessSheet';

const PROPERTIES = { screen_name: 'orders', screen_type: 'orders' };

/** Lets the page's transition finish before a sheet opens over it. */
const SHEET_DELAY_MS = 350;

const Empty = () => {
  const { i18n } = useI18n();
  return (
    <View style={styles.empty}>
      <NoContentPicture />
      <Text text={i18n.t('texts.no_orders')} size="xxl" weight="semibold" textAlign="center" />
    </View>
  );
};

/** Everything that a member has bought. */
const OrderList = ({ route, navigation }: NativeStackScreenProps<OrderStackParams, 'list'>) => {
  const { i18n } = useI18n();
  const { top, bottom } = useSafeAreaInsets();
  const { id = '', status, with_review = false, is_booked = false } = route.params ?? {};
  const phoneNumber = useOwnPhoneNumber();
  const query = useOrders(id);
  const { data, refetch } = query;
  const more = infiniteListProps(query);
  const visit = useVisit();
  const [reserved, setReserved] = useState<OrderItemSummarySchema['attributes']>();
  const paidSheet = useRef<SuccessSheetRef>(null);
  const bookedSheet = useRef<SuccessSheetRef>(null);
  useScreenEvent('orders');
  useOneSignalPageValueTrigger('orders');

  // A new purchase shifts the pages of the list, so that an order may be on two of them: keep it only once.
  const orders = [...new Map(itemsOf(data?.pages).map((order) => [order.id, order])).values()];
  // Any link can claim that an order was paid: check it. This phone's payments are known before the list loads.
  const payments = useOwnPayments();
  const isPaid =
    status === 'success' &&
    (payments.some(({ slug, state }) => slug === id && state === 'paid') ||
      orders.some(({ attributes }) => attributes.slug === id && orderStateOf(attributes.status) === 'paid'));
  useEffect(() => {
    if (!isPaid && !is_booked) return;
    const confirm = () => {
      const sheet = isPaid ? paidSheet : bookedSheet;
      sheet.current?.open(with_review);
      if (isPaid) markOutcomeShown(id).catch(reportError);
    };
    const timer = setTimeout(() => visit.runWhenInFront(confirm), SHEET_DELAY_MS);
    return () => {
      clearTimeout(timer);
      // The user may leave before the sheet opens. Until the payment is marked, the page of its cart shows only a loader.
      if (isPaid) markOutcomeShown(id).catch(reportError);
    };
  }, [isPaid, is_booked, with_review, id, visit]);

  const forgetStatus = () => navigation.setParams({ status: undefined, is_booked: undefined });

  const refreshControl = usePullToRefresh(() => {
    forgetStatus();
    return refetch();
  });

  return (
    <ShareableScreen
      screenName="orders"
      code="orders"
      title={i18n.t('texts.share_ecommerce_products_list_promo_text')}
      useImageTrim="half"
      useFooterTrim="full"
    >
      <View style={[styles.page, { paddingTop: top }]}>
        <HeaderNavigation
          text={i18n.t('texts.order_and_reserve')}
          onPressBack={() => returnTo('tabs', { screen: 'tab_profile' })}
        >
          {id !== '' && (
            <IconButton
              aria-label={i18n.t('buttons.chat')}
              style={styles.support}
              onPress={() => openAgentChat({ slug: id, phoneNumber })}
            >
              <CircleIcon name="support" buttonSize={31} iconSize={24} />
            </IconButton>
          )}
        </HeaderNavigation>
        <WhenLoaded query={query}>
          {() => (
            <PlainList
              data={orders}
              keyExtractor={(order) => order.id}
              renderItem={({ item }) => (
                <OptionalPart resetKey={item}>
                  <OrderCard order={item.attributes} onReserve={setReserved} />
                </OptionalPart>
              )}
              ListEmptyComponent={<Empty />}
              refreshControl={refreshControl}
              onEndReached={more.onEndReached}
              {...listFooterProps(more)}
              contentContainerStyle={[styles.list, { paddingBottom: bottom + 16 }]}
            />
          )}
        </WhenLoaded>
        {more.isRefetching && !more.onRetryNext && <AbsoluteLoader style={styles.next} />}
        <ReserveModal item={reserved} phoneNumber={phoneNumber} onClose={() => setReserved(undefined)} />
        <SuccessSheet ref={paidSheet} kind="payment" onDismiss={forgetStatus} />
        <SuccessSheet ref={bookedSheet} kind="booking" onDismiss={forgetStatus} />
        <PostHogScreenShot properties={PROPERTIES} />
        {data && <RequestPermissionLocationModal />}
      </View>
    </ShareableScreen>
  );
};

export const OrderListScreen = withSignInGuard(OrderList);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.fillPrimary },
  list: { flexGrow: 1, gap: 8 },
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16 },
  support: { alignSelf: 'flex-end' },
  next: { bottom: 40 },
});
