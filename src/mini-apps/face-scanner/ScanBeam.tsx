import { StyleSheet } from 'react-native';
import { LinearGradient } from '@/elements/LinearGradient';
import { moderateScale } from '@/elements/scaling';
import { colors } from '@/elements/theme';
import { useCanAnimate } from '@/elements/useCanAnimate';
import { LoopingView } from '@/platform/motion/LoopingView';

type Props = {
  /** The band's upper edge moves between `from` and `to`, measured from the top of the picture. */
  from: number;
  to: number;
  /** In milliseconds, for the way down and up again. */
  duration: number;
  /** Whether the ends of the line fade out. A round picture cuts them off anyway. */
  isFading?: boolean;
};

const [BLUE, SKY] = colors.gradientFaceSkinScannerBlue;

export const BEAM_HEIGHT = moderateScale(80);

/** A line of light that sweeps over a face, with its glow above it. Its parent has to clip it. */
export const ScanBeam = ({ from, to, duration, isFading = true }: Props) => {
  const isMoving = useCanAnimate();
  const sweep = (progress: number) => ({ y: from + (to - from) * ((1 - Math.cos(progress * 2 * Math.PI)) / 2) });
  return (
    <LoopingView path={sweep} duration={duration} isMoving={isMoving} style={styles.beam}>
      <LinearGradient colors={colors.gradientFaceSkinScannerScanGlow} style={styles.glow} />
      <LinearGradient
        colors={isFading ? ['transparent', BLUE, SKY, BLUE, 'transparent'] : [BLUE, SKY, BLUE]}
        angle={90}
        style={styles.line}
      />
    </LoopingView>
  );
};

const styles = StyleSheet.create({
  beam: { position: 'absolute', top: 0, left: 0, right: 0, height: BEAM_HEIGHT },
  glow: { height: moderateScale(76) },
  line: { height: moderateScale(4) },
});
