import { i18n } from '@/base/texts/i18n';
import { type PeriodBody, periodTrackerApiClient } from '../api/periodTrackerApiClient';
import { readProfile } from './readProfile';
import { says } from './says';

export const changeProfile = (userId: string, changes: PeriodBody<'updateUserProfile'>) => {
  const { hasCompletedOnboarding: _neverTold, ...told } = changes;
  return periodTrackerApiClient.patch('/periodTrackerCrud/users/profile', changes, {
    queries: { userId },
    about: i18n.t('period_tracker.settings.cycle_settings'),
    findDone: async () => (says(await readProfile(userId), told) ? { success: true } : undefined),
  });
};
