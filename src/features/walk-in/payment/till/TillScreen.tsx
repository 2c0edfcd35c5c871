import { CommonActions } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import { toOptionalNumber } from '@/api/toOptionalNumber';
import { useOneSignalPageValueTrigger } from '@/base/analytics/pageTriggers';
import { useScreenEvent } from '@/base/analytics/useScreenEvent';
import { canGoBack, goBack, returnTo } from '@/base/routes/moves';
import type { OfflinePaymentStackParams } from '@/base/routes/params';
import { HeaderNavigation } from '@/elements/HeaderNavigation';
import { SafeAreaViewFixed } from '@/elements/SafeAreaViewFixed';
import { LightTheme } from '@/elements/theme';
import { membersOnly } from '@/entries/members/membersOnly';
import { useFollowedPosition } from '../branch/useFollowedPosition';
import { FailedSheet } from '../FailedSheet';
import { TillBill } from './TillBill';

export type TillProps = NativeStackScreenProps<OfflinePaymentStackParams, 'create'>;

const leave = () => (canGoBack() ? goBack() : returnTo('tabs', { screen: 'tab_profile' }));

/** Where bills of clinics are paid with the phone, one after the other. */
const Till = (props: TillProps) => {
  const { route, navigation } = props;
  const { status, associated_order_id } = route.params ?? {};
  const isForItem = toOptionalNumber(associated_order_id) !== undefined;
  const [round, setRound] = useState(0);
  useScreenEvent('create_offline_payment');
  useOneSignalPageValueTrigger('create_offline_payment');
  useFollowedPosition();

  /** A new bill knows nothing of the last one, nor do late answers to that reach it. */
  const startOver = (isSameBranch: boolean) => {
    const branch = isSameBranch ? {} : { branch_id: undefined };
    navigation.setParams({ ...branch, payment_id: undefined, status: undefined });
    setRound(round + 1);
  };
  /** Nothing is left to pay for a purchase: the way back from its payment leads past this page. */
  const closeBelow = () =>
    navigation.dispatch((state) => {
      const routes = state.routes.filter(({ key }) => key !== route.key);
      return CommonActions.reset({ ...state, routes, index: routes.length - 1 });
    });
  const finish = useEffectEvent(() => {
    if (isForItem && !navigation.isFocused()) closeBelow();
    else startOver(false);
  });
  useEffect(() => {
    if (status === 'reset') finish();
  }, [status]);

  return (
    <SafeAreaViewFixed edges={['top']} style={styles.page}>
      <HeaderNavigation onPressBack={leave} />
      <TillBill key={round} isFirst={round === 0} {...props} />
      {/* A purchase still waits for its payment; any other bill may be one of another branch. */}
      <FailedSheet visible={status === 'failed'} onClose={() => startOver(isForItem)} />
    </SafeAreaViewFixed>
  );
};

export const TillScreen = membersOnly(Till);

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: LightTheme.colors.fillPrimary } });
