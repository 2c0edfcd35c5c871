/*
 * Draws a round dot with a border and a slight shadow, at a size that is worked out once while the
 * module loads.
 */
import { StyleSheet, View } from 'react-native';
import { moderateScale } from '@/elements/scaling';
import { colors } from '@/elements/theme';

/** Marks the user's position on a map. */
export const CurrentLocationDot = () => <View style={styles.dot} />;

/**
 * Includes the border, and must stay above `styles`, which reads it at load time.
 */
const SIDE = moderateScale(20);

const styles = StyleSheet.create({
  dot: {
    width: SIDE,
    height: SIDE,
    borderWidth: 4,
    borderRadius: SIDE / 2,
    borderColor: colors.fillLight,
    backgroundColor: colors.fillBrand,
    boxShadow: '0px 1px 4px rgba(39, 40, 41, 0.3)',
  },
});
