import { orIfNotFound } from '@/api/client/orIfNotFound';
import { reportError } from '@/platform/errorReports/reportError';
import { periodTrackerApiClient } from '../api/periodTrackerApiClient';

const createProfile = (userId: string) =>
  periodTrackerApiClient.post('/periodTrackerCrud/users', {
    userId,
    periodDuration: 5,
    cycleDuration: 28,
    hasCompletedOnboarding: false,
    periodRemindersEnabled: true,
    fertilityRemindersEnabled: false,
  });

/** Creates a missing profile, as the service stores no entries without one. If this fails, the tracker can still be used. */
export const ensureProfile = async (userId: string) => {
  const request = periodTrackerApiClient.get('/periodTrackerCrud/users/profile', { queries: { userId } });
  const answer = await orIfNotFound(request, { success: false }).catch(reportError);
  if (answer && !answer.profile) await createProfile(userId).catch(reportError);
  return null;
};
