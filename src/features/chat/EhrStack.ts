import type { EhrStackParams } from '@/base/routes/params';
import { createFeatureStack } from '@/elements/navigatorDefaults';
import { ReportsScreen } from './reports/ReportsScreen';

export default createFeatureStack<EhrStackParams>({ details: ReportsScreen });
