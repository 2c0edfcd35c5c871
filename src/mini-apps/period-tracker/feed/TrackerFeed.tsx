import { ScrollView, StyleSheet } from 'react-native';
import { LightTheme } from '@/elements/theme';
import { reportError } from '@/platform/errorReports/reportError';
import { refreshControl } from '@/platform/refresh/refreshControl';
import type { PeriodEntry } from '../api/endpoints';
import { sectionsOf } from '../state/entryList';
import type { PeriodTracker } from '../state/usePeriodTracker';
import { EmptyState } from './EmptyState';
import { EntrySectionList } from './EntrySectionList';
import { OnboardingBanner } from './OnboardingBanner';

type Props = {
  tracker: PeriodTracker;
  onEntryPress: (entry: PeriodEntry) => void;
  onEntryLongPress: (entry: PeriodEntry) => void;
};

export const TrackerFeed = ({ tracker, onEntryPress, onEntryLongPress }: Props) => {
  const { entries, hasRealEntries, isRefreshing, refreshEntries, setShowPredictionModal } = tracker;
  const isEmpty = entries.length === 0;
  return (
    <>
      {!hasRealEntries && !isEmpty && <OnboardingBanner onSetupPress={() => setShowPredictionModal(true)} />}
      <ScrollView
        showsVerticalScrollIndicator={isEmpty}
        refreshControl={refreshControl({
          refreshing: isRefreshing,
          color: LightTheme.colors.periodTrackerPrimary,
          onRefresh: () => refreshEntries().catch(reportError),
        })}
        style={styles.list}
        contentContainerStyle={styles.content}
      >
        {isEmpty ? (
          <EmptyState />
        ) : (
          <EntrySectionList
            sections={sectionsOf(entries)}
            onEntryPress={onEntryPress}
            onEntryLongPress={onEntryLongPress}
          />
        )}
      </ScrollView>
    </>
  );
};

const styles = StyleSheet.create({
  list: { flex: 1 },
  // The last rows stay clear of the floating button.
  content: { flexGrow: 1, padding: 16, paddingBottom: 120 },
});
