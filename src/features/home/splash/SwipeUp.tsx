import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { DEVICE_HEIGHT } from '@/base/config';

/** A swipe counts from this distance in points, or this speed in points per second. */
const FAR = 120;
const FAST = 800;
/** The picture moves less than the finger. */
const FOLLOWS = 0.6;
const OUT = { duration: 260, easing: Easing.in(Easing.quad) };
const BACK = { duration: 200 };

type Props = {
  children: ReactNode;
  /** The finger has let go after a swipe that counts. */
  onLeave: () => void;
  /** The content has left the screen. */
  onGone: () => void;
};

/** The user can swipe its content up and away. After a short swipe it comes back. */
export const SwipeUp = ({ children, onLeave, onGone }: Props) => {
  const shift = useSharedValue(0);
  // A swipe that counts can't be taken back.
  const isLeaving = useSharedValue(false);

  const drag = Gesture.Pan()
    .activeOffsetY([-10, 10])
    .failOffsetX([-5, 5])
    .onUpdate(({ translationY }) => {
      if (!isLeaving.get()) shift.set(Math.min(0, translationY) * FOLLOWS);
    })
    .onEnd(({ translationY, velocityY }) => {
      if (isLeaving.get()) return;
      if (translationY > -FAR && velocityY > -FAST) {
        shift.set(withTiming(0, BACK));
        return;
      }
      isLeaving.set(true);
      scheduleOnRN(onLeave);
      shift.set(
        withTiming(-DEVICE_HEIGHT, OUT, (isFinished) => {
          if (isFinished) scheduleOnRN(onGone);
        }),
      );
    });

  const place = useAnimatedStyle(() => ({ transform: [{ translateY: shift.get() }] }));
  return (
    <GestureDetector gesture={drag}>
      <View style={styles.fill}>
        <Animated.View style={[styles.fill, place]}>{children}</Animated.View>
      </View>
    </GestureDetector>
  );
};

const styles = StyleSheet.create({ fill: { flex: 1 } });
