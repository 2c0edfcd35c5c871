import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { DrinkWaterReminderStackParams } from '@/base/routes/params';
import { eachPage } from '@/elements/eachPage';
import { DrinkWaterReminderHomeScreen } from './DrinkWaterReminderHomeScreen';

const Stack = createNativeStackNavigator<DrinkWaterReminderStackParams>();

export const DrinkWaterReminderStack = () => (
  <Stack.Navigator initialRouteName="home" {...eachPage}>
    <Stack.Screen name="home" component={DrinkWaterReminderHomeScreen} />
  </Stack.Navigator>
);

export default DrinkWaterReminderStack;
