import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { CartStackParams } from '@/base/routes/params';
import { eachPage } from '@/elements/eachPage';
import { CartDetailsScreen } from './page/CartDetailsScreen';

const Stack = createNativeStackNavigator<CartStackParams>();

export const CartStack = () => (
  <Stack.Navigator initialRouteName="details" {...eachPage}>
    <Stack.Screen name="details" component={CartDetailsScreen} />
  </Stack.Navigator>
);

export default CartStack;
