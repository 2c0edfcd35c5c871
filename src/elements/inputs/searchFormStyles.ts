import { StyleSheet } from 'react-native';
import { moderateScale } from '../scaling';

export const searchFormStyles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  field: { flex: 1 },
  button: { minWidth: moderateScale(82), flexShrink: 0 },
});
