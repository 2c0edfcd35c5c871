import { StyleSheet, View } from 'react-native';
import { FACE_SKIN_SCANNER_IMAGE_BASE_URL } from '@/base/config';
import { useI18n } from '@/base/texts/useI18n';
import { Button } from '@/elements/Button';
import { Icon } from '@/elements/Icon';
import { Picture } from '@/elements/Picture';
import { moderateScale } from '@/elements/scaling';
import { Text } from '@/elements/Text';
import { LightTheme } from '@/elements/theme';
import { Disclaimer } from '../features/Disclaimer';
import { sharedTransformStyles } from '../features/sharedTransformStyles';
import { StepPage } from '../generation/StepPage';
import { FacePair } from './FacePair';
import type { Faces, Side } from './useTwoFaces';

const Example = ({ side, label }: { side: 'a' | 'b'; label: string }) => (
  <View style={sharedTransformStyles.example}>
    <Picture
      source={`${FACE_SKIN_SCANNER_IMAGE_BASE_URL}/skin-comparison-input-${side}.jpg`}
      style={sharedTransformStyles.resultImage}
    />
    <Text text={label} size="sm" />
  </View>
);

type Props = { faces: Faces; isStarting: boolean; onSelectFace: (side: Side) => void; onCompare: () => void };

/** What a comparison is, and the two photos that it needs. */
export const SelectScreen = ({ faces, isStarting, onSelectFace, onCompare }: Props) => {
  const { i18n } = useI18n();
  const labels = { A: i18n.t('face_skin_scanner.face_a'), B: i18n.t('face_skin_scanner.face_b') };
  return (
    <StepPage>
      <View style={[sharedTransformStyles.card, styles.guide]}>
        <Text
          text={i18n.t('face_skin_scanner.skin_comparison')}
          size="xxl"
          weight="bold"
          textAlign="center"
          role="heading"
        />
        <Text text={i18n.t('face_skin_scanner.pk_subtitle')} variant="secondary" textAlign="center" />
        <View style={styles.examples}>
          <Example side="a" label={labels.A} />
          <Text text="VS" weight="bold" style={styles.versus} />
          <Example side="b" label={labels.B} />
        </View>
        <Icon name="arrowBottom" size={18} />
        <View style={sharedTransformStyles.document}>
          <Text text="🏆" aria-hidden />
          <Text text={i18n.t('face_skin_scanner.pk_detailed_comparison')} weight="semibold" />
        </View>
      </View>
      <FacePair faces={faces} labels={labels} sign="VS" onPress={onSelectFace} />
      <Button
        text={i18n.t('face_skin_scanner.pk_start_comparison')}
        before={<Icon name="sparklesFilled" size={22} variant="light" />}
        size="lg"
        textSize="lg"
        textWeight="semibold"
        fullWidth
        loading={isStarting}
        disabled={isStarting || !faces.A || !faces.B}
        onPress={onCompare}
      />
      <Disclaimer disclaimerText={i18n.t('face_skin_scanner.pk_disclaimer')} />
    </StepPage>
  );
};

const styles = StyleSheet.create({
  guide: { alignItems: 'center', gap: moderateScale(12) },
  examples: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(16) },
  versus: { color: LightTheme.colors.faceSkinScannerBlue },
});
