import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useOneSignalPageValueTrigger } from '@/base/analytics/usePageTriggers';
import { useScreenEvent } from '@/base/analytics/useScreenEvent';
import { ENV, IS_DEV, IS_STAGING, LOCALE } from '@/base/config';
import { goBackOr, openRoute } from '@/base/routes/navigation';
import type { Language } from '@/base/texts/languages';
import { useI18n } from '@/base/texts/useI18n';
import { PostHogScreenShot } from '@/device/capture/PostHogScreenShot';
import { PermissionLocationModal } from '@/device/permissions/PermissionLocationModal';
import { PermissionNotificationsModal } from '@/device/permissions/PermissionNotificationsModal';
import type { PermissionSwitchRef } from '@/device/permissions/PermissionSwitch';
import { usePermission } from '@/device/permissions/usePermission';
import { Button } from '@/elements/Button';
import { HeaderNavigation } from '@/elements/HeaderNavigation';
import type { DropdownSelectRef } from '@/elements/inputs/DropdownSelect/DropdownSelect';
import { ThemedDropdownSelect } from '@/elements/inputs/DropdownSelect/ThemedDropdownSelect';
import { usePullToRefresh } from '@/elements/lists/usePullToRefresh';
import { SafeAreaViewFixed } from '@/elements/SafeAreaViewFixed';
import { ScrollView } from '@/elements/ScrollView';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { useBottomPadding } from '@/elements/useBottomPadding';
import { withSignInGuard } from '@/entries/members/withSignInGuard';
import { device } from '@/platform/device/device';
import { logout } from './logout';
import { SettingsRow } from './SettingsRow';

const LANGUAGES = {
  th: { name: 'texts.thai', english: 'Thai' },
  en: { name: 'texts.english', english: 'English' },
  id: { name: 'texts.indonesian', english: 'Indonesian' },
} as const satisfies Record<Language, object>;

const { readableVersion, buildNumber } = device;
// The build number appears twice on purpose: at the end of the version's full name, and by itself.
const VERSION = `Version: ${readableVersion}.${buildNumber}.${buildNumber}-${ENV}-${LOCALE}${IS_STAGING ? '-staging' : ''}`;

const ProfileSettings = () => {
  const { i18n, lang, changeLanguage } = useI18n();
  const padding = useBottomPadding();
  const { data: notifications, refetch: checkNotifications } = usePermission('notifications');
  const { data: location, refetch: checkLocation } = usePermission('location');
  const check = () => Promise.all([checkNotifications(), checkLocation()]);
  const refreshControl = usePullToRefresh(check);
  const languages = useRef<DropdownSelectRef>(null);
  const notificationsModal = useRef<PermissionSwitchRef>(null);
  const locationModal = useRef<PermissionSwitchRef>(null);
  useScreenEvent('profile_settings');
  useOneSignalPageValueTrigger('profile_settings');

  const offered = (Object.keys(LANGUAGES) as Language[]).filter((value) => IS_DEV || value !== 'id');
  // The English names help users who have switched to a language that they can't read.
  const options = offered.map((value) => {
    const name = i18n.t(LANGUAGES[value].name);
    return { value, label: lang === 'en' ? name : `${name} (${LANGUAGES[value].english})` };
  });

  return (
    <SafeAreaViewFixed edges={['top']} style={styles.screen}>
      <HeaderNavigation
        text={i18n.t('texts.settings')}
        onPressBack={() => goBackOr('tabs', { screen: 'tab_profile' })}
      />
      <ScrollView contentContainerStyle={[styles.content, padding]} refreshControl={refreshControl}>
        <View style={styles.card}>
          <SettingsRow
            text={i18n.t('buttons.personal_information')}
            onPress={() => openRoute('profile', { screen: 'information' })}
          />
        </View>
        <View style={styles.card}>
          <SettingsRow
            text={i18n.t('buttons.language')}
            value={i18n.t(LANGUAGES[lang].name)}
            onPress={() => languages.current?.open()}
          />
          <SettingsRow
            text={i18n.t('buttons.notifications')}
            value={notifications && i18n.t(`permissions.${notifications}`)}
            onPress={() => notificationsModal.current?.open()}
          />
          <SettingsRow
            text={i18n.t('buttons.location')}
            value={location && i18n.t(`permissions.${location}`)}
            onPress={() => locationModal.current?.open()}
          />
        </View>
        <Button text={i18n.t('buttons.exit_account')} variant="light_flat" onPress={logout} />
        <Text text={VERSION} size="xxss" variant="secondary" textAlign="center" style={styles.version} />
      </ScrollView>
      <ThemedDropdownSelect<Language>
        ref={languages}
        isRadio
        title={i18n.t('buttons.language')}
        options={options}
        selectedValue={lang}
        dropdownStyle={{ display: 'none' }}
        onValueChange={(value) => changeLanguage(value || lang)}
      />
      <PermissionNotificationsModal ref={notificationsModal} onRefetch={checkNotifications} />
      <PermissionLocationModal ref={locationModal} onRefetch={checkLocation} />
      <PostHogScreenShot properties={{ screen_name: 'profile_settings', screen_type: 'profile' }} />
    </SafeAreaViewFixed>
  );
};

export const ProfileSettingsScreen = withSignInGuard(ProfileSettings);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.fillPrimary },
  content: { gap: 16, padding: 16 },
  version: { marginTop: 4 },
  card: { gap: 1, borderRadius: 16, overflow: 'hidden' },
});
