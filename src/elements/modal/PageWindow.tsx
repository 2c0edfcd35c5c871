import type { ReactNode } from 'react';
import { Modal, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { WindowRoot } from '@/platform/gestures/WindowRoot';
import { AndroidModalContainer } from '../AndroidModalContainer';
import { HeaderNavigation } from '../HeaderNavigation';
import { useCountedWindow } from '../openWindows';
import { Text } from '../Text';
import { LightTheme } from '../theme';
import { useIsPageInFront } from '../useIsPageInFront';
import { SLIDE_IN } from './useModalFade';

export type PageWindowProps = {
  visible: boolean;
  title: string;
  subtitle?: string;
  onClose: () => void;
  children: ReactNode;
};

/** Slides up over the whole page, and looks like one. */
export const PageWindow = ({ visible, title, subtitle, onClose, children }: PageWindowProps) => {
  const { top } = useSafeAreaInsets();
  const isInFront = useIsPageInFront();
  const isShown = visible && isInFront;
  useCountedWindow(isShown);
  return (
    <AndroidModalContainer>
      <Modal
        visible={isShown}
        animationType="slide"
        statusBarTranslucent
        navigationBarTranslucent
        onRequestClose={onClose}
      >
        <WindowRoot standsIn={SLIDE_IN} style={styles.window}>
          <View style={[styles.header, { paddingTop: top }]}>
            <HeaderNavigation text={title} onPressBack={onClose} />
            {subtitle && (
              <View style={styles.subtitle}>
                <Text text={subtitle} size="sm" variant="secondary" />
              </View>
            )}
          </View>
          {children}
        </WindowRoot>
      </Modal>
    </AndroidModalContainer>
  );
};

const { fillLight, fillPrimary, borderDefault } = LightTheme.colors;

const styles = StyleSheet.create({
  window: { flex: 1, backgroundColor: fillPrimary },
  header: { backgroundColor: fillLight },
  subtitle: { paddingHorizontal: 18, paddingBottom: 10, borderBottomWidth: 1, borderBottomColor: borderDefault },
});
