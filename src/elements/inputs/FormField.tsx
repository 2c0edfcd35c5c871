import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

type Props = {
  children: ReactNode;
  /** Leaves out the margin below. */
  compact?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** Holds a field with its label and its error. */
export const FormField = ({ children, compact, style }: Props) => (
  <View style={[styles.field, compact && styles.compact, style]}>{children}</View>
);

const styles = StyleSheet.create({ field: { flexGrow: 1, marginBottom: 12 }, compact: { marginBottom: 0 } });
