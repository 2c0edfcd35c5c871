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

/** The service keeps records only of people it knows. The tracker can be used while it doesn't answer. */
export const ensureProfile = async (userId: string) => {
  const asked = periodTrackerApiClient.get('/periodTrackerCrud/users/profile', { queries: { userId } });
  const answer = await orIfNotFound(asked, { success: false }).catch(reportError);
  if (answer && !answer.profile) await createProfile(userId).catch(reportError);
  return null;
};
