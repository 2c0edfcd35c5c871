/*
 * Builds the category stack from a route map with the single route `details`, typed by
 * `CategoryStackParams`.
 */
import type { CategoryStackParams } from '@/base/routes/params';
import { createFeatureStack } from '@/elements/navigatorDefaults';
import { CategoryDetailsScreen } from './category/CategoryDetailsScreen';

export default createFeatureStack<CategoryStackParams>({ details: CategoryDetailsScreen });
