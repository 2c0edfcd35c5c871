import { StyleSheet } from 'react-native';
import { LinearGradient } from '@/elements/LinearGradient';
import { moderateScale } from '@/elements/scaling';
import { colors } from '@/elements/theme';
import { useCanAnimate } from '@/elements/useCanAnimate';
import { LoopingView } from '@/platform/motion/LoopingView';

type Props = {
  /** Where the band's upper edge begins and turns back, measured from the picture's. */
  from: number;
  to: number;
  /** Milliseconds, down and up again. */
  duration: number;
  /** Whether the line ends before the picture's edges; a round one cuts it off by itself. */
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
