import { StyleSheet, View } from 'react-native';
import type { TextKey } from '@/base/texts/table';
import { useI18n } from '@/base/texts/useI18n';
import { Icon } from '@/elements/Icon';
import { moderateScale } from '@/elements/scaling';
import { Text } from '@/elements/Text';
import { LightTheme } from '@/elements/theme';

type Props = {
  disclaimerText?: string;
  /** A photo transform, whose own disclaimer stands there when no text is given. */
  config?: { i18n: { disclaimer: TextKey } };
};

const { faceSkinScannerDisclaimerBackground, faceSkinScannerDisclaimerBorder, faceSkinScannerDisclaimerText } =
  LightTheme.colors;

/** The amber card that says what a result is not. */
export const Disclaimer = ({ disclaimerText, config }: Props) => {
  const { i18n } = useI18n();
  const key = config?.i18n.disclaimer;
  return (
    <View style={styles.card} pointerEvents="none">
      <Icon
        name="informationCircleOutline"
        size={20}
        color={faceSkinScannerDisclaimerText}
        containerStyle={styles.icon}
      />
      <Text text={disclaimerText || (key && i18n.t(key))} style={styles.text} />
    </View>
  );
};

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    padding: moderateScale(12),
    borderWidth: 1,
    borderRadius: moderateScale(12),
    borderColor: faceSkinScannerDisclaimerBorder,
    backgroundColor: faceSkinScannerDisclaimerBackground,
  },
  icon: { marginTop: moderateScale(2), marginRight: moderateScale(10) },
  text: {
    flex: 1,
    fontSize: moderateScale(12),
    lineHeight: moderateScale(18),
    color: faceSkinScannerDisclaimerText,
  },
});
