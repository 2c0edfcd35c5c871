import type { PeriodTrackerStackParams } from '@/base/routes/params';
import { stackOf } from '@/elements/eachPage';
import { PeriodTrackerHomeScreen } from './PeriodTrackerHomeScreen';

export default stackOf<PeriodTrackerStackParams>({ home: PeriodTrackerHomeScreen });
