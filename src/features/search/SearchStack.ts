/*
 * Builds the search stack from a route map that ties `input` and `result` to their screens, typed
 * by `SearchStackParams`.
 */
import type { SearchStackParams } from '@/base/routes/params';
import { createFeatureStack } from '@/elements/navigatorDefaults';
import { SearchInputScreen } from './input/SearchInputScreen';
import { SearchResultScreen } from './results/SearchResultScreen';

export default createFeatureStack<SearchStackParams>({ input: SearchInputScreen, result: SearchResultScreen });
