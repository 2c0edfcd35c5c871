import type { HighlightStackParams } from '@/base/routes/params';
import { stackOf } from '@/elements/eachPage';
import { HighlightDetailsScreen } from './highlight/HighlightDetailsScreen';

export default stackOf<HighlightStackParams>({ details: HighlightDetailsScreen }, { isOne: true });
