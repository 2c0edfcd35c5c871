import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text } from '../Text';

/** The date above the entries of that day. */
export const DatePill = ({ text, style }: { text: string; style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.row, style]}>
    <View style={styles.pill}>
      <Text text={text} size="xs" weight="medium" variant="weak" />
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center' },
  pill: { paddingHorizontal: 12, paddingVertical: 5, borderRadius: 16, backgroundColor: '#f0f0f0' },
});
