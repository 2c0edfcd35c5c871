import { ApiRequestError } from '@/api/client/ApiRequestError';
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

const isUnknown = (error: unknown) => error instanceof ApiRequestError && error.status === 404;

/** The service keeps records only of people it knows. The tracker can be used while it doesn't answer. */
export const ensureProfile = async (userId: string) => {
  try {
    const answer = await periodTrackerApiClient.get('/periodTrackerCrud/users/profile', { queries: { userId } });
    if (answer?.success !== true || !answer.profile) await createProfile(userId);
  } catch (error) {
    if (isUnknown(error)) await createProfile(userId).catch(reportError);
    else reportError(error);
  }
  return null;
};
