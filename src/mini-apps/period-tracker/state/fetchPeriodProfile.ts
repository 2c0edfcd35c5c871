import { requireValue } from '@/api/client/writeOnce';
import { periodTrackerApiClient } from '../api/periodTrackerApiClient';

export const fetchPeriodProfile = async (userId: string) => {
  const answer = await periodTrackerApiClient.get('/periodTrackerCrud/users/profile', { queries: { userId } });
  return requireValue(answer?.profile);
};
