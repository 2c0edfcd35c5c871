import { useOneSignalSessionMetrics, useSessionDurationTracking } from '@/base/analytics/sessionMetrics';
import { useGeolocationBootstrap } from '@/device/position/useGeolocationBootstrap';
import { usePharmacyChatNotifications } from '../notifications/usePharmacyChatNotifications';
import { useSoftUpdatePrompt } from './useSoftUpdatePrompt';

/** Work that runs once per launch, beside the app's pages. */
export const useStartTasks = () => {
  useOneSignalSessionMetrics();
  useSessionDurationTracking();
  useGeolocationBootstrap();
  useSoftUpdatePrompt();
  usePharmacyChatNotifications();
};
