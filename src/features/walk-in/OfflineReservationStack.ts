/*
 * Default-exports a stack built by createFeatureStack, whose one route, details, shows
 * OfflineReservationDetailsScreen.
 */
import type { OfflineReservationStackParams } from '@/base/routes/params';
import { createFeatureStack } from '@/elements/navigatorDefaults';
import { OfflineReservationDetailsScreen } from './booking/OfflineReservationDetailsScreen';

export default createFeatureStack<OfflineReservationStackParams>({ details: OfflineReservationDetailsScreen });
