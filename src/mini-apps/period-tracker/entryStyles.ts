import { StyleSheet } from 'react-native';
import { moderateScale } from '@/elements/scaling';
import { disc } from '@/elements/shapes';
import { colors } from '@/elements/theme';

/** An entry's card: its picture in a circle, and its name. */
export const entryStyles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: colors.periodTrackerBorderLight,
    backgroundColor: colors.periodTrackerCardBackground,
  },
  dim: { opacity: 0.5 },
  circle: { ...disc(moderateScale(44)), backgroundColor: colors.periodTrackerEntryIconBackground },
  name: { flexShrink: 1 },
});
