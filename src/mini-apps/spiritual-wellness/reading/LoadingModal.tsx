import { Modal, StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { AndroidModalContainer } from '@/elements/AndroidModalContainer';
import { useCountedWindow } from '@/elements/openWindows';
import { moderateScale } from '@/elements/scaling';
import { Text } from '@/elements/Text';
import { LightTheme } from '@/elements/theme';
import { useIsPageInFront } from '@/elements/useIsPageInFront';
import { WindowRoot } from '@/platform/gestures/WindowRoot';
import { SearchingStars } from './SearchingStars';

/** Only the reading itself, or its failure, takes it away. */
const stay = () => {};

/** Lies over the page while a reading is written. */
export const LoadingModal = ({ visible }: { visible: boolean }) => {
  const { i18n } = useI18n();
  const isInFront = useIsPageInFront();
  const isShown = visible && isInFront;
  useCountedWindow(isShown);
  return (
    <AndroidModalContainer>
      <Modal
        visible={isShown}
        transparent
        statusBarTranslucent
        navigationBarTranslucent
        animationType="fade"
        onRequestClose={stay}
      >
        <WindowRoot style={styles.window}>
          <View style={styles.box} role="alert" aria-busy>
            <SearchingStars size={moderateScale(120)} />
            <Text
              text={i18n.t('spiritual_wellness.tarot.generating.title')}
              size="lg"
              weight="semibold"
              textAlign="center"
            />
            <Text
              text={i18n.t('spiritual_wellness.tarot.generating.message')}
              size="sm"
              variant="secondary"
              textAlign="center"
            />
          </View>
        </WindowRoot>
      </Modal>
    </AndroidModalContainer>
  );
};

const styles = StyleSheet.create({
  window: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 24,
    backgroundColor: 'rgba(0, 0, 0, 0.75)',
  },
  box: {
    width: '100%',
    maxWidth: 320,
    alignItems: 'center',
    gap: 12,
    padding: 24,
    borderRadius: 24,
    backgroundColor: LightTheme.colors.fillLight,
  },
});
