import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { DEVICE_WIDTH, FACE_SKIN_SCANNER_IMAGE_BASE_URL } from '@/base/config';
import { useI18n } from '@/base/texts/useI18n';
import { Button } from '@/elements/Button';
import { heavyShadow } from '@/elements/heavyShadow';
import { Picture } from '@/elements/Picture';
import { moderateScale } from '@/elements/scaling';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { ScanBeam } from '../ScanBeam';

/** The picture is a circle of this width. */
const HERO_SIZE = DEVICE_WIDTH - moderateScale(80);

const [BLUE, SKY] = colors.gradientFaceSkinScannerBlue;

/** Opens the skin analysis, the scanner's main feature. */
export const HeroSection = ({ onPress }: { onPress: () => void }) => {
  const { t } = useI18n('face_skin_scanner');
  return (
    // Screen readers use the button below instead.
    <TouchableOpacity activeOpacity={0.9} accessible={false} focusable={false} style={styles.hero} onPress={onPress}>
      <View style={styles.shadow}>
        <View style={styles.circle}>
          <Picture
            source={`${FACE_SKIN_SCANNER_IMAGE_BASE_URL}/demo-ai-scan-v4.png`}
            fallback={null}
            style={StyleSheet.absoluteFill}
          />
          <ScanBeam from={-76} to={HERO_SIZE - 4} duration={4000} isFading={false} />
          {[styles.topLeft, styles.topRight, styles.bottomLeft, styles.bottomRight].map((corner, index) => (
            <View key={index} style={[styles.corner, corner]} />
          ))}
        </View>
      </View>
      <Button
        text={t('tap_to_scan')}
        size="lg"
        textSize="lg"
        textWeight="semibold"
        textStyle={styles.label}
        onPress={onPress}
      />
      <Text text={t('scan_subtitle')} variant="secondary" textAlign="center" style={styles.subtitle} />
    </TouchableOpacity>
  );
};

const INSET = moderateScale(20);
const STROKE = 3;

const styles = StyleSheet.create({
  hero: { alignItems: 'center', gap: 14 },
  shadow: {
    borderRadius: HERO_SIZE / 2,
    marginBottom: 8,
    backgroundColor: colors.fillLight,
    ...heavyShadow({ blur: 16, y: 8, opacity: 0.25, color: BLUE }),
  },
  circle: { width: HERO_SIZE, height: HERO_SIZE, borderRadius: HERO_SIZE / 2, overflow: 'hidden' },
  corner: { position: 'absolute', width: INSET, height: INSET, borderColor: SKY },
  topLeft: { top: INSET, left: INSET, borderTopWidth: STROKE, borderLeftWidth: STROKE, borderTopLeftRadius: 4 },
  topRight: { top: INSET, right: INSET, borderTopWidth: STROKE, borderRightWidth: STROKE, borderTopRightRadius: 4 },
  bottomLeft: {
    bottom: INSET,
    left: INSET,
    borderBottomWidth: STROKE,
    borderLeftWidth: STROKE,
    borderBottomLeftRadius: 4,
  },
  bottomRight: {
    bottom: INSET,
    right: INSET,
    borderBottomWidth: STROKE,
    borderRightWidth: STROKE,
    borderBottomRightRadius: 4,
  },
  label: { lineHeight: moderateScale(25.2) },
  subtitle: { fontSize: moderateScale(14), lineHeight: moderateScale(20) },
});
