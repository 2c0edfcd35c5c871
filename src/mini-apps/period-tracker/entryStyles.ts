import { StyleSheet } from 'react-native';
import { moderateScale } from '@/elements/scaling';
import { disc } from '@/elements/shapes';
import { LightTheme } from '@/elements/theme';

const { periodTrackerCardBackground, periodTrackerBorderLight, periodTrackerEntryIconBackground } = LightTheme.colors;

/** An entry's card: its picture in a circle, and its name. */
export const entryStyles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: periodTrackerBorderLight,
    backgroundColor: periodTrackerCardBackground,
  },
  dim: { opacity: 0.5 },
  circle: { ...disc(moderateScale(44)), backgroundColor: periodTrackerEntryIconBackground },
  name: { flexShrink: 1 },
});
