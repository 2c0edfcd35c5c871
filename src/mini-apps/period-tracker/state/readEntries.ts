import { orNone } from '@/api/client/orNone';
import { accepted } from '@/health/accepted';
import { askTwice } from '@/health/askTwice';
import { periodTrackerApiClient } from '../api/periodTrackerApiClient';
import { isWhole } from './entryList';

const MOST = 500;

/** A person's records as the service has them. */
export const readEntries = async (userId: string) => {
  const queries = { userId, limit: MOST };
  const ask = async () => {
    const asked = accepted(periodTrackerApiClient.get('/periodTrackerCrud/entries', { queries }));
    const { entries } = await orNone(asked, { success: true, entries: [] });
    // Of a bare list that would be a function.
    return Array.isArray(entries) ? entries : undefined;
  };
  return (await askTwice(ask, [])).filter(isWhole);
};
