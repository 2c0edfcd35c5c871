import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ReservationStackParams } from '@/base/routes/params';
import { eachPage } from '@/elements/eachPage';
import { AppointmentScreen } from './appointment/AppointmentScreen';

const Stack = createNativeStackNavigator<ReservationStackParams>();

export const ReservationStack = () => (
  <Stack.Navigator {...eachPage}>
    <Stack.Screen name="details" component={AppointmentScreen} />
  </Stack.Navigator>
);

export default ReservationStack;
