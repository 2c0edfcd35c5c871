import { StyleSheet, View } from 'react-native';
import { FACE_SKIN_SCANNER_IMAGE_BASE_URL } from '@/base/config';
import { useI18n } from '@/base/texts/useI18n';
import { Picture } from '@/elements/Picture';
import { moderateScale } from '@/elements/scaling';
import { softShadow } from '@/elements/softShadow';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { Disclaimer } from '../features/Disclaimer';
import { CaptureButtons } from '../generation/CaptureButtons';
import { Guide } from '../generation/Guide';
import { StepPage } from '../generation/StepPage';
import type { PhotoSource } from '../generation/useFacePhotos';
import { ScanBeam } from '../ScanBeam';

const CAPTURE_HERO_SIZE = moderateScale(140);

/** The analysed attributes, in rows of three. The names are also part of the text keys and of the pictures' file names. */
const ANALYSIS_ATTRIBUTES = [
  ['skin_health', 'acne', 'wrinkles'],
  ['hydration', 'pores', 'texture'],
  ['pigmentation', 'oil_balance', 'radiance'],
] as const;

const pictureAt = (file: string) => `${FACE_SKIN_SCANNER_IMAGE_BASE_URL}/${file}`;

const AttributesGrid = () => {
  const { t } = useI18n('face_skin_scanner');
  return ANALYSIS_ATTRIBUTES.map((row) => (
    <View key={row[0]} style={styles.row}>
      {row.map((name) => (
        <View key={name} style={styles.attribute}>
          <View style={styles.frame}>
            <Picture
              source={pictureAt(`pill-${name.replace('_', '-')}.png`)}
              fallback={null}
              style={styles.attributePicture}
            />
          </View>
          <Text text={t(`single_scan_${name}`)} size="sm" variant="secondary" textAlign="center" />
        </View>
      ))}
    </View>
  ));
};

/** Explains the skin analysis, and asks for a photo. */
export const CaptureScreen = ({ onAddPhoto }: { onAddPhoto: (source: PhotoSource) => void }) => {
  const { t } = useI18n('face_skin_scanner');
  return (
    <StepPage>
      <Guide title={t('single_scan_title')} text={t('single_scan_subtitle')} style={styles.guide}>
        <View style={styles.hero}>
          <Picture source={pictureAt('demo-ai-scan-v4.png')} fallback={null} style={StyleSheet.absoluteFill} />
          <ScanBeam from={-76} to={136} duration={4000} />
        </View>
        <Text text={t('single_scan_analysis_covers')} weight="semibold" textAlign="center" />
        <AttributesGrid />
      </Guide>
      <CaptureButtons onPress={onAddPhoto} />
      <Disclaimer text={t('single_scan_capture_disclaimer')} />
    </StepPage>
  );
};

const SIDE = moderateScale(96);

const styles = StyleSheet.create({
  guide: { gap: moderateScale(12) },
  hero: {
    alignSelf: 'center',
    width: CAPTURE_HERO_SIZE,
    height: CAPTURE_HERO_SIZE,
    borderRadius: CAPTURE_HERO_SIZE / 2,
    overflow: 'hidden',
  },
  row: { flexDirection: 'row', justifyContent: 'space-evenly' },
  attribute: { width: SIDE, alignItems: 'center', gap: moderateScale(6) },
  frame: {
    ...softShadow(6, 2),
    width: SIDE,
    height: SIDE,
    borderRadius: SIDE / 2,
    backgroundColor: colors.faceSkinScannerBackground,
  },
  attributePicture: { width: SIDE, height: SIDE, borderRadius: SIDE / 2 },
});
