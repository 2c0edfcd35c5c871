import { type PeriodBody, periodTrackerApiClient } from '../api/periodTrackerApiClient';
import { fetchPeriodProfile } from './fetchPeriodProfile';
import { matchesChanges } from './matchesChanges';

export const changeProfile = (userId: string, changes: PeriodBody<'updateUserProfile'>, about: string) => {
  const { hasCompletedOnboarding: _neverReturned, ...returned } = changes;
  return periodTrackerApiClient.patch('/periodTrackerCrud/users/profile', changes, {
    queries: { userId },
    about,
    findResult: async () =>
      matchesChanges(await fetchPeriodProfile(userId), returned) ? { success: true } : undefined,
  });
};
