import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { PaymentStackParams } from '@/base/routes/params';
import { eachPage } from '@/elements/eachPage';
import { PaymentDetailsScreen } from './payment/PaymentDetailsScreen';

const Stack = createNativeStackNavigator<PaymentStackParams>();

export const PaymentStack = () => (
  <Stack.Navigator initialRouteName="details" {...eachPage}>
    <Stack.Screen name="details" component={PaymentDetailsScreen} />
  </Stack.Navigator>
);

export default PaymentStack;
