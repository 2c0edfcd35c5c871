/*
 * Draws an icon, with a text beside it if given, over the top right corner of the view that holds
 * it. It has no press handler, so the pressable picture around it must do the enlarging.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/elements/Icon';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';

/** Shown in the corner of a picture that can be enlarged. */
export const EnlargeHint = ({ text }: { text?: string }) => (
  <View style={styles.hint}>
    <Icon name="searchCircle" size={16} variant="light" />
    {text && <Text text={text} size="xs" variant="light" />}
  </View>
);

const styles = StyleSheet.create({
  hint: {
    position: 'absolute',
    top: 10,
    right: 10,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderRadius: 12,
    backgroundColor: colors.faceSkinScannerOverlayMedium,
  },
});
