import type { CartStackParams } from '@/base/routes/params';
import { createFeatureStack } from '@/elements/navigatorDefaults';
import { CartDetailsScreen } from './page/CartDetailsScreen';

export default createFeatureStack<CartStackParams>({ details: CartDetailsScreen }, { reusesPage: true });
