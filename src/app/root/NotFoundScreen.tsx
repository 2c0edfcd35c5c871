import { StyleSheet } from 'react-native';
import { goBack } from '@/base/routes/navigation';
import { useI18n } from '@/base/texts/useI18n';
import { SafeAreaViewFixed } from '@/elements/SafeAreaViewFixed';
import { moderateScale } from '@/elements/scaling';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { useSystemBack } from '@/platform/systemBack/useSystemBack';

/** Shown for a link that matches no page. Android's back button leaves it, for the home page if this link launched the app. */
export const NotFoundScreen = () => {
  const { i18n } = useI18n();
  useSystemBack(() => {
    goBack();
    return true;
  });

  return (
    <SafeAreaViewFixed edges={['top', 'bottom']} style={styles.screen}>
      <Text text={i18n.t('texts.oops')} style={styles.title} role="heading" />
      <Text text={i18n.t('texts.something_went_wrong')} style={styles.message} />
    </SafeAreaViewFixed>
  );
};

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    backgroundColor: colors.background,
  },
  title: { fontSize: moderateScale(24), lineHeight: moderateScale(34) },
  message: { fontSize: moderateScale(16), lineHeight: moderateScale(24) },
});
