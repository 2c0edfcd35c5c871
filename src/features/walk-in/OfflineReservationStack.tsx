import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { OfflineReservationStackParams } from '@/base/routes/params';
import { BookingScreen } from './booking/BookingScreen';

const Stack = createNativeStackNavigator<OfflineReservationStackParams>();

export const OfflineReservationStack = () => (
  <Stack.Navigator screenOptions={{ headerShown: false }}>
    <Stack.Screen name="details" component={BookingScreen} />
  </Stack.Navigator>
);

export default OfflineReservationStack;
