import type { HighlightStackParams } from '@/base/routes/params';
import { createFeatureStack } from '@/elements/navigatorDefaults';
import { HighlightDetailsScreen } from './highlight/HighlightDetailsScreen';

export default createFeatureStack<HighlightStackParams>({ details: HighlightDetailsScreen }, { reusesPage: true });
