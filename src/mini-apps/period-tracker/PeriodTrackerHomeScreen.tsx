import { type Ref, useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { captureAnalyticsEvent } from '@/base/analytics/captureAnalyticsEvent';
import { openRoute } from '@/base/routes/navigation';
import { useI18n } from '@/base/texts/useI18n';
import { ScreenshotView, type ScreenshotViewRef } from '@/device/capture/ScreenshotView';
import { Loader } from '@/elements/Loader';
import { NotLoaded } from '@/elements/placeholders/NotLoaded';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { ToolAction } from '@/mini-app-shared/ToolAction';
import { ToolHeader } from '@/mini-app-shared/ToolHeader';
import { ToolPage } from '@/mini-app-shared/ToolPage';
import type { PeriodEntry } from './api/endpoints';
import { FloatingActionMenu } from './feed/FloatingActionMenu';
import { TrackerFeed } from './feed/TrackerFeed';
import { usePeriodTracker } from './state/usePeriodTracker';
import { usePeriodTrackerModals } from './state/usePeriodTrackerModals';
import { TrackerModals } from './TrackerModals';

type Props = {
  userId: string;
  /** The part of the page that a shared screenshot shows, without the button and the windows over it. */
  picture: Ref<ScreenshotViewRef>;
};

const askAssistant = () => openRoute('chat', { screen: 'female_sexual_health', params: {} });

/** The tracker of one user. Its windows stay open while the entries are loaded again. */
const TrackerHome = ({ userId, picture }: Props) => {
  const { i18n, t } = useI18n('period_tracker');
  const tracker = usePeriodTracker(userId);
  const modals = usePeriodTrackerModals();
  // `modals` changes with every window, but `open` doesn't: thanks to that, the rows of a long diary aren't drawn again.
  const { open: openWindow } = modals;

  const { entries, isLoading, isRefreshing } = tracker;
  const isWaiting = isLoading || isRefreshing;
  useEffect(() => {
    if (!isWaiting) captureAnalyticsEvent('period_tracker_feed_view');
  }, [isWaiting]);

  const openCalendar = () => {
    captureAnalyticsEvent('period_tracker_feed_calendar_icon_click');
    openWindow('calendar', {});
  };

  const openEntry = (entry: PeriodEntry) => {
    if (entry.isPrediction) {
      captureAnalyticsEvent('period_tracker_feed_log_prediction_entry_click');
      return openWindow('predictionDetails', { entry });
    }
    captureAnalyticsEvent('period_tracker_feed_log_regular_entry_click', { log_type: entry.type });
    openWindow(entry.type === 'discharge_analysis' ? 'dischargeDetails' : 'entryDetails', { entry });
  };

  return (
    <View style={styles.page}>
      <ScreenshotView ref={picture} style={styles.page}>
        <ToolHeader title={t('title')}>
          <ToolAction isBare icon="calendarOutlines" onPress={openCalendar} />
        </ToolHeader>
        <View style={styles.page}>
          {entries && (
            <TrackerFeed
              entries={entries}
              tracker={tracker}
              onEntryPress={openEntry}
              onSetupPress={() => openWindow('cycleSetup', {})}
            />
          )}
          {!entries && !isLoading && <NotLoaded onRetry={tracker.fetchEntries} />}
          {/* Covers the feed, which keeps its scroll position. */}
          {isLoading && (
            <View style={styles.loading}>
              <Loader size="large" />
              <Text text={i18n.t('texts.loading')} variant="secondary" />
            </View>
          )}
        </View>
      </ScreenshotView>
      {!isLoading && (
        <FloatingActionMenu
          onAddLog={() => openWindow('addLog', { defaultDate: '' })}
          onSettings={() => openWindow('settings', {})}
          onAnalyzeDischarge={() => openWindow('dischargeAnalyzer', {})}
          onChatWithGynecologist={askAssistant}
        />
      )}
      <TrackerModals tracker={tracker} modals={modals} onEntryPress={openEntry} askAssistant={askAssistant} />
    </View>
  );
};

export const PeriodTrackerHomeScreen = () => {
  const picture = useRef<ScreenshotViewRef>(null);
  return (
    <ToolPage picture={picture} tool="period_tracker">
      {(userId) => <TrackerHome userId={userId} picture={picture} />}
    </ToolPage>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.periodTrackerBackground },
  loading: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    backgroundColor: colors.periodTrackerBackground,
  },
});
