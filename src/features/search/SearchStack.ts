import type { SearchStackParams } from '@/base/routes/params';
import { stackOf } from '@/elements/eachPage';
import { SearchInputScreen } from './input/SearchInputScreen';
import { SearchResultScreen } from './results/SearchResultScreen';

export default stackOf<SearchStackParams>({ input: SearchInputScreen, result: SearchResultScreen });
