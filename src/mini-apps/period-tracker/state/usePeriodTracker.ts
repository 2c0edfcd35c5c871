import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { ignoreNotFound } from '@/api/client/ignoreNotFound';
import { isRefused } from '@/api/client/isRefused';
import { queryClient } from '@/api/queryClient';
import { useI18n } from '@/base/texts/useI18n';
import { isHealthUser } from '@/mini-app-shared/healthUser';
import { requireSuccess } from '@/mini-app-shared/requireSuccess';
import { ExpectedError } from '@/platform/errorReports/reportError';
import type { PeriodEntry } from '../api/endpoints';
import { type PeriodBody, periodTrackerApiClient } from '../api/periodTrackerApiClient';
import { getEntryTypeName } from '../entryDisplay';
import { ensureProfile } from './ensureProfile';
import { withoutExamples, withoutFulfilledPredictions } from './entryList';
import { getExampleEntries, isExampleId } from './exampleEntries';
import { fetchPeriodEntries } from './fetchPeriodEntries';
import { matchesChanges } from './matchesChanges';

export type NewEntry = Omit<PeriodBody<'createEntry'>, 'userId'>;
export type EntryChanges = Omit<PeriodBody<'updateEntry'>, 'userId'>;

/** Throws if another user has signed in: an alert may have been open meanwhile. */
const requireSameUser = (userId: string) => {
  if (!isHealthUser(userId)) throw new ExpectedError('User ID not available');
};

/** The entries of one user. They are loaded whenever the tracker opens, and dropped when it closes. */
export const usePeriodTracker = (userId: string) => {
  const { i18n } = useI18n();
  /** The spinner to show: over the whole page, or that of pull-to-refresh. None while entries load in the background. */
  const [spinner, setSpinner] = useState<'page' | 'pull'>();
  const profile = useQuery({
    queryKey: ['period_tracker_profile', userId],
    queryFn: () => ensureProfile(userId),
    gcTime: 0,
  });

  const queryKey = ['period_tracker_entries', userId];
  const { data, isPending, refetch } = useQuery({
    queryKey,
    queryFn: async () => {
      // The examples must never replace a diary because a response lacks the list.
      const shown = withoutExamples(queryClient.getQueryData<PeriodEntry[]>(queryKey) ?? []);
      const kept = withoutFulfilledPredictions(await fetchPeriodEntries(userId, shown));
      return kept.length > 0 ? kept : getExampleEntries(userId, i18n, new Date());
    },
    enabled: profile.isFetched,
    gcTime: 0,
    // Every few hours the service replaces its predictions. The user can't confirm or deny the old ones then.
    refetchOnWindowFocus: 'always',
  });

  /** Applies a saved change to the list. If the list is being loaded, it may still lack the change, and is loaded again. */
  const change = (next: (before: PeriodEntry[]) => PeriodEntry[]) => {
    const changed = queryClient.setQueryData<PeriodEntry[]>(queryKey, (before) => before && next(before));
    if (!changed || queryClient.isFetching({ queryKey })) refetch();
  };

  /** Loads the entries again. Never rejects: after a failure the old ones stay. */
  const fetchEntries = async (shown: typeof spinner) => {
    setSpinner(shown);
    await refetch();
    setSpinner(undefined);
  };

  /** The entry was deleted elsewhere, or the service has replaced the prediction. Another try needs the new list. */
  const refetchIfRefused = (error: unknown) => {
    if (isRefused(error)) refetch();
    throw error;
  };

  /** The entry's name, for the question whether to try again. */
  const nameOf = (entryId: string) => getEntryTypeName(data?.find(({ id }) => id === entryId)?.type ?? 'diary', i18n);

  const createEntry = async ({ date, type, comments, isPrediction, metadata }: NewEntry) => {
    requireSameUser(userId);
    const shown = data?.map(({ id }) => id) ?? [];
    const findResult = async () => {
      // If the list isn't loaded, an older entry with the same text may be taken for the new one.
      if (!data) return 'cannot_tell';
      const entry = (await fetchPeriodEntries(userId)).find(
        (one) =>
          !shown.includes(one.id) &&
          one.date === date &&
          one.type === type &&
          Boolean(one.isPrediction) === Boolean(isPrediction) &&
          (one.comments ?? '') === (comments ?? ''),
      );
      return entry && { success: true, entry };
    };
    const body = { userId, date, type, comments: comments || undefined, isPrediction, metadata };
    const about = getEntryTypeName(type, i18n);
    const answer = await requireSuccess(
      periodTrackerApiClient.post('/periodTrackerCrud/entries', body, { about, shown, findResult }),
    );
    const entry = answer?.entry;
    if (entry) change((before) => [...withoutExamples(before), entry]);
    else await refetch();
  };

  const updateEntry = async (entryId: string, edits: EntryChanges) => {
    requireSameUser(userId);
    const findResult = async () => {
      const entry = (await fetchPeriodEntries(userId)).find(({ id }) => id === entryId);
      return matchesChanges(entry, edits) ? { success: true } : undefined;
    };
    const options = { params: { entryId }, about: nameOf(entryId), findResult };
    const request = periodTrackerApiClient.patch('/periodTrackerCrud/entries/:entryId', { userId, ...edits }, options);
    await requireSuccess(request).catch(refetchIfRefused);
    change((before) => before.map((entry) => (entry.id === entryId ? { ...entry, ...edits } : entry)));
    fetchEntries('page');
  };

  const deleteEntry = async (entryId: string) => {
    requireSameUser(userId);
    if (!isExampleId(entryId)) {
      const findResult = async () =>
        (await fetchPeriodEntries(userId)).some(({ id }) => id === entryId) ? undefined : { success: true };
      const options = { params: { entryId }, about: nameOf(entryId), findResult };
      const request = periodTrackerApiClient.delete('/periodTrackerCrud/entries/:entryId', { userId }, options);
      // After a 404 the entry is gone. But a prediction was replaced by the service, and the new one isn't denied yet.
      const isForeseen = data?.some(({ id, isPrediction }) => id === entryId && isPrediction);
      await requireSuccess(request).catch(isForeseen ? refetchIfRefused : ignoreNotFound);
    }
    change((before) => before.filter(({ id }) => id !== entryId));
  };

  return {
    userId,
    /** `undefined` until they are loaded. */
    entries: data,
    isLoading: isPending || spinner === 'page',
    isRefreshing: spinner === 'pull',
    fetchEntries: () => fetchEntries('page'),
    refreshEntries: () => fetchEntries('pull'),
    /** Call this when the service has deleted all entries: the next request may fail, and would leave them on the screen. */
    clearEntries: () => change(() => []),
    createEntry,
    updateEntry,
    deleteEntry,
  };
};

export type PeriodTracker = ReturnType<typeof usePeriodTracker>;
