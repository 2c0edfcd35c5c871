import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { HeaderNavigation } from '../HeaderNavigation';
import { Text } from '../Text';
import { colors } from '../theme';
import { SlidingWindow } from './SlidingWindow';

type Props = {
  visible: boolean;
  title: string;
  subtitle?: string;
  onClose: () => void;
  children: ReactNode;
};

/** A window that looks like a page, and slides up over the whole screen. */
export const PageWindow = ({ visible, title, subtitle, onClose, children }: Props) => {
  const { top } = useSafeAreaInsets();
  return (
    <SlidingWindow visible={visible} onClose={onClose} style={styles.window}>
      <View style={[styles.header, { paddingTop: top }]}>
        <HeaderNavigation text={title} lines={2} onPressBack={onClose} />
        {subtitle && (
          <View style={styles.subtitle}>
            <Text text={subtitle} size="sm" variant="secondary" />
          </View>
        )}
      </View>
      {children}
    </SlidingWindow>
  );
};

const styles = StyleSheet.create({
  window: { flex: 1, backgroundColor: colors.fillPrimary },
  header: { backgroundColor: colors.fillLight },
  subtitle: { paddingHorizontal: 18, paddingBottom: 10, borderBottomWidth: 1, borderBottomColor: colors.borderDefault },
});
