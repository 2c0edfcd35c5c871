import { StyleSheet, View } from 'react-native';
import { colors } from '../theme';

export const SheetHandle = () => (
  <View style={styles.grip}>
    <View style={styles.bar} />
  </View>
);

const styles = StyleSheet.create({
  grip: { alignItems: 'center', paddingVertical: 10 },
  bar: { width: 36, height: 4, borderRadius: 2, backgroundColor: colors.fillQuinary },
});
