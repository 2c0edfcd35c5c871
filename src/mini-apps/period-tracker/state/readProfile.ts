import { needed } from '@/api/client/writeOnce';
import { periodTrackerApiClient } from '../api/periodTrackerApiClient';

export const readProfile = async (userId: string) => {
  const answer = await periodTrackerApiClient.get('/periodTrackerCrud/users/profile', { queries: { userId } });
  return needed(answer?.profile);
};
