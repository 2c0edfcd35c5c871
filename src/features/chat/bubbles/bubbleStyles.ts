import { StyleSheet } from 'react-native';
import { DEVICE_WIDTH } from '@/base/config';
import { moderateScale } from '@/elements/scaling';
import { colors } from '@/elements/theme';

const AREA = DEVICE_WIDTH - 48;

/** The corner next to the sender is square. */
export const bubbleStyles = StyleSheet.create({
  incoming: { alignSelf: 'flex-start', flexShrink: 1, maxWidth: AREA },
  outgoing: { alignSelf: 'flex-end', maxWidth: AREA - 0.075 * DEVICE_WIDTH },
  words: { paddingHorizontal: 14, paddingVertical: 10, borderRadius: 8 },
  text: { lineHeight: moderateScale(22) },
  ofAssistant: { backgroundColor: colors.fillAiBubble, borderTopLeftRadius: 0 },
  own: { backgroundColor: colors.fillWeak, borderTopRightRadius: 0 },
  note: { backgroundColor: colors.fillBrand, borderTopLeftRadius: 0 },
});
