import type { ProductStackParams } from '@/base/routes/params';
import { createFeatureStack } from '@/elements/navigatorDefaults';
import { ProductDetailsScreen } from './product/ProductDetailsScreen';

export default createFeatureStack<ProductStackParams>({ details: ProductDetailsScreen }, { reusesPage: true });
