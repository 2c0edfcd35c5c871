import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { OrderStackParams } from '@/base/routes/params';
import { eachPage } from '@/elements/eachPage';
import { OrderItemScreen } from './item/OrderItemScreen';
import { OrderListScreen } from './list/OrderListScreen';
import { WalkInOrderScreen } from './walkIn/WalkInOrderScreen';

const Stack = createNativeStackNavigator<OrderStackParams>();

export const OrderStack = () => (
  <Stack.Navigator initialRouteName="list" {...eachPage}>
    <Stack.Screen name="list" component={OrderListScreen} />
    <Stack.Screen name="details" component={OrderItemScreen} />
    <Stack.Screen name="offline_details" component={WalkInOrderScreen} />
  </Stack.Navigator>
);

export default OrderStack;
