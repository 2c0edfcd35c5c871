import { StyleSheet } from 'react-native';
import { moderateScale } from '@/elements/scaling';
import { LightTheme } from '@/elements/theme';

const { periodTrackerCardBackground, periodTrackerBorderLight, periodTrackerEntryIconBackground } = LightTheme.colors;

const CIRCLE = moderateScale(44);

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
  circle: {
    width: CIRCLE,
    height: CIRCLE,
    borderRadius: CIRCLE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: periodTrackerEntryIconBackground,
  },
  name: { flexShrink: 1 },
});
