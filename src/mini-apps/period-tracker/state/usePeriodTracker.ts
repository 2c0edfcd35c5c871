import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { queryClient } from '@/api/queryClient';
import { useI18n } from '@/base/texts/useI18n';
import { isHealthUser } from '@/health/healthUser';
import { ExpectedError } from '@/platform/errorReports/reportError';
import type { PeriodEntry } from '../api/endpoints';
import { type PeriodBody, periodTrackerApiClient } from '../api/periodTrackerApiClient';
import { getEntryTypeName } from '../entryDisplay';
import { ensureProfile } from './ensureProfile';
import { hasRealEntries, withoutExamples, withoutMetPredictions } from './entryList';
import { getExampleEntries, isExampleId } from './exampleEntries';
import { readEntries } from './readEntries';
import { says } from './says';

export type NewEntry = Omit<PeriodBody<'createEntry'>, 'userId'>;
export type EntryChanges = Omit<PeriodBody<'updateEntry'>, 'userId'>;

const HOUR = 3_600_000;

const refuseUnless = (isDone: unknown, message: string) => {
  if (!isDone) throw new ExpectedError(message);
};

/** An alert may be answered when somebody else has signed in. */
const checkUser = (userId: string) => refuseUnless(isHealthUser(userId), 'User ID not available');

/** One person's records, read anew each time that the tracker opens and gone when it closes. */
export const usePeriodTracker = (userId: string) => {
  const { i18n } = useI18n();
  const [isRefreshing, setRefreshing] = useState(false);
  const profile = useQuery({
    queryKey: ['period_tracker_profile', userId],
    queryFn: () => ensureProfile(userId),
    gcTime: 0,
  });

  const queryKey = ['period_tracker_entries', userId];
  const { data, isPending, isFetching, refetch } = useQuery({
    queryKey,
    queryFn: async () => {
      const kept = withoutMetPredictions(await readEntries(userId));
      return hasRealEntries(kept) ? kept : [...kept, ...getExampleEntries(userId, i18n, new Date())];
    },
    enabled: profile.isFetched,
    gcTime: 0,
    // The service works out its predictions anew every few hours.
    staleTime: HOUR,
    refetchOnWindowFocus: true,
  });

  /** The service has taken a change. A list that was asked for before lacks it. */
  const change = (next: (before: PeriodEntry[]) => PeriodEntry[]) => {
    const changed = queryClient.setQueryData<PeriodEntry[]>(queryKey, (before) => before && next(before));
    if (!changed || queryClient.isFetching({ queryKey })) refetch();
  };

  /** Never fails: what is there stays. */
  const refreshEntries = async () => {
    setRefreshing(true);
    await refetch();
    setRefreshing(false);
  };

  /** For a question about it. */
  const nameOf = (entryId: string) => getEntryTypeName(data?.find(({ id }) => id === entryId)?.type ?? 'diary', i18n);

  const createEntry = async ({ date, type, comments, isPrediction, metadata }: NewEntry) => {
    checkUser(userId);
    const shown = data?.map(({ id }) => id) ?? [];
    const findEntry = async () =>
      (await readEntries(userId)).find(
        (entry) =>
          !shown.includes(entry.id) &&
          entry.date === date &&
          entry.type === type &&
          entry.isPrediction === Boolean(isPrediction) &&
          (entry.comments ?? '') === (comments ?? ''),
      );
    const answer = await periodTrackerApiClient.post(
      '/periodTrackerCrud/entries',
      { userId, date, type, comments: comments || undefined, isPrediction, metadata },
      {
        about: getEntryTypeName(type, i18n),
        shown,
        findDone: async () => {
          // An older one may say the same.
          if (!data) return 'nowhere';
          const entry = await findEntry();
          return entry && { success: true, entry };
        },
      },
    );
    refuseUnless(answer?.success !== false, 'Failed to create entry');
    // It may be kept though the answer lacks it: a second try would make a second one.
    const entry = answer?.entry ?? (await findEntry());
    if (!entry) throw new ExpectedError('Failed to create entry');
    change((before) => [...withoutExamples(before), entry]);
  };

  const updateEntry = async (entryId: string, edits: EntryChanges) => {
    checkUser(userId);
    const answer = await periodTrackerApiClient.patch(
      '/periodTrackerCrud/entries/:entryId',
      { userId, ...edits },
      {
        params: { entryId },
        about: nameOf(entryId),
        findDone: async () => {
          const entry = (await readEntries(userId)).find(({ id }) => id === entryId);
          return says(entry, edits) ? { success: true } : undefined;
        },
      },
    );
    refuseUnless(answer?.success === true, 'Failed to update entry');
    change((before) => before.map((entry) => (entry.id === entryId ? { ...entry, ...edits } : entry)));
    refetch();
  };

  const deleteEntry = async (entryId: string) => {
    checkUser(userId);
    if (!isExampleId(entryId)) {
      const answer = await periodTrackerApiClient.delete(
        '/periodTrackerCrud/entries/:entryId',
        { userId },
        {
          params: { entryId },
          about: nameOf(entryId),
          findDone: async () =>
            (await readEntries(userId)).some(({ id }) => id === entryId) ? undefined : { success: true },
        },
      );
      refuseUnless(answer?.success === true, 'Failed to delete entry');
    }
    change((before) => before.filter(({ id }) => id !== entryId));
  };

  return {
    userId,
    /** Nothing until they have come. */
    entries: data,
    isLoading: isPending || isFetching,
    isRefreshing,
    read: refetch,
    refreshEntries,
    /** The service has deleted them all. What it says afterwards may not come. */
    forgetEntries: () => change(() => []),
    createEntry,
    updateEntry,
    deleteEntry,
  };
};

export type PeriodTracker = ReturnType<typeof usePeriodTracker>;
