/*
 * Draws one day as a button with its number and, below it, the marker of its entries. Today gets a
 * gradient, which is rendered before the texts so that it lies behind them. The parent decides
 * what is today, what is ahead and what a press does.
 */
import { Pressable, StyleSheet } from 'react-native';
import { LinearGradient } from '@/elements/LinearGradient';
import { moderateScale } from '@/elements/scaling';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';

type Props = {
  day: number;
  /** The full date, for screen readers. */
  name: string;
  /**
   * Undefined if the day has no entries. Its text is rendered even then, with a fixed height, so
   * that the numbers of a week stay on one line.
   */
  marker?: string;
  isToday: boolean;
  /**
   * False for today, which can be pressed even without entries.
   */
  isAhead: boolean;
  onPress: () => void;
};

/** A day in the calendar. Future days can only be pressed if they have predictions. */
export const DayCell = ({ day, name, marker, isToday, isAhead, onPress }: Props) => (
  <Pressable
    role="button"
    aria-label={marker ? `${name} ${marker}` : name}
    disabled={isAhead && !marker}
    style={({ pressed }) => [
      styles.cell,
      marker !== undefined && styles.marked,
      isAhead && styles.ahead,
      pressed && styles.pressed,
    ]}
    onPress={onPress}
  >
    {isToday && (
      <LinearGradient
        colors={colors.gradientPinkButton}
        pointerEvents="none"
        style={[StyleSheet.absoluteFill, styles.today]}
      />
    )}
    <Text
      text={String(day)}
      size="sm"
      weight={isToday ? 'bold' : 'regular'}
      variant={isToday ? 'light' : 'primary'}
      style={isAhead && styles.aheadText}
    />
    <Text text={marker ?? ''} style={styles.marker} />
  </Pressable>
);

/**
 * `pressed` comes after `ahead` in the cell's style list, so its opacity of 0.5 replaces the 0.6
 * of a future day.
 */
const styles = StyleSheet.create({
  cell: { flex: 1, height: moderateScale(54), alignItems: 'center', justifyContent: 'center', borderRadius: 10 },
  marked: { backgroundColor: colors.periodTrackerToday },
  ahead: { opacity: 0.6 },
  pressed: { opacity: 0.5 },
  today: { borderRadius: 10 },
  aheadText: { color: colors.periodTrackerTextTertiary },
  marker: { height: moderateScale(16), fontSize: moderateScale(10), lineHeight: moderateScale(16) },
});
