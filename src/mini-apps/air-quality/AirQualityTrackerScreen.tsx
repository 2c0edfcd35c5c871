/*
 * Runs the tracker for the user that the tool page hands over. The place gives a position, the
 * position gives a reading, and both decide whether the page shows the sections, a failure or the
 * loading picture. The event properties are built here from the same data and shared through a
 * context with the sections and windows below. The map and the alert settings sit outside the
 * scrolled content, each with its own flag.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatFailure } from '@/api/client/formatFailure';
import { useI18n } from '@/base/texts/useI18n';
import { RequestPermissionLocationModal } from '@/device/permissions/RequestPermissionLocationModal';
import { updatePosition, useGeolocationBootstrap } from '@/device/position/useGeolocationBootstrap';
import { usePullToRefresh } from '@/elements/lists/usePullToRefresh';
import { ScrollView } from '@/elements/ScrollView';
import { colors } from '@/elements/theme';
import { useBottomPadding } from '@/elements/useBottomPadding';
import { ToolAction } from '@/mini-app-shared/ToolAction';
import { ToolHeader } from '@/mini-app-shared/ToolHeader';
import { ToolPage } from '@/mini-app-shared/ToolPage';
import { AirLoading } from './AirLoading';
import { AirSections } from './AirSections';
import { AlertSettings } from './alerts/AlertSettings';
import { useAirReading } from './api/airQueries';
import { LoadFailure } from './LoadFailure';
import { AirMapModal } from './map/AirMapModal';
import { EventPropertiesContext, trackAirQuality } from './trackAirQuality';
import { useAirPlace } from './useAirPlace';

const AirTracker = ({ userId }: { userId: string }) => {
  const { t } = useI18n('aqi');
  const bottom = useBottomPadding();
  useGeolocationBootstrap(true);
  // The position is the one to load air for, while own is set only if the user's position is
  // known. The two are kept apart because a fallback position must not be reported as the user's.
  const { own, position, name, isNamed, refreshName } = useAirPlace();
  const reading = useAirReading(position);
  const air = reading.data;
  const [areAlertsOpen, setAlertsOpen] = useState(false);
  const [isMapOpen, setMapOpen] = useState(false);

  // These follow the latest render, so fields are undefined until the reading and the position
  // arrive.
  const properties = {
    user_aqi: air?.aqi,
    user_lat: own?.latitude,
    user_long: own?.longitude,
    user_location: name,
  };
  /** Without a position the page shows the capital's air, which isn't reported to analytics. */
  const isOwnAir = air?.aqi !== undefined && own !== undefined;
  // The user's own events on this page go through this check, so none is sent before there is an
  // AQI for the user's position.
  const trackOwnAir = (event: string) => {
    if (isOwnAir) trackAirQuality(`homescreen_${event}`, properties);
  };

  // A ref survives renders without causing one. It limits the view to one report per mount, even
  // if readiness is lost and regained.
  const isViewed = useRef(false);
  const trackView = useEffectEvent(() => {
    if (isViewed.current) return;
    isViewed.current = true;
    trackOwnAir('view');
  });
  // Waits for the name too, as the view would otherwise be reported without the user's proper
  // location.
  const isReady = isOwnAir && isNamed;
  useEffect(() => {
    if (isReady) trackView();
  }, [isReady]);

  // Serves both the pull and the retry button after a failure. With no reading the event is
  // skipped, but the rest still runs.
  const refresh = async () => {
    trackOwnAir('pull_to_refresh');
    // The user may have travelled since the page was opened.
    await updatePosition(true);
    // Each step is awaited, so the name is looked up after the position update has ended, and the
    // reading is requested last.
    await refreshName();
    await reading.refetch();
  };
  const refreshControl = usePullToRefresh(refresh);

  const openAlerts = () => {
    trackOwnAir('notification_settings_icon_click');
    setAlertsOpen(true);
  };

  // Data is checked before the error, so a reading that is still held stays on the page when a
  // later request fails.
  const content = () => {
    if (position && air) {
      return (
        <ScrollView
          showsVerticalScrollIndicator={false}
          refreshControl={refreshControl}
          style={styles.page}
          contentContainerStyle={[styles.content, bottom]}
        >
          <AirSections position={position} air={air} place={name} onOpenMap={() => setMapOpen(true)} />
        </ScrollView>
      );
    }
    if (reading.isError)
      return <LoadFailure title={t('error')} text={formatFailure(reading.error)} onRetry={refresh} />;
    // Reached while there is no position or no reading yet, and no error.
    return <AirLoading title={t('loading')} />;
  };

  return (
    <EventPropertiesContext value={properties}>
      <View style={styles.page}>
        <ToolHeader title={t('title')}>
          <ToolAction icon="bell" label={t('alerts.title')} onPress={openAlerts} />
        </ToolHeader>
        {content()}
      </View>
      {position && (
        <AirMapModal visible={isMapOpen} position={position} aqi={air?.aqi} onClose={() => setMapOpen(false)} />
      )}
      <AlertSettings userId={userId} visible={areAlertsOpen} onClose={() => setAlertsOpen(false)} />
      <RequestPermissionLocationModal />
    </EventPropertiesContext>
  );
};

/**
 * The tracker is mounted only through the tool page's render function, so it can rely on having a
 * user id.
 */
export const AirQualityTrackerScreen = () => (
  <ToolPage tool="air_quality_tracker">{(userId) => <AirTracker userId={userId} />}</ToolPage>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.fillPrimary },
  content: { gap: 14, padding: 16 },
});
