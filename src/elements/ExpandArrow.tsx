import { useEffect } from 'react';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { CircleIcon, type CircleIconProps } from './CircleIcon';

type Props = Omit<CircleIconProps, 'name'> & { isExpanded: boolean };

/** The arrow beside something that expands: it turns as that opens and closes. */
export const ExpandArrow = ({ isExpanded, ...icon }: Props) => {
  const angle = isExpanded ? -180 : 0;
  const turn = useSharedValue(angle);
  const turned = useAnimatedStyle(() => ({ transform: [{ rotate: `${turn.get()}deg` }] }));
  useEffect(() => {
    turn.set(withTiming(angle, { duration: 225 }));
  }, [angle, turn]);
  return (
    <Animated.View style={turned}>
      <CircleIcon {...icon} name="arrowStrokeBottom" />
    </Animated.View>
  );
};
