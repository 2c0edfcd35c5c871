import { StyleSheet } from 'react-native';
import { DEVICE_HEIGHT } from '@/base/config';
import { roundTop } from '@/elements/shapes';
import { colors } from '@/elements/theme';

/** For sheets with a list and a footer of buttons. */
export const sheetStyles = StyleSheet.create({
  body: { height: DEVICE_HEIGHT * 0.72, flexShrink: 1 },
  gray: { backgroundColor: colors.fillPrimary },
  list: { flex: 1 },
  footer: {
    gap: 6,
    paddingHorizontal: 12,
    paddingTop: 12,
    ...roundTop(12),
    backgroundColor: colors.fillLight,
    boxShadow: '0px 1px 12px rgba(39, 40, 41, 0.12)',
  },
});
