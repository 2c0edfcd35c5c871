import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { ScrollView } from '@/elements/ScrollView';
import { colors } from '@/elements/theme';
import { useShowError } from '@/elements/useShowError';
import { confirmDelete } from '@/mini-app-shared/confirmDelete';
import { refreshControl } from '@/platform/refresh/refreshControl';
import type { PeriodEntry } from '../api/endpoints';
import type { PeriodTracker } from '../state/usePeriodTracker';
import { EmptyState } from './EmptyState';
import { EntrySectionList } from './EntrySectionList';
import { OnboardingBanner } from './OnboardingBanner';

type Props = {
  entries: PeriodEntry[];
  tracker: PeriodTracker;
  onEntryPress: (entry: PeriodEntry) => void;
  onSetupPress: () => void;
};

export const TrackerFeed = ({ entries, tracker, onEntryPress, onSetupPress }: Props) => {
  const { i18n, t } = useI18n('period_tracker');
  const { isRefreshing, refreshEntries, deleteEntry } = tracker;
  const showError = useShowError();
  const isEmpty = entries.length === 0;
  const hasExamples = entries.some(({ isExample }) => isExample);
  const list = useRef<ScrollView>(null);
  const isPlaced = useRef(false);

  /** A long diary begins years ago: it opens at its latest day. */
  const showLatest = (top: number) => {
    if (isPlaced.current) return;
    isPlaced.current = true;
    // Android measures the list before it has drawn all days, and can't scroll to those that are missing.
    setTimeout(() => list.current?.scrollTo({ y: top - PADDING, animated: false }), DRAWING_MS);
  };

  const askToRemove = ({ id, isPrediction }: PeriodEntry) => {
    if (isPrediction) return;
    const remove = () => deleteEntry(id).catch(showError);
    confirmDelete(i18n.t('buttons.delete'), t('entry_details.delete_confirm_message'), remove);
  };

  return (
    <>
      {hasExamples && <OnboardingBanner onSetupPress={onSetupPress} />}
      <ScrollView
        ref={list}
        showsVerticalScrollIndicator={isEmpty}
        refreshControl={refreshControl({
          refreshing: isRefreshing,
          color: colors.periodTrackerPrimary,
          onRefresh: refreshEntries,
        })}
        style={styles.list}
        contentContainerStyle={styles.content}
      >
        {isEmpty ? (
          <EmptyState />
        ) : (
          <EntrySectionList
            entries={entries}
            onEntryPress={onEntryPress}
            onEntryLongPress={askToRemove}
            onLatestPlaced={hasExamples ? undefined : showLatest}
          />
        )}
      </ScrollView>
    </>
  );
};

const PADDING = 16;
const DRAWING_MS = 50;

const styles = StyleSheet.create({
  list: { flex: 1 },
  // The last rows stay clear of the floating button.
  content: { flexGrow: 1, padding: PADDING, paddingBottom: 120 },
});
