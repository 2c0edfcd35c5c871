/*
 * Declares a native stack with one route, `details`, and spreads the options in `eachPage` over
 * the navigator.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { CategoryStackParams } from '@/base/routes/params';
import { eachPage } from '@/elements/eachPage';
import { CategoryDetailsScreen } from './category/CategoryDetailsScreen';

const Stack = createNativeStackNavigator<CategoryStackParams>();

/**
 * `initialParams` supplies `id` 0 when the route is opened without one; parameters given by
 * navigation are merged over it.
 */
export const CategoryStack = () => (
  <Stack.Navigator initialRouteName="details" {...eachPage}>
    <Stack.Screen name="details" component={CategoryDetailsScreen} initialParams={{ id: 0 }} />
  </Stack.Navigator>
);

export default CategoryStack;
