import { Pressable, StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { dimWhenPressed } from '@/elements/dimWhenPressed';
import { Heading } from '@/elements/Heading';
import { Icon } from '@/elements/Icon';
import { Picture } from '@/elements/Picture';
import { moderateScale } from '@/elements/scaling';
import { Text } from '@/elements/Text';
import { sharedTransformStyles } from '../features/sharedTransformStyles';
import { StepButton } from '../generation/StepButton';
import { StepPage } from '../generation/StepPage';

type Props = { photo: string; isStarting: boolean; onRetake: () => void; onAnalyze: () => void };

/** Shows the photo before it is analysed. The user can still replace it. */
export const PreviewScreen = ({ photo, isStarting, onRetake, onAnalyze }: Props) => {
  const { t } = useI18n('face_skin_scanner');
  return (
    <StepPage>
      <View>
        <Picture source={photo} fallback={null} style={sharedTransformStyles.preview} />
        <Pressable role="button" style={dimWhenPressed(styles.retake)} onPress={onRetake}>
          <Icon name="refresh" size={18} variant="light" />
          <Text text={t('single_scan_retake')} variant="light" />
        </Pressable>
      </View>
      <Heading text={t('single_scan_ready')} weight="bold" textAlign="center" />
      <Text text={t('single_scan_ready_subtitle')} variant="secondary" textAlign="center" />
      <StepButton
        text={t('single_scan_start')}
        icon="sparklesFilled"
        iconSize={22}
        loading={isStarting}
        onPress={onAnalyze}
      />
    </StepPage>
  );
};

const styles = StyleSheet.create({
  retake: {
    position: 'absolute',
    right: moderateScale(12),
    bottom: moderateScale(12),
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(6),
    paddingHorizontal: moderateScale(14),
    paddingVertical: moderateScale(8),
    borderRadius: moderateScale(20),
    backgroundColor: 'rgba(0,0,0,0.5)',
  },
});
