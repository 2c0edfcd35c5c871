import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { heavyShadow } from '../heavyShadow';
import { Loader } from '../Loader';
import { colors } from '../theme';

type Props = {
  /** "light" is a white card, "transparent" only the spinner. */
  variant?: 'light' | 'transparent';
  style?: StyleProp<ViewStyle>;
};

/** Shown in place of a list until its first page is loaded. */
export const VerticalFlatListLoader = ({ variant = 'light', style }: Props) => (
  <View style={[styles.block, variant === 'light' && styles.card, style]}>
    <Loader />
  </View>
);

const styles = StyleSheet.create({
  block: { flexGrow: 1, zIndex: 0, marginVertical: 1, alignItems: 'center', justifyContent: 'center' },
  card: {
    backgroundColor: colors.fillLight,
    borderRadius: 12,
    ...heavyShadow({ blur: 8, y: -4, opacity: 0.04 }),
  },
});
