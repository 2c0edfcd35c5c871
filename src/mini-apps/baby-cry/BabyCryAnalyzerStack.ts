import type { BabyCryAnalyzerStackParams } from '@/base/routes/params';
import { stackOf } from '@/elements/eachPage';
import { BabyCryAnalyzerHomeScreen } from './BabyCryAnalyzerHomeScreen';

export default stackOf<BabyCryAnalyzerStackParams>({ home: BabyCryAnalyzerHomeScreen });
