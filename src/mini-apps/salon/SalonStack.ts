/*
 * Registers the salon pages under their route names and passes the map to `createFeatureStack`.
 * The pages navigate by these names, so a renamed key must also change in `SalonParams` and in the
 * `navigate` calls.
 */
import { createFeatureStack } from '@/elements/navigatorDefaults';
import { BudgetScreen } from './choose/BudgetScreen';
import { CategoriesScreen } from './choose/CategoriesScreen';
import { DurationScreen } from './choose/DurationScreen';
import { ServicesScreen } from './choose/ServicesScreen';
import { DealScreen } from './deal/DealScreen';
import type { SalonParams } from './params';
import { SearchingScreen } from './search/SearchingScreen';

export default createFeatureStack<SalonParams>({
  'salon-seekers': CategoriesScreen,
  'salon-service-selection': ServicesScreen,
  'salon-service-details': DurationScreen,
  'salon-price-selection': BudgetScreen,
  'salon-searching': SearchingScreen,
  'salon-deal-found': DealScreen,
});
