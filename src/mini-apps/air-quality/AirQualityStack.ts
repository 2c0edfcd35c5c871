import type { AirQualityStackParams } from '@/base/routes/params';
import { stackOf } from '@/elements/eachPage';
import { TrackerScreen } from './TrackerScreen';

export default stackOf<AirQualityStackParams>({ tracker: TrackerScreen });
