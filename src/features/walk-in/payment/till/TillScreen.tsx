import { CommonActions } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import { type BegunOrder, begunOrders } from '@/api/orders/begunOrders';
import { toOptionalNumber } from '@/api/toOptionalNumber';
import { useOneSignalPageValueTrigger } from '@/base/analytics/pageTriggers';
import { useScreenEvent } from '@/base/analytics/useScreenEvent';
import { canGoBack, goBack, returnTo } from '@/base/routes/moves';
import type { CreateOfflinePaymentParams } from '@/base/routes/params';
import { PaymentFailedDialog } from '@/catalogue/payment/PaymentFailedDialog';
import { useBegunOrder } from '@/catalogue/payment/useBegunOrder';
import { HeaderNavigation } from '@/elements/HeaderNavigation';
import { SafeAreaViewFixed } from '@/elements/SafeAreaViewFixed';
import { LightTheme } from '@/elements/theme';
import { useIsInFront } from '@/elements/visit/Place';
import { membersOnly } from '@/entries/members/membersOnly';
import { useFollowedPosition } from '../branch/useFollowedPosition';
import { TillBill, type TillProps } from './TillBill';

const leave = () => (canGoBack() ? goBack() : returnTo('tabs', { screen: 'tab_profile' }));

/**
 * With which bill a round begins: one that is there already, or what is known of a new one. A bill whose payment is open is
 * taken up again, whichever way leads here.
 */
const firstBill = (params: CreateOfflinePaymentParams = {}) => {
  const billId = toOptionalNumber(params.payment_id);
  const branchId = toOptionalNumber(params.branch_id);
  const isOpen = ({ state, bill }: BegunOrder) =>
    state === 'open' &&
    bill?.itemId === toOptionalNumber(params.associated_order_id) &&
    bill?.stepId === toOptionalNumber(params.order_item_step_id) &&
    (branchId === undefined || bill?.location_id === branchId);
  const { orders } = begunOrders.get();
  const known = orders.findLast((order) => (billId === undefined ? isOpen(order) : order.billId === billId))?.bill;
  return {
    billId: known?.id ?? billId,
    consumption: known?.consumption ?? params.consumption ?? 0,
    location_id: known?.location_id ?? branchId,
  };
};

/** Where bills of clinics are paid with the phone, one after the other. */
const Till = (props: TillProps) => {
  const { route, navigation } = props;
  const isForItem = toOptionalNumber(route.params?.associated_order_id) !== undefined;
  const [{ round, start }, setRound] = useState(() => ({ round: 0, start: firstBill(route.params) }));
  const [billId, setBillId] = useState(start.billId);
  const order = useBegunOrder((begun) => billId !== undefined && begun.billId === billId);
  const isInFront = useIsInFront();
  useScreenEvent('create_offline_payment');
  useOneSignalPageValueTrigger('create_offline_payment');
  const isPositionAllowed = useFollowedPosition();

  /** A new bill knows nothing of the last one, nor do late answers to that reach it. */
  const startOver = (isSameBranch: boolean) => {
    const gone = { payment_id: undefined, ...(isSameBranch ? {} : { branch_id: undefined }) };
    navigation.setParams(gone);
    setBillId(undefined);
    setRound({ round: round + 1, start: firstBill({ ...route.params, ...gone }) });
  };
  /** Nothing is left to pay for a purchase: the way back from its payment leads past this page. */
  const closeBelow = () =>
    navigation.dispatch((state) => {
      const routes = state.routes.filter(({ key }) => key !== route.key);
      return CommonActions.reset({ ...state, routes, index: routes.length - 1 });
    });
  /** What is paid is gone from here. Whoever has waited here is shown the payment first. */
  const finish = useEffectEvent((slug: string) => {
    if (isInFront) navigation.navigate('details', { id: slug });
    else if (isForItem) closeBelow();
    else startOver(false);
  });
  const paid = order?.state === 'paid' ? order.slug : undefined;
  useEffect(() => {
    if (paid) finish(paid);
  }, [paid, isInFront]);

  return (
    <SafeAreaViewFixed edges={['top']} style={styles.page}>
      <HeaderNavigation onPressBack={leave} />
      <TillBill
        key={round}
        isFirst={round === 0}
        start={start}
        order={order}
        isPositionAllowed={isPositionAllowed}
        onBill={setBillId}
        {...props}
      />
      {/* A purchase still waits for its payment; any other bill may be one of another branch. */}
      <PaymentFailedDialog
        visible={isInFront && order?.state === 'failed'}
        onTryAgain={() => startOver(isForItem)}
        onClose={() => startOver(isForItem)}
      />
    </SafeAreaViewFixed>
  );
};

export const TillScreen = membersOnly(Till);

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: LightTheme.colors.fillPrimary } });
