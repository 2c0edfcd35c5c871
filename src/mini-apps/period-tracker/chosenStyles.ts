import { StyleSheet } from 'react-native';
import { colors } from '@/elements/theme';

/** Styles for boxes of which the user can choose one. */
export const chosenStyles = StyleSheet.create({
  box: {
    padding: 12,
    borderWidth: 1.5,
    borderRadius: 14,
    borderColor: colors.periodTrackerBorderLight,
    backgroundColor: colors.periodTrackerCardBackground,
  },
  chosen: { borderColor: colors.periodTrackerTodayBorder, backgroundColor: colors.periodTrackerToday },
  text: { color: colors.periodTrackerTodayText },
});
