import type { PeriodTrackerStackParams } from '@/base/routes/params';
import { createFeatureStack } from '@/elements/navigatorDefaults';
import { PeriodTrackerHomeScreen } from './PeriodTrackerHomeScreen';

export default createFeatureStack<PeriodTrackerStackParams>({ home: PeriodTrackerHomeScreen });
