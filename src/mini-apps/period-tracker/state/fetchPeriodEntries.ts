import { fetchList } from '@/mini-app-shared/fetchList';
import { requireSuccess } from '@/mini-app-shared/requireSuccess';
import { periodTrackerApiClient } from '../api/periodTrackerApiClient';
import { isCompleteEntry } from './entryList';

const MAX_ENTRIES = 500;

/** Fetches the user's entries. Incomplete ones are left out. */
export const fetchPeriodEntries = async (userId: string) => {
  const queries = { userId, limit: MAX_ENTRIES };
  const ask = () => requireSuccess(periodTrackerApiClient.get('/periodTrackerCrud/entries', { queries }));
  return (await fetchList(ask, ({ entries }) => entries)).filter(isCompleteEntry);
};
