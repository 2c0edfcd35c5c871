import { accepted } from '@/health/accepted';
import { readList } from '@/health/readList';
import { periodTrackerApiClient } from '../api/periodTrackerApiClient';
import { isWhole } from './entryList';

const MOST = 500;

/** A person's records as the service has them. */
export const readEntries = async (userId: string) => {
  const queries = { userId, limit: MOST };
  const ask = () => accepted(periodTrackerApiClient.get('/periodTrackerCrud/entries', { queries }));
  return (await readList(ask, ({ entries }) => entries)).filter(isWhole);
};
