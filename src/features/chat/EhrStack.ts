import type { EhrStackParams } from '@/base/routes/params';
import { stackOf } from '@/elements/eachPage';
import { ReportsScreen } from './reports/ReportsScreen';

export default stackOf<EhrStackParams>({ details: ReportsScreen });
