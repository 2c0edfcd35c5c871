import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { CalorieTrackerStackParams } from '@/base/routes/params';
import { eachPage } from '@/elements/eachPage';
import { MealFeedScreen } from './feed/MealFeedScreen';
import { SettingsScreen } from './settings/SettingsScreen';

const Stack = createNativeStackNavigator<CalorieTrackerStackParams>();

export const CalorieTrackerStack = () => (
  <Stack.Navigator initialRouteName="details" {...eachPage}>
    <Stack.Screen name="details" component={MealFeedScreen} />
    <Stack.Screen name="settings" component={SettingsScreen} />
  </Stack.Navigator>
);

export default CalorieTrackerStack;
