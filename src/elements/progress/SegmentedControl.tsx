import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { HitSlop } from '../HitSlop';
import { haptics } from '../haptics';
import { heavyShadow } from '../heavyShadow';
import { Text } from '../Text';
import { colors } from '../theme';

type Props<Value extends string> = {
  /** Names the choice, for screen readers. */
  name: string;
  options: readonly { value: Value; text: string }[];
  value: Value;
  /** Called on every press, also on the chosen option. */
  onChange: (value: Value) => void;
  style?: StyleProp<ViewStyle>;
};

/** Switches between a few views of the same thing. */
export const SegmentedControl = <Value extends string>({ name, options, value, onChange, style }: Props<Value>) => (
  <View role="tablist" aria-label={name} style={[styles.row, style]}>
    {options.map((option) => {
      const isChosen = option.value === value;
      return (
        <Pressable
          key={option.value}
          role="tab"
          aria-selected={isChosen}
          style={[styles.segment, isChosen && styles.chosen]}
          onPress={() => {
            haptics.selectionChange();
            onChange(option.value);
          }}
        >
          <HitSlop />
          <Text
            text={option.text}
            weight={isChosen ? 'semibold' : 'medium'}
            variant={isChosen ? 'brand' : 'secondary'}
            numberOfLines={1}
            textAlign="center"
          />
        </Pressable>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', padding: 3, borderRadius: 20, backgroundColor: colors.fillGrayLight },
  segment: { flex: 1, justifyContent: 'center', minHeight: 34, paddingHorizontal: 10, borderRadius: 17 },
  chosen: { backgroundColor: colors.fillLight, ...heavyShadow({ blur: 4, y: 1 }) },
});
