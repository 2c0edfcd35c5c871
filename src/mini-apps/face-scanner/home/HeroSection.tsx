import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { DEVICE_WIDTH, FACE_SKIN_SCANNER_IMAGE_BASE_URL } from '@/base/config';
import { useI18n } from '@/base/texts/useI18n';
import { Button } from '@/elements/Button';
import { LinearGradient } from '@/elements/LinearGradient';
import { Picture } from '@/elements/Picture';
import { moderateScale } from '@/elements/scaling';
import { Text } from '@/elements/Text';
import { LightTheme } from '@/elements/theme';
import { useMayMove } from '@/elements/useMayMove';
import { LoopingView } from '@/platform/motion/LoopingView';
import type { LoopStep } from '@/platform/motion/loopPath';
import './texts';

/** The picture is a circle of this width. */
export const HERO_SIZE = DEVICE_WIDTH - moderateScale(80);

/** Down and up again. */
const ROUND = 4000;

const [FROM, TO] = [-76, HERO_SIZE - 4];

const alongFace = (progress: number): LoopStep => ({
  y: FROM + (TO - FROM) * ((1 - Math.cos(progress * 2 * Math.PI)) / 2),
});

const { gradientFaceSkinScannerBlue, gradientFaceSkinScannerScanGlow, fillLight } = LightTheme.colors;
const [BLUE, SKY] = gradientFaceSkinScannerBlue;

const ScanBeam = () => {
  const isMoving = useMayMove();
  return (
    <LoopingView path={alongFace} duration={ROUND} isMoving={isMoving} style={styles.beam}>
      <LinearGradient colors={gradientFaceSkinScannerScanGlow} style={styles.glow} />
      <LinearGradient colors={[BLUE, SKY, BLUE]} useAngle angle={90} style={styles.line} />
    </LoopingView>
  );
};

/** Where the scanner's main errand begins. */
export const HeroSection = ({ onPress }: { onPress: () => void }) => {
  const { i18n } = useI18n();
  return (
    // For those who can't see it, the button says it all.
    <TouchableOpacity activeOpacity={0.9} accessible={false} focusable={false} style={styles.hero} onPress={onPress}>
      <View style={styles.shadow}>
        <View style={styles.circle}>
          <Picture
            source={`${FACE_SKIN_SCANNER_IMAGE_BASE_URL}/demo-ai-scan-v4.png`}
            fallback={null}
            style={StyleSheet.absoluteFill}
          />
          <ScanBeam />
          {[styles.topLeft, styles.topRight, styles.bottomLeft, styles.bottomRight].map((corner, index) => (
            <View key={index} style={[styles.corner, corner]} />
          ))}
        </View>
      </View>
      <Button
        text={i18n.t('face_skin_scanner.tap_to_scan')}
        size="lg"
        textSize="lg"
        textWeight="semibold"
        textStyle={styles.label}
        onPress={onPress}
      />
      <Text
        text={i18n.t('face_skin_scanner.scan_subtitle')}
        variant="secondary"
        textAlign="center"
        style={styles.subtitle}
      />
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
    backgroundColor: fillLight,
    shadowColor: BLUE,
    shadowOffset: { width: 0, height: 8 },
    shadowOpacity: 0.25,
    shadowRadius: 16,
    elevation: 12,
  },
  circle: { width: HERO_SIZE, height: HERO_SIZE, borderRadius: HERO_SIZE / 2, overflow: 'hidden' },
  beam: { position: 'absolute', top: 0, left: 0, right: 0, height: moderateScale(80) },
  glow: { height: moderateScale(76) },
  line: { height: moderateScale(4) },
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
