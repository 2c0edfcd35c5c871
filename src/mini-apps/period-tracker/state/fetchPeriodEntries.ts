import { fetchList } from '@/mini-app-shared/fetchList';
import { requireSuccess } from '@/mini-app-shared/requireSuccess';
import type { PeriodEntry } from '../api/endpoints';
import { periodTrackerApiClient } from '../api/periodTrackerApiClient';
import { isCompleteEntry } from './entryList';

const MAX_ENTRIES = 500;

/** Fetches the user's entries, or returns `none` if the response has no list. Incomplete ones are left out. */
export const fetchPeriodEntries = async (userId: string, none?: PeriodEntry[]) => {
  const queries = { userId, limit: MAX_ENTRIES };
  const ask = () => requireSuccess(periodTrackerApiClient.get('/periodTrackerCrud/entries', { queries }));
  return (await fetchList(ask, ({ entries }) => entries, none)).filter(isCompleteEntry);
};
