import { ScrollView, StyleSheet } from 'react-native';
import { useSignInGuard } from '@/api/session/useSignInGuard';
import { canGoBack, goBack, returnTo } from '@/app/routes/moves';
import { useI18n } from '@/app/texts/useI18n';
import { HeaderNavigation } from '@/elements/HeaderNavigation';
import { SafeAreaViewFixed } from '@/elements/SafeAreaViewFixed';
import { LightTheme } from '@/elements/theme';
import { useBottomPadding } from '@/elements/useBottomPadding';
import '../texts';
import { LoginLogoutButton } from './LoginLogoutButton';

export const ProfileSettingsScreen = () => {
  useSignInGuard();
  const { i18n } = useI18n();
  const padding = useBottomPadding();
  return (
    <SafeAreaViewFixed edges={['top']} style={styles.screen}>
      <HeaderNavigation
        text={i18n.t('texts.settings')}
        onPressBack={() => (canGoBack() ? goBack() : returnTo('tabs', { screen: 'tab_profile' }))}
      />
      <ScrollView contentContainerStyle={[styles.content, padding]}>
        <LoginLogoutButton />
      </ScrollView>
    </SafeAreaViewFixed>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: LightTheme.colors.fillPrimary },
  content: { padding: 16 },
});
