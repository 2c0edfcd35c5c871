import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { TextSize, TextWeight } from '@/elements/fontStyles';
import { heavyShadow } from '@/elements/heavyShadow';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';

type Props = {
  /** Counted from 1. */
  currentIndex: number;
  numberOfIndices: number;
  size?: TextSize;
  weight?: TextWeight;
  containerStyle?: StyleProp<ViewStyle>;
};

/** "3/12" over the corner of a carousel. */
export const CarouselPagePagination = ({
  currentIndex,
  numberOfIndices,
  size = 'xs',
  weight = 'medium',
  containerStyle,
}: Props) => (
  <View pointerEvents="none" style={[styles.pill, containerStyle]}>
    <Text text={`${currentIndex}/${numberOfIndices}`} variant="light" size={size} weight={weight} />
  </View>
);

const styles = StyleSheet.create({
  pill: {
    position: 'absolute',
    right: 16,
    bottom: 24,
    height: 27,
    paddingHorizontal: 8,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: colors.glassDark,
    ...heavyShadow({ blur: 8, y: 1 }),
  },
});
