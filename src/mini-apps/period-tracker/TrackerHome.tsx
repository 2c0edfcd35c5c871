import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { captureAnalyticsEvent } from '@/base/analytics/captureAnalyticsEvent';
import { open } from '@/base/routes/moves';
import { useI18n } from '@/base/texts/useI18n';
import { Loader } from '@/elements/Loader';
import { Text } from '@/elements/Text';
import { LightTheme } from '@/elements/theme';
import { FloatingActionMenu } from './feed/FloatingActionMenu';
import { TrackerFeed } from './feed/TrackerFeed';
import { PeriodTrackerHeaderNavigation } from './PeriodTrackerHeaderNavigation';
import { usePeriodEntryOperations } from './state/usePeriodEntryOperations';
import { usePeriodTracker } from './state/usePeriodTracker';
import { usePeriodTrackerModals } from './state/usePeriodTrackerModals';
import { TrackerModals } from './TrackerModals';

type Props = {
  userId: string;
  /** A card with a screenshot may lie over the page; it goes together with the window that was pictured. */
  closeShareSheet: () => void;
};

const askAssistant = () => open('chat', { screen: 'female_sexual_health', params: {} });

/**
 * All that one person sees of the tracker. Its state stands above both views: while entries are read anew the windows
 * are gone, also the one whose change made that necessary.
 */
export const TrackerHome = ({ userId, closeShareSheet }: Props) => {
  const { i18n } = useI18n();
  const tracker = usePeriodTracker(userId);
  const modals = usePeriodTrackerModals({
    onPredictionPress: () => captureAnalyticsEvent('period_tracker_feed_log_prediction_entry_click'),
    onEntryPress: (type) => captureAnalyticsEvent('period_tracker_feed_log_regular_entry_click', { log_type: type }),
  });
  const operations = usePeriodEntryOperations(tracker, modals.closeWindowsOf);

  const { isLoading, isRefreshing } = tracker;
  useEffect(() => {
    if (!isLoading) captureAnalyticsEvent('period_tracker_feed_view');
  }, [isLoading]);

  const openCalendar = () => {
    captureAnalyticsEvent('period_tracker_feed_calendar_icon_click');
    modals.openCalendarModal();
  };

  return (
    <View style={styles.page}>
      <PeriodTrackerHeaderNavigation onCalendarPress={openCalendar} />
      {isLoading && !isRefreshing ? (
        <View style={styles.loading}>
          <Loader size="large" />
          <Text text={i18n.t('texts.loading')} variant="secondary" />
        </View>
      ) : (
        <>
          <TrackerFeed
            tracker={tracker}
            onEntryPress={modals.handleEntryPress}
            onEntryLongPress={operations.handleLongPressDelete}
          />
          <FloatingActionMenu
            onAddLog={() => modals.openAddLogModal()}
            onSettings={modals.openSettingsModal}
            onAnalyzeDischarge={modals.openDischargeAnalyzer}
            onChatWithGynecologist={askAssistant}
            onClose={closeShareSheet}
          />
          <TrackerModals
            tracker={tracker}
            modals={modals}
            operations={operations}
            askAssistant={askAssistant}
            closeShareSheet={closeShareSheet}
          />
        </>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: LightTheme.colors.periodTrackerBackground },
  loading: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12 },
});
