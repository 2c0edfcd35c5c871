/*
 * Exports a feature stack whose only route, tracker, shows the air quality tracker's screen.
 */
import type { AirQualityStackParams } from '@/base/routes/params';
import { createFeatureStack } from '@/elements/navigatorDefaults';
import { AirQualityTrackerScreen } from './AirQualityTrackerScreen';

export default createFeatureStack<AirQualityStackParams>({ tracker: AirQualityTrackerScreen });
