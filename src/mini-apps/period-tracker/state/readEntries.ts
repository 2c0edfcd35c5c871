import { orNone } from '@/api/client/orNone';
import { needed } from '@/api/client/writeOnce';
import { periodTrackerApiClient } from '../api/periodTrackerApiClient';
import { isWhole } from './entryList';

const MOST = 500;

/** A person's records as the service has them: none for whom it doesn't know. Fails when it says no. */
export const readEntries = async (userId: string) => {
  const queries = { userId, limit: MOST };
  const asked = periodTrackerApiClient.get('/periodTrackerCrud/entries', { queries });
  const { success, entries } = await orNone(asked, { success: true, entries: [] });
  return needed(success ? entries : undefined).filter(isWhole);
};
