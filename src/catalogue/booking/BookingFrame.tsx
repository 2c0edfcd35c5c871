import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { goBackOr } from '@/base/routes/navigation';
import { HeaderNavigation } from '@/elements/HeaderNavigation';
import { SafeAreaViewFixed } from '@/elements/SafeAreaViewFixed';
import { colors } from '@/elements/theme';
import { SheetGradient } from '@/elements/windows/SheetGradient';

/** The page around a booking form. */
export const BookingFrame = ({ title, children }: { title: string; children: ReactNode }) => (
  <SafeAreaViewFixed edges={['top']} style={styles.page}>
    <HeaderNavigation text={title} onPressBack={() => goBackOr('tabs', { screen: 'tab_profile' })} />
    <View style={styles.content}>
      <SheetGradient />
      {children}
    </View>
  </SafeAreaViewFixed>
);

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.fillLight }, content: { flex: 1 } });
