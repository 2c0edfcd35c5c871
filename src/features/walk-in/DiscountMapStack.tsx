/*
 * Renders a native stack whose only route, details, shows DiscountMapScreen.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { OfflineDiscountMapStackParams } from '@/base/routes/params';
import { eachPage } from '@/elements/eachPage';
import { DiscountMapScreen } from './map/DiscountMapScreen';

/**
 * Made once, outside the component: a stack made during render would be a new component type each
 * time and remount its screen.
 */
const Stack = createNativeStackNavigator<OfflineDiscountMapStackParams>();

export const DiscountMapStack = () => (
  <Stack.Navigator {...eachPage}>
    <Stack.Screen name="details" component={DiscountMapScreen} />
  </Stack.Navigator>
);

export default DiscountMapStack;
