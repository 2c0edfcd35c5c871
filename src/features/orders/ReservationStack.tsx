import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ReservationStackParams } from '@/base/routes/params';
import { AppointmentScreen } from './appointment/AppointmentScreen';

const Stack = createNativeStackNavigator<ReservationStackParams>();

export const ReservationStack = () => (
  <Stack.Navigator screenOptions={{ headerShown: false }}>
    <Stack.Screen name="details" component={AppointmentScreen} />
  </Stack.Navigator>
);

export default ReservationStack;
