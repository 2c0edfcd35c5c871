import { type PeriodBody, periodTrackerApiClient } from '../api/periodTrackerApiClient';
import { readProfile } from './readProfile';
import { says } from './says';

export const changeProfile = (userId: string, changes: PeriodBody<'updateUserProfile'>, about: string) => {
  const { hasCompletedOnboarding: _neverTold, ...told } = changes;
  return periodTrackerApiClient.patch('/periodTrackerCrud/users/profile', changes, {
    queries: { userId },
    about,
    findDone: async () => (says(await readProfile(userId), told) ? { success: true } : undefined),
  });
};
