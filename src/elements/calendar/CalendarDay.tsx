import { Pressable, StyleSheet, View } from 'react-native';
import { Icon } from '../Icon';
import { pressedState } from '../pressedState';
import { disc } from '../shapes';
import { Text } from '../Text';
import { colors } from '../theme';
import type { DayRecord } from './month';

type Props = {
  /** The label for screen readers. */
  name: string;
  date: DayRecord;
  isMarked: boolean;
  isToday: boolean;
  disabled: boolean;
  onPress: (day: DayRecord) => void;
};

export const CalendarDay = ({ name, date, isMarked, isToday, disabled, onPress }: Props) => (
  <Pressable
    role="button"
    aria-label={name}
    {...pressedState(isMarked)}
    disabled={disabled}
    style={[styles.cell, isMarked && styles.marked]}
    onPress={() => onPress(date)}
  >
    <Text
      text={String(date.day)}
      variant={disabled ? 'quinary' : isMarked || isToday ? 'brand' : 'primary'}
      weight={isMarked || isToday ? 'medium' : 'regular'}
    />
    {isMarked && (
      <View style={styles.badge}>
        <Icon name="checkmark" size={8} variant="light" />
      </View>
    )}
  </Pressable>
);

const styles = StyleSheet.create({
  cell: { ...disc(44, 8), flexShrink: 1, borderWidth: 1.5, borderColor: 'transparent', overflow: 'hidden' },
  marked: { backgroundColor: colors.fillSecondary, borderColor: colors.borderBrand },
  badge: {
    position: 'absolute',
    top: -1,
    right: -1,
    ...disc(14, 0),
    borderBottomLeftRadius: 6,
    backgroundColor: colors.fillBrand,
  },
});
