import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { DrinkWaterReminderStackParams } from '@/base/routes/params';
import { DrinkWaterReminderHomeScreen } from './DrinkWaterReminderHomeScreen';

const Stack = createNativeStackNavigator<DrinkWaterReminderStackParams>();

export const DrinkWaterReminderStack = () => (
  <Stack.Navigator initialRouteName="home" screenOptions={{ headerShown: false }}>
    <Stack.Screen name="home" component={DrinkWaterReminderHomeScreen} />
  </Stack.Navigator>
);

export default DrinkWaterReminderStack;
