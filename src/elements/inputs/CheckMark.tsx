import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { Icon } from '../Icon';
import type { IconName } from '../iconNames';

type Props = { isChecked: boolean; icon?: IconName };

/** Grows when its row becomes checked; a row that is drawn checked shows it at full size. */
export const CheckMark = ({ isChecked, icon = 'select' }: Props) => {
  const size = useSharedValue(isChecked ? 1 : 0);
  useEffect(() => {
    size.set(withSpring(isChecked ? 1 : 0, { duration: 175, dampingRatio: 1.5 }));
  }, [isChecked]);
  const grow = useAnimatedStyle(() => ({ transform: [{ scale: size.get() }] }));

  if (!isChecked) return null;
  return (
    <Animated.View style={[styles.mark, grow]}>
      <Icon name={icon} size={15} variant="brand" />
    </Animated.View>
  );
};

const styles = StyleSheet.create({ mark: { flexShrink: 0 } });
