import type { BabyCryAnalyzerStackParams } from '@/base/routes/params';
import { createFeatureStack } from '@/elements/navigatorDefaults';
import { BabyCryAnalyzerHomeScreen } from './BabyCryAnalyzerHomeScreen';

export default createFeatureStack<BabyCryAnalyzerStackParams>({ home: BabyCryAnalyzerHomeScreen });
