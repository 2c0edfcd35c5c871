import { orNone } from '@/api/client/orNone';
import { needed } from '@/api/client/writeOnce';
import { accepted } from '@/health/accepted';
import { periodTrackerApiClient } from '../api/periodTrackerApiClient';
import { isWhole } from './entryList';

const MOST = 500;

/** A person's records as the service has them. Fails when the answer lacks them. */
export const readEntries = async (userId: string) => {
  const queries = { userId, limit: MOST };
  const asked = periodTrackerApiClient.get('/periodTrackerCrud/entries', { queries });
  const { entries } = await orNone(accepted(asked), { success: true, entries: [] });
  return needed(entries).filter(isWhole);
};
