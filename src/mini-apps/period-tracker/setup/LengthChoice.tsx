import type { Ref } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { ScrollView } from '@/elements/ScrollView';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { chosenStyles } from '../chosenStyles';

type Props = {
  label: string;
  lengths: number[];
  chosen: number;
  /** Shown after each number. */
  unit?: string;
  /** The width of an option with its gap, for options in one row that scrolls. Without it there are four options per row. */
  optionWidth?: number;
  onChoose: (length: number) => void;
  /** The ref of the row that scrolls. */
  ref?: Ref<ScrollView>;
  /** Called when that row is laid out and can scroll. */
  onPlaced?: () => void;
};

const GAP = 8;

/** Lets the user choose a number of days. */
export const LengthChoice = ({ label, lengths, chosen, unit, optionWidth, onChoose, ref, onPlaced }: Props) => {
  const options = lengths.map((length) => {
    const isChosen = length === chosen;
    return (
      <Pressable
        key={length}
        role="radio"
        aria-checked={isChosen}
        style={[
          styles.option,
          optionWidth ? { width: optionWidth - GAP } : styles.quarter,
          isChosen && chosenStyles.chosen,
        ]}
        onPress={() => onChoose(length)}
      >
        <Text
          text={unit ? `${length} ${unit}` : String(length)}
          size="sm"
          weight={isChosen ? 'semibold' : 'regular'}
          numberOfLines={1}
          style={isChosen && chosenStyles.text}
        />
      </Pressable>
    );
  });

  return (
    <View role="radiogroup" aria-label={label} style={styles.group}>
      <Text text={label} weight="semibold" />
      {optionWidth ? (
        <ScrollView
          ref={ref}
          horizontal
          showsHorizontalScrollIndicator={false}
          onContentSizeChange={onPlaced}
          style={styles.card}
          contentContainerStyle={styles.row}
        >
          {options}
        </ScrollView>
      ) : (
        <View style={[styles.card, styles.row, styles.wrapped]}>{options}</View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  group: { gap: 8 },
  card: {
    borderRadius: 12,
    borderWidth: 1,
    borderColor: colors.periodTrackerBorderLight,
    backgroundColor: colors.periodTrackerCardBackground,
  },
  row: { flexDirection: 'row', gap: GAP, padding: GAP },
  wrapped: { flexWrap: 'wrap' },
  option: {
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    borderWidth: 1,
    borderColor: colors.periodTrackerBackground,
    backgroundColor: colors.periodTrackerBackground,
  },
  // Four to a row with their gaps.
  quarter: { width: '22.8%' },
});
