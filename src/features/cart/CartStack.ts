import type { CartStackParams } from '@/base/routes/params';
import { stackOf } from '@/elements/eachPage';
import { CartDetailsScreen } from './page/CartDetailsScreen';

export default stackOf<CartStackParams>({ details: CartDetailsScreen }, { isOne: true });
