import { needed } from '@/api/client/writeOnce';
import { periodTrackerApiClient } from '../api/periodTrackerApiClient';
import { isWhole } from './entryList';

const MOST = 500;

/** A person's records as the service has them. Fails when the answer lacks them. */
export const readEntries = async (userId: string) => {
  const queries = { userId, limit: MOST };
  const answer = await periodTrackerApiClient.get('/periodTrackerCrud/entries', { queries });
  return needed(answer?.success === true ? answer.entries : undefined).filter(isWhole);
};
