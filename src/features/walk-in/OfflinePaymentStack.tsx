/*
 * Renders a native stack of two routes, create for entering a bill and details for paying it.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { OfflinePaymentStackParams } from '@/base/routes/params';
import { eachPage } from '@/elements/eachPage';
import { BillPaymentScreen } from './payment/BillPaymentScreen';
import { TillScreen } from './payment/till/TillScreen';

const Stack = createNativeStackNavigator<OfflinePaymentStackParams>();

/**
 * The stack starts on create by name, so the order of the screens below does not decide it.
 */
export const OfflinePaymentStack = () => (
  <Stack.Navigator initialRouteName="create" {...eachPage}>
    <Stack.Screen name="create" component={TillScreen} />
    <Stack.Screen name="details" component={BillPaymentScreen} />
  </Stack.Navigator>
);

export default OfflinePaymentStack;
