import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { Modal, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AndroidModalContainer } from '@/elements/AndroidModalContainer';
import { HeaderNavigation } from '@/elements/HeaderNavigation';
import { SLIDE_IN } from '@/elements/modal/useModalFade';
import { useCountedWindow } from '@/elements/openWindows';
import { Text } from '@/elements/Text';
import { LightTheme } from '@/elements/theme';
import { useIsPageInFront } from '@/elements/useIsPageInFront';
import { WindowRoot } from '@/platform/gestures/WindowRoot';
import { useAirPage } from './AirPage';

type Props = { visible: boolean; title: string; subtitle?: string; onClose: () => void; children: ReactNode };

/** Slides up over the whole tracker. */
export const AirWindow = ({ visible, title, subtitle, onClose, children }: Props) => {
  const { top } = useSafeAreaInsets();
  const { closeShareSheet } = useAirPage();
  const isInFront = useIsPageInFront();
  const isShown = visible && isInFront;
  useCountedWindow(isShown);

  const leave = useEffectEvent(() => closeShareSheet());
  useEffect(() => (visible ? () => leave() : undefined), [visible]);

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
