/*
 * Renders a native stack whose only route, details, shows BookingScreen; being the only one, it is
 * also where the stack starts.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { OfflineReservationStackParams } from '@/base/routes/params';
import { eachPage } from '@/elements/eachPage';
import { BookingScreen } from './booking/BookingScreen';

const Stack = createNativeStackNavigator<OfflineReservationStackParams>();

export const OfflineReservationStack = () => (
  <Stack.Navigator {...eachPage}>
    <Stack.Screen name="details" component={BookingScreen} />
  </Stack.Navigator>
);

export default OfflineReservationStack;
