import type { ProductStackParams } from '@/base/routes/params';
import { stackOf } from '@/elements/eachPage';
import { ProductDetailsScreen } from './product/ProductDetailsScreen';

export default stackOf<ProductStackParams>({ details: ProductDetailsScreen }, { isOne: true });
