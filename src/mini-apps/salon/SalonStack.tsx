/*
 * Builds the native stack navigator of the salon pages, which starts at the category page. The
 * pages pass their data on through route params, which `SalonParams` describes for each route
 * name.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { eachPage } from '@/elements/eachPage';
import { BudgetScreen } from './choose/BudgetScreen';
import { CategoriesScreen } from './choose/CategoriesScreen';
import { DurationScreen } from './choose/DurationScreen';
import { ServicesScreen } from './choose/ServicesScreen';
import { DealScreen } from './deal/DealScreen';
import type { SalonParams } from './params';
import { SearchingScreen } from './search/SearchingScreen';

/**
 * Typed with `SalonParams`, so a screen name that isn't one of its keys fails to compile.
 */
const Stack = createNativeStackNavigator<SalonParams>();

/**
 * `eachPage` is spread after `initialRouteName`, so its props win if both set the same one.
 */
export const SalonStack = () => (
  <Stack.Navigator initialRouteName="salon-seekers" {...eachPage}>
    <Stack.Screen name="salon-seekers" component={CategoriesScreen} />
    <Stack.Screen name="salon-service-selection" component={ServicesScreen} />
    <Stack.Screen name="salon-service-details" component={DurationScreen} />
    <Stack.Screen name="salon-price-selection" component={BudgetScreen} />
    <Stack.Screen name="salon-searching" component={SearchingScreen} />
    <Stack.Screen name="salon-deal-found" component={DealScreen} />
  </Stack.Navigator>
);

export default SalonStack;
