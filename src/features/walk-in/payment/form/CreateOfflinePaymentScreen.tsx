import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useOneSignalPageValueTrigger } from '@/base/analytics/usePageTriggers';
import { useScreenEvent } from '@/base/analytics/useScreenEvent';
import { goBackOr } from '@/base/routes/navigation';
import type { OfflinePaymentStackParams } from '@/base/routes/params';
import { HeaderNavigation } from '@/elements/HeaderNavigation';
import { SafeAreaViewFixed } from '@/elements/SafeAreaViewFixed';
import { colors } from '@/elements/theme';
import { withSignInGuard } from '@/entries/members/withSignInGuard';
import { OfflinePaymentForm } from './OfflinePaymentForm';

type Props = NativeStackScreenProps<OfflinePaymentStackParams, 'create'>;

/** The page for paying a clinic's bill with the app. */
const CreateOfflinePayment = ({ route }: Props) => {
  const [params] = useState(route.params ?? {});
  useScreenEvent('create_offline_payment');
  useOneSignalPageValueTrigger('create_offline_payment');
  return (
    <SafeAreaViewFixed edges={['top']} style={styles.page}>
      <HeaderNavigation onPressBack={() => goBackOr('tabs', { screen: 'tab_profile' })} />
      <View style={styles.form}>
        <OfflinePaymentForm params={params} />
      </View>
    </SafeAreaViewFixed>
  );
};

export const CreateOfflinePaymentScreen = withSignInGuard(CreateOfflinePayment);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.fillLight },
  form: { flex: 1, backgroundColor: colors.fillPrimary },
});
