import { StyleSheet } from 'react-native';
import { LightTheme } from '@/elements/theme';

const {
  periodTrackerCardBackground,
  periodTrackerBorderLight,
  periodTrackerToday,
  periodTrackerTodayBorder,
  periodTrackerTodayText,
} = LightTheme.colors;

/** Boxes of which one can be chosen. */
export const chosenStyles = StyleSheet.create({
  box: {
    padding: 12,
    borderWidth: 1.5,
    borderRadius: 14,
    borderColor: periodTrackerBorderLight,
    backgroundColor: periodTrackerCardBackground,
  },
  chosen: { borderColor: periodTrackerTodayBorder, backgroundColor: periodTrackerToday },
  text: { color: periodTrackerTodayText },
});
