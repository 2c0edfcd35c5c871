import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { OfflinePaymentStackParams } from '@/base/routes/params';
import { BillPaymentScreen } from './payment/BillPaymentScreen';
import { TillScreen } from './payment/till/TillScreen';

const Stack = createNativeStackNavigator<OfflinePaymentStackParams>();

export const OfflinePaymentStack = () => (
  <Stack.Navigator initialRouteName="create" screenOptions={{ headerShown: false }}>
    <Stack.Screen name="create" component={TillScreen} />
    <Stack.Screen name="details" component={BillPaymentScreen} />
  </Stack.Navigator>
);

export default OfflinePaymentStack;
