/*
 * Fills a page with a drawn sun and cloud, a spinner, a title and an optional text. The sun stands
 * still, while the cloud is a second drawing of the same size that a looping view moves sideways
 * over it.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';
import { Loader } from '@/elements/Loader';
import { Text } from '@/elements/Text';
import { useCanAnimate } from '@/elements/useCanAnimate';
import { LoopingView } from '@/platform/motion/LoopingView';

/**
 * The duration of one drift to the right, to the left and back.
 */
const LOOP_MS = 4200;

/**
 * A sine starts and ends a loop at zero, so the cloud doesn't jump when the loop repeats. A
 * progress of 0.25 gives 1, which puts the cloud 14 to the right, and 0.75 gives -1, which puts it
 * 14 to the left.
 */
const wave = (progress: number) => Math.sin(progress * 2 * Math.PI);

/** A loading page with a cloud that drifts past the sun. */
export const AirLoading = ({ title, text }: { title: string; text?: string }) => {
  const isMoving = useCanAnimate();
  return (
    <View style={styles.page}>
      <View aria-hidden style={styles.picture}>
        <Svg width={150} height={110} viewBox="0 0 150 110" style={[StyleSheet.absoluteFill]}>
          <Circle cx={92} cy={42} r={30} fill="#FFD54F" opacity={0.35} />
          <Circle cx={92} cy={42} r={21} fill="#FFC93C" />
        </Svg>
        <LoopingView path={(progress) => ({ x: 14 * wave(progress) })} duration={LOOP_MS} isMoving={isMoving}>
          <Svg width={150} height={110} viewBox="0 0 150 110">
            <Path
              d="M40 88a19 19 0 0 1-1-38 27 27 0 0 1 51-6 20 20 0 0 1 25 19c0 14-9 25-22 25z"
              fill="#DCEBFF"
              stroke="#fff"
              strokeWidth={3}
            />
          </Svg>
        </LoopingView>
      </View>
      <Loader size="large" />
      <Text text={title} size="lg" weight="semibold" textAlign="center" />
      {text && <Text text={text} variant="secondary" textAlign="center" />}
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 32 },
  picture: { width: 150, height: 110 },
});
