import { useOneSignalSessionMetrics, useSessionDurationTracking } from '@/base/analytics/sessionMetrics';
import { useGeolocationBootstrap } from '@/device/position/useGeolocationBootstrap';
import { usePharmacyChatNotifications } from '../notices/usePharmacyChatNotifications';
import { useSoftUpdatePrompt } from './useSoftUpdatePrompt';

/** What runs once for the life of the app, beside its screens. */
export const useStartTasks = () => {
  useOneSignalSessionMetrics();
  useSessionDurationTracking();
  useGeolocationBootstrap();
  useSoftUpdatePrompt();
  usePharmacyChatNotifications();
};
