import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text } from '@/elements/Text';

type Props = { name: string; children: ReactNode; row?: boolean; style?: StyleProp<ViewStyle> };

/** An example with its name above it. */
export const Sample = ({ name, children, row = false, style }: Props) => (
  <View style={styles.sample}>
    <Text text={name} size="xss" variant="secondary" />
    <View style={[row && styles.row, style]}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  sample: { gap: 6 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 10 },
});
