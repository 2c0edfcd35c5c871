import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { PaginationItem } from './PaginationItem';
import { LightTheme } from './theme';

type Props<T> = {
  /** One dot an entry. */
  data: readonly T[];
  /** Where the carousel stands, in items. */
  progress: SharedValue<number>;
  horizontal?: boolean;
  size?: number;
  dotStyle?: ViewStyle;
  activeDotStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  renderItem?: (entry: T, index: number) => ReactNode;
  onPress?: (index: number) => void;
};

const side = (size: unknown) => {
  if (typeof size === 'string') throw new Error('size/width/height must be a number');
  return typeof size === 'number' ? size : 5;
};

export const CarouselPagination = <T,>({
  data,
  progress,
  horizontal = true,
  size,
  dotStyle,
  activeDotStyle,
  containerStyle,
  renderItem,
  onPress,
}: Props<T>) => {
  const width = side(size ?? dotStyle?.width);
  const height = side(size ?? dotStyle?.height);
  return (
    <View style={[styles.container, { flexDirection: horizontal ? 'row' : 'column' }, containerStyle, styles.veil]}>
      {data.map((entry, index) => (
        <TouchableOpacity
          key={index}
          role="button"
          aria-label={`${index + 1} / ${data.length}`}
          activeOpacity={1}
          disabled={!onPress}
          onPress={() => onPress?.(index)}
        >
          <PaginationItem
            index={index}
            count={data.length}
            width={width}
            height={height}
            progress={progress}
            horizontal={horizontal}
            dotStyle={dotStyle}
            activeDotStyle={activeDotStyle}
          >
            {renderItem?.(entry, index)}
          </PaginationItem>
        </TouchableOpacity>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  container: {
    alignSelf: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 5,
    paddingVertical: 2,
    borderRadius: 10,
  },
  veil: { backgroundColor: LightTheme.colors.glassDark },
});
