import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { OfflineDiscountMapStackParams } from '@/base/routes/params';
import { DiscountMapScreen } from './map/DiscountMapScreen';

const Stack = createNativeStackNavigator<OfflineDiscountMapStackParams>();

export const DiscountMapStack = () => (
  <Stack.Navigator screenOptions={{ headerShown: false }}>
    <Stack.Screen name="details" component={DiscountMapScreen} />
  </Stack.Navigator>
);

export default DiscountMapStack;
