import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withDelay, withSpring } from 'react-native-reanimated';
import { Icon } from '@/elements/Icon';
import { disc } from '@/elements/shapes';
import { colors } from '@/elements/theme';

/** The title beside it has faded in by then. */
const MARK_DELAY_MS = 800;

const SPRING = { duration: 500, dampingRatio: 0.5 };

/** The check mark that springs up beside "Added!". */
export const AddedMark = () => {
  const size = useSharedValue(0);
  useEffect(() => {
    size.set(withDelay(MARK_DELAY_MS, withSpring(1, SPRING)));
  }, []);
  const grow = useAnimatedStyle(() => ({ transform: [{ scale: size.get() }] }));
  return (
    <Animated.View style={[styles.mark, grow]}>
      <Icon name="checkmark" size={13} variant="light" />
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  mark: { ...disc(24), backgroundColor: colors.fillBrand },
});
