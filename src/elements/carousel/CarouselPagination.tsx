import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { colors } from '../theme';
import { paginationShift } from './paginationShift';

type PaginationState = {
  /** The carousel's position, in items. */
  progress: SharedValue<number>;
  count: number;
};

/** The fill slides in from the dot before and out to the next one. */
const Dot = ({ index, count, progress }: PaginationState & { index: number }) => {
  const slide = useAnimatedStyle(() => ({
    transform: [{ translateX: paginationShift(progress.get(), index, count, SIDE) }],
  }));
  return (
    <View style={styles.dot}>
      <Animated.View style={[styles.fill, slide]} />
    </View>
  );
};

type Props = PaginationState & { onPress: (index: number) => void; style?: StyleProp<ViewStyle> };

/** A dot for each item. */
export const CarouselPagination = ({ count, progress, onPress, style }: Props) => (
  <View style={[styles.row, style]}>
    {Array.from({ length: count }, (_, index) => (
      <Pressable key={index} role="button" aria-label={`${index + 1} / ${count}`} onPress={() => onPress(index)}>
        <Dot index={index} count={count} progress={progress} />
      </Pressable>
    ))}
  </View>
);

const SIDE = 5;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignSelf: 'center',
    justifyContent: 'space-between',
    gap: 4,
    paddingHorizontal: 5,
    paddingVertical: 2,
    borderRadius: 10,
    backgroundColor: colors.glassDark,
  },
  dot: { width: SIDE, height: SIDE, overflow: 'hidden', borderRadius: 5, backgroundColor: colors.glassLight },
  fill: { flex: 1, backgroundColor: colors.fillLight },
});
