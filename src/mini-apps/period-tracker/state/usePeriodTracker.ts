import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { needed } from '@/api/client/writeOnce';
import { useI18n } from '@/base/texts/useI18n';
import { isHealthUser } from '@/health/healthUser';
import { ExpectedError, reportError } from '@/platform/errorReports/reportError';
import type { PeriodEntry } from '../api/endpoints';
import { type PeriodBody, periodTrackerApiClient } from '../api/periodTrackerApiClient';
import { ensureProfile } from './ensureProfile';
import { hasRealEntries, withNewEntry, withoutMetPredictions } from './entryList';
import { getExampleEntries, isExampleId } from './exampleEntries';
import { readEntries } from './readEntries';

export type NewEntry = Omit<PeriodBody<'createEntry'>, 'userId'>;
export type EntryChanges = Omit<PeriodBody<'updateEntry'>, 'userId'>;

const refuseUnless = (isDone: unknown, message: string) => {
  if (!isDone) throw new ExpectedError(message);
};

/** An alert may be answered when somebody else has signed in. */
const checkUser = (userId: string) => refuseUnless(isHealthUser(userId), 'User ID not available');

/**
 * One person's records, read anew each time that the tracker opens and gone when it closes. A page for the next person
 * has a state of its own.
 */
export const usePeriodTracker = (userId: string) => {
  const { i18n } = useI18n();
  const [entries, setEntries] = useState<PeriodEntry[]>([]);
  const [isLoading, setLoading] = useState(true);
  const [isRefreshing, setRefreshing] = useState(false);
  const changes = useRef(0);

  /** The service has taken a change. */
  const change = (next: (before: PeriodEntry[]) => PeriodEntry[]) => {
    changes.current += 1;
    setEntries(next);
  };

  /** A list that was asked for before the latest change lacks it. */
  const readLatest = async (): Promise<PeriodEntry[] | undefined> => {
    const known = changes.current;
    const read = await readEntries(userId);
    return known === changes.current ? read : readLatest();
  };

  const fetchEntries = async () => {
    checkUser(userId);
    setLoading(true);
    const read = await readLatest().finally(() => setLoading(false));
    if (!read) return;
    const kept = withoutMetPredictions(read);
    setEntries(hasRealEntries(kept) ? kept : [...kept, ...getExampleEntries(userId, i18n, new Date())]);
  };

  /** The service has deleted them all. What it says afterwards may not come. */
  const forgetEntries = () => change(() => []);

  const refreshEntries = () => {
    setRefreshing(true);
    return fetchEntries().finally(() => setRefreshing(false));
  };

  const createEntry = async ({ date, type, comments, isPrediction, metadata }: NewEntry) => {
    checkUser(userId);
    refuseUnless(
      type !== 'discharge_analysis',
      'Discharge analysis entries should be created via the discharge analysis API',
    );
    const known = new Set(entries.map(({ id }) => id));
    const findEntry = async () =>
      needed(await readEntries(userId)).find(
        (entry) =>
          !known.has(entry.id) &&
          entry.date === date &&
          entry.type === type &&
          entry.isPrediction === Boolean(isPrediction) &&
          (entry.comments ?? '') === (comments ?? ''),
      );
    const answer = await periodTrackerApiClient.post(
      '/periodTrackerCrud/entries',
      { userId, date, type, comments: comments || undefined, isPrediction, metadata },
      {
        findDone: async () => {
          const entry = await findEntry();
          return entry && { success: true, entry };
        },
      },
    );
    refuseUnless(answer?.success !== false, 'Failed to create entry');
    // It may be kept though the answer lacks it: a second try would make a second one.
    const entry = answer?.entry ?? (await findEntry());
    if (!entry) throw new ExpectedError('Failed to create entry');
    change((before) => withNewEntry(before, entry));
    return entry;
  };

  const updateEntry = async (entryId: string, edits: EntryChanges) => {
    checkUser(userId);
    const answer = await periodTrackerApiClient.patch(
      '/periodTrackerCrud/entries/:entryId',
      { userId, ...edits },
      { params: { entryId } },
    );
    refuseUnless(answer?.success === true, 'Failed to update entry');
    change((before) => before.map((entry) => (entry.id === entryId ? { ...entry, ...edits } : entry)));
    // It is saved, whether the rest can be read right now or not.
    fetchEntries().catch(reportError);
    return true;
  };

  const deleteEntry = async (entryId: string) => {
    checkUser(userId);
    if (!isExampleId(entryId)) {
      const answer = await periodTrackerApiClient.delete(
        '/periodTrackerCrud/entries/:entryId',
        { userId },
        {
          params: { entryId },
          findDone: async () =>
            needed(await readEntries(userId)).some(({ id }) => id === entryId) ? undefined : { success: true },
        },
      );
      refuseUnless(answer?.success === true, 'Failed to delete entry');
    }
    change((before) => before.filter(({ id }) => id !== entryId));
    return true;
  };

  const confirmPrediction = (entryId: string, comments?: string) =>
    updateEntry(entryId, { status: 'confirmed', ...(comments && { comments }) });

  /** A wrong prediction goes; what was said to it isn't kept. */
  const denyPrediction = (entryId: string, _comments?: string) => deleteEntry(entryId);

  const initializeUser = useEffectEvent(async () => {
    await ensureProfile(userId);
    await fetchEntries();
  });
  useEffect(() => {
    initializeUser().catch(reportError);
  }, []);

  return {
    userId,
    entries,
    isLoading,
    isRefreshing,
    hasRealEntries: hasRealEntries(entries),
    fetchEntries,
    refreshEntries,
    forgetEntries,
    createEntry,
    updateEntry,
    deleteEntry,
    confirmPrediction,
    denyPrediction,
  };
};

export type PeriodTracker = ReturnType<typeof usePeriodTracker>;
