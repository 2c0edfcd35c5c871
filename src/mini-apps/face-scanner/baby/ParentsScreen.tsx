import { StyleSheet, View } from 'react-native';
import { FACE_SKIN_SCANNER_IMAGE_BASE_URL } from '@/base/config';
import { useI18n } from '@/base/texts/useI18n';
import { Button } from '@/elements/Button';
import { Icon } from '@/elements/Icon';
import { Picture } from '@/elements/Picture';
import { moderateScale } from '@/elements/scaling';
import { Text } from '@/elements/Text';
import { FacePair } from '../faces/FacePair';
import type { Faces, Side } from '../faces/useTwoFaces';
import { Disclaimer } from '../features/Disclaimer';
import { sharedTransformStyles } from '../features/sharedTransformStyles';
import { StepPage } from '../generation/StepPage';

const Example = ({ file, label }: { file: string; label: string }) => (
  <View style={sharedTransformStyles.example}>
    <Picture source={`${FACE_SKIN_SCANNER_IMAGE_BASE_URL}/${file}.jpg`} style={sharedTransformStyles.resultImage} />
    <Text text={label} size="sm" />
  </View>
);

type Props = { faces: Faces; isStarting: boolean; onSelectFace: (side: Side) => void; onGenerate: () => void };

/** What the prediction is, and the two photos that it needs. */
export const ParentsScreen = ({ faces, isStarting, onSelectFace, onGenerate }: Props) => {
  const { i18n } = useI18n();
  const labels = { A: i18n.t('face_skin_scanner.mom'), B: i18n.t('face_skin_scanner.dad') };
  return (
    <StepPage>
      <View style={[sharedTransformStyles.card, styles.guide]}>
        <Text
          text={i18n.t('face_skin_scanner.baby_prediction')}
          size="xxl"
          weight="bold"
          textAlign="center"
          role="heading"
        />
        <Text text={i18n.t('face_skin_scanner.baby_subtitle')} variant="secondary" textAlign="center" />
        <View style={styles.row}>
          <Example file="baby-input-mom" label={labels.A} />
          <Icon name="addOutline" size={24} />
          <Example file="baby-input-dad" label={labels.B} />
        </View>
        <Icon name="arrowBottom" size={18} />
        <View style={styles.row}>
          <Example file="baby-output-boy" label={i18n.t('face_skin_scanner.baby_boy')} />
          <Example file="baby-output-girl" label={i18n.t('face_skin_scanner.baby_girl')} />
        </View>
      </View>
      <FacePair faces={faces} labels={labels} sign="+" onPress={onSelectFace} />
      <Button
        text={i18n.t('face_skin_scanner.baby_generate')}
        before={<Icon name="sparklesFilled" size={22} variant="light" />}
        size="lg"
        textSize="lg"
        textWeight="semibold"
        fullWidth
        loading={isStarting}
        disabled={isStarting || !faces.A || !faces.B}
        onPress={onGenerate}
      />
      <Disclaimer disclaimerText={i18n.t('face_skin_scanner.baby_disclaimer')} />
    </StepPage>
  );
};

const styles = StyleSheet.create({
  guide: { alignItems: 'center', gap: moderateScale(12) },
  row: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(16) },
});
