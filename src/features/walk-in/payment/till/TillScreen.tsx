import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { Purpose } from '@/api/orders/payments';
import { toOptionalNumber } from '@/api/toOptionalNumber';
import { useOneSignalPageValueTrigger } from '@/base/analytics/pageTriggers';
import { useScreenEvent } from '@/base/analytics/useScreenEvent';
import { canGoBack, goBack, returnTo } from '@/base/routes/moves';
import type { CreateOfflinePaymentParams, OfflinePaymentStackParams } from '@/base/routes/params';
import { usePayment } from '@/catalogue/payment/usePayment';
import { HeaderNavigation } from '@/elements/HeaderNavigation';
import { SafeAreaViewFixed } from '@/elements/SafeAreaViewFixed';
import { colors } from '@/elements/theme';
import { membersOnly } from '@/entries/members/membersOnly';
import { TillBill } from './TillBill';

const leave = () => (canGoBack() ? goBack() : returnTo('tabs', { screen: 'tab_profile' }));

/** What a payment is for stays with it when it is tried again, as does the price of a step. */
const paramsOf = (purpose: Purpose | undefined): CreateOfflinePaymentParams => {
  if (!purpose || 'cart' in purpose) return { payment_id: undefined };
  const { bill, branch, amount, item, step, isFixed } = purpose;
  return {
    payment_id: bill,
    branch_id: branch,
    consumption: amount,
    associated_order_id: item,
    order_item_step_id: step,
    skipBranchSelection: item !== undefined,
    preventConsumptionChange: isFixed,
    isCouponAvailable: step === undefined,
  };
};

type Props = NativeStackScreenProps<OfflinePaymentStackParams, 'create'>;

/** Where a bill of a clinic is paid with the phone. */
const Till = ({ route }: Props) => {
  const begunId = toOptionalNumber(route.params?.payment_id);
  const { payment } = usePayment((purpose) => 'bill' in purpose && purpose.bill === begunId);
  const [params] = useState(() => ({ ...route.params, ...(begunId && paramsOf(payment?.purpose)) }));
  useScreenEvent('create_offline_payment');
  useOneSignalPageValueTrigger('create_offline_payment');
  return (
    <SafeAreaViewFixed edges={['top']} style={styles.page}>
      <HeaderNavigation onPressBack={leave} />
      <TillBill params={params} />
    </SafeAreaViewFixed>
  );
};

export const TillScreen = membersOnly(Till);

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.fillPrimary } });
