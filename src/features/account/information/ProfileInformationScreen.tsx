import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useProfile } from '@/api/users/useProfile';
import { useOneSignalPageValueTrigger } from '@/base/analytics/usePageTriggers';
import { useScreenEvent } from '@/base/analytics/useScreenEvent';
import { goBackOr } from '@/base/routes/navigation';
import { useI18n } from '@/base/texts/useI18n';
import { PostHogScreenShot } from '@/device/capture/PostHogScreenShot';
import { HeaderNavigation } from '@/elements/HeaderNavigation';
import { LinearGradient } from '@/elements/LinearGradient';
import { SafeAreaViewFixed } from '@/elements/SafeAreaViewFixed';
import { colors } from '@/elements/theme';
import { WhenLoaded } from '@/elements/WhenLoaded';
import { useLastDefined } from '@/elements/windows/useLastDefined';
import { withSignInGuard } from '@/entries/members/withSignInGuard';
import { ChangePhoneModal } from './ChangePhoneModal';
import { ProfileUpdateInformationForm } from './ProfileUpdateInformationForm';

/** The personal data of the account. */
const ProfileInformation = () => {
  const { i18n } = useI18n();
  const profile = useProfile();
  const { isError, refetch } = profile;
  // Keep the form while a user whose session has expired signs in again.
  const data = useLastDefined(profile.data);
  const [isChanging, setChanging] = useState(false);
  useScreenEvent('profile_information');
  useOneSignalPageValueTrigger('profile_information');

  return (
    <SafeAreaViewFixed edges={['top']} style={{ flex: 1, backgroundColor: colors.fillPrimary }}>
      <LinearGradient
        colors={[colors.gradientNegativeReviewHeaderStart, colors.fillPrimary]}
        style={StyleSheet.absoluteFill}
      />
      <HeaderNavigation
        text={i18n.t('buttons.personal_information')}
        onPressBack={() => goBackOr('profile', { screen: 'settings' })}
      />
      {/* No form before the profile has loaded: it would overwrite the profile with empty fields. */}
      <WhenLoaded query={{ data, isError, refetch }}>
        {({ data: person }) => (
          <>
            <ProfileUpdateInformationForm
              profile={person}
              onSaved={refetch}
              onPressChangePhone={() => setChanging(true)}
            />
            <ChangePhoneModal
              visible={isChanging}
              profile={person}
              onChanged={refetch}
              onClose={() => setChanging(false)}
            />
          </>
        )}
      </WhenLoaded>
      <PostHogScreenShot properties={{ screen_name: 'profile_information', screen_type: 'profile' }} />
    </SafeAreaViewFixed>
  );
};

export const ProfileInformationScreen = withSignInGuard(ProfileInformation);
