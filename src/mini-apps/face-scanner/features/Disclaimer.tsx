/*
 * Shows a warning text beside an information icon. The card ignores touches, so it can't be
 * pressed and doesn't take them from what lies behind it.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/elements/Icon';
import { moderateScale } from '@/elements/scaling';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';

/** An amber card with a warning, such as that a result isn't a medical diagnosis. */
export const Disclaimer = ({ text }: { text: string }) => (
  <View style={styles.card} pointerEvents="none">
    <Icon name="informationCircleOutline" color={colors.faceSkinScannerDisclaimerText} containerStyle={styles.icon} />
    <Text text={text} style={styles.text} />
  </View>
);

/**
 * The text takes the width that the icon leaves and wraps there. Aligning to the start keeps the
 * icon at the first line of a long warning, and its small top margin lowers it towards the middle
 * of that line.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    padding: moderateScale(12),
    borderWidth: 1,
    borderRadius: moderateScale(12),
    borderColor: colors.faceSkinScannerDisclaimerBorder,
    backgroundColor: colors.faceSkinScannerDisclaimerBackground,
  },
  icon: { marginTop: moderateScale(2), marginRight: moderateScale(10) },
  text: {
    flex: 1,
    fontSize: moderateScale(12),
    lineHeight: moderateScale(18),
    color: colors.faceSkinScannerDisclaimerText,
  },
});
