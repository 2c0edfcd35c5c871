import type { CategoryStackParams } from '@/base/routes/params';
import { stackOf } from '@/elements/eachPage';
import { CategoryDetailsScreen } from './category/CategoryDetailsScreen';

export default stackOf<CategoryStackParams>({ details: CategoryDetailsScreen });
