import { Modal, StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { AndroidModalContainer } from '@/elements/AndroidModalContainer';
import { Loader } from '@/elements/Loader';
import { useCountedWindow } from '@/elements/openWindows';
import { moderateScale } from '@/elements/scaling';
import { Text } from '@/elements/Text';
import { LightTheme } from '@/elements/theme';
import { useIsPageInFront } from '@/elements/useIsPageInFront';
import { WindowRoot } from '@/platform/gestures/WindowRoot';
import { ListeningPicture } from './drawings/ListeningPicture';

type Props = {
  visible: boolean;
  /** The person wants it closed, but it stays until the analysis ends. */
  onClose: () => void;
};

export const AnalyzingModal = ({ visible, onClose }: Props) => {
  const { i18n } = useI18n();
  const isInFront = useIsPageInFront();
  const isShown = visible && isInFront;
  useCountedWindow(isShown);
  return (
    <AndroidModalContainer>
      <Modal visible={isShown} transparent statusBarTranslucent animationType="fade" onRequestClose={onClose}>
        <WindowRoot style={styles.screen}>
          <View style={styles.card}>
            <ListeningPicture size={moderateScale(180)} />
            <Text
              text={i18n.t('baby_cry_analyzer.analyzing_title')}
              size="xl"
              weight="bold"
              textAlign="center"
              role="heading"
            />
            <Loader size="large" />
            <Text text={i18n.t('baby_cry_analyzer.analyzing_subtitle')} variant="secondary" textAlign="center" />
          </View>
        </WindowRoot>
      </Modal>
    </AndroidModalContainer>
  );
};

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 24,
    backgroundColor: 'rgba(0, 0, 0, 0.7)',
  },
  card: {
    width: '100%',
    maxWidth: moderateScale(360),
    alignItems: 'center',
    gap: 16,
    padding: 24,
    borderRadius: 24,
    backgroundColor: LightTheme.colors.fillLight,
  },
});
