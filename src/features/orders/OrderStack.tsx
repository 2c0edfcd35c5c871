import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { OrderStackParams } from '@/base/routes/params';
import { ComingSoonScreen } from '@/elements/placeholders/ComingSoonScreen';
import { OrderListScreen } from './list/OrderListScreen';

const Stack = createNativeStackNavigator<OrderStackParams>();

export const OrderStack = () => (
  <Stack.Navigator initialRouteName="list" screenOptions={{ headerShown: false }}>
    <Stack.Screen name="list" component={OrderListScreen} />
    <Stack.Screen name="details" component={ComingSoonScreen} />
    <Stack.Screen name="offline_details" component={ComingSoonScreen} />
  </Stack.Navigator>
);

export default OrderStack;
