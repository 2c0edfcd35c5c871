import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useOwnPayments } from '@/api/orders/ownPayments';
import type { Purpose } from '@/api/orders/payments';
import { toOptionalNumber } from '@/api/toOptionalNumber';
import { useOneSignalPageValueTrigger } from '@/base/analytics/pageTriggers';
import { useScreenEvent } from '@/base/analytics/useScreenEvent';
import { canGoBack, goBack, returnTo } from '@/base/routes/moves';
import type { CreateOfflinePaymentParams, OfflinePaymentStackParams } from '@/base/routes/params';
import { HeaderNavigation } from '@/elements/HeaderNavigation';
import { SafeAreaViewFixed } from '@/elements/SafeAreaViewFixed';
import { colors } from '@/elements/theme';
import { membersOnly } from '@/entries/members/membersOnly';
import { TillBill } from './TillBill';

const leave = () => (canGoBack() ? goBack() : returnTo('tabs', { screen: 'tab_profile' }));

/** What a payment is for stays with it when it is tried again, as does the price of a step. */
const paramsOf = ({ bill, branch, amount, item, step, isFixed }: Purpose): CreateOfflinePaymentParams => ({
  payment_id: bill,
  branch_id: branch,
  consumption: amount,
  associated_order_id: item,
  order_item_step_id: step,
  skipBranchSelection: item !== undefined,
  preventConsumptionChange: isFixed,
  isCouponAvailable: step === undefined,
});

type Props = NativeStackScreenProps<OfflinePaymentStackParams, 'create'>;

/** Where a bill of a clinic is paid with the phone. */
const Till = ({ route }: Props) => {
  const begunId = toOptionalNumber(route.params?.payment_id);
  const begun = useOwnPayments().findLast(({ purpose }) => purpose.bill === begunId);
  const [params] = useState(() => ({ ...route.params, ...(begunId && paramsOf(begun?.purpose ?? {})) }));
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
