import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useOneSignalPageValueTrigger } from '@/base/analytics/pageTriggers';
import { useScreenEvent } from '@/base/analytics/useScreenEvent';
import { goBackOr } from '@/base/routes/moves';
import type { OfflinePaymentStackParams } from '@/base/routes/params';
import { HeaderNavigation } from '@/elements/HeaderNavigation';
import { SafeAreaViewFixed } from '@/elements/SafeAreaViewFixed';
import { colors } from '@/elements/theme';
import { membersOnly } from '@/entries/members/membersOnly';
import { TillBill } from './TillBill';

type Props = NativeStackScreenProps<OfflinePaymentStackParams, 'create'>;

/** Where a bill of a clinic is paid with the phone. */
const Till = ({ route }: Props) => {
  const [params] = useState(route.params ?? {});
  useScreenEvent('create_offline_payment');
  useOneSignalPageValueTrigger('create_offline_payment');
  return (
    <SafeAreaViewFixed edges={['top']} style={styles.page}>
      <HeaderNavigation onPressBack={() => goBackOr('tabs', { screen: 'tab_profile' })} />
      <TillBill params={params} />
    </SafeAreaViewFixed>
  );
};

export const TillScreen = membersOnly(Till);

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.fillPrimary } });
