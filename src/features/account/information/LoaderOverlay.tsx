import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withRepeat, withTiming } from 'react-native-reanimated';
import { DEVICE_WIDTH } from '@/base/config';
import { moderateScale } from '@/elements/scaling';
import { disc } from '@/elements/shapes';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { useCanAnimate } from '@/elements/useCanAnimate';
import { AssistantFace } from '@/entries/drawings/AssistantFace';

const SIDE = moderateScale(DEVICE_WIDTH - 200, 1);

/** Covers a page while something is loading, with the assistant nodding. */
export const LoaderOverlay = ({ text }: { text: string }) => {
  const canAnimate = useCanAnimate();
  const turn = useSharedValue(0);
  const nod = useAnimatedStyle(() => ({
    transform: [{ translateY: -6 * turn.get() }, { rotate: `${8 * turn.get()}deg` }],
  }));
  useEffect(() => {
    if (canAnimate) turn.set(withRepeat(withTiming(1, { duration: 450 }), -1, true));
  }, [canAnimate, turn]);
  return (
    <View style={styles.layer}>
      <View style={styles.box}>
        <Animated.View style={nod}>
          <AssistantFace size={SIDE - 100} />
        </Animated.View>
        <Text text={text} size="xl" />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    zIndex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.glassDark,
  },
  box: { ...disc(SIDE, 20), gap: 14, backgroundColor: colors.fillLight },
});
