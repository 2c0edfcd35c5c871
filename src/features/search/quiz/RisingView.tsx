import { type ReactNode, useEffect } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withDelay, withTiming } from 'react-native-reanimated';

type Props = {
  children: ReactNode;
  /** The position in a list, whose rows appear one after another. */
  index?: number;
  from?: number;
  fromScale?: number;
  duration?: number;
  /** Fades in while it rises. */
  fades?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** Rises a little, or grows, when it is first drawn. */
export const RisingView = ({
  children,
  index = 0,
  from = 8,
  fromScale = 1,
  duration = 200,
  fades = false,
  style,
}: Props) => {
  const progress = useSharedValue(0);
  useEffect(() => {
    const easing = fades ? Easing.out(Easing.cubic) : Easing.linear;
    progress.set(withDelay(index * 35, withTiming(1, { duration, easing })));
  }, []);
  const rise = useAnimatedStyle(() => ({
    opacity: fades ? progress.get() : 1,
    transform: [{ translateY: (1 - progress.get()) * from }, { scale: fromScale + (1 - fromScale) * progress.get() }],
  }));
  return <Animated.View style={[style, rise]}>{children}</Animated.View>;
};
