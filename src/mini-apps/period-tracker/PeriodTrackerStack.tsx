import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { PeriodTrackerStackParams } from '@/base/routes/params';
import { eachPage } from '@/elements/eachPage';
import { PeriodTrackerHomeScreen } from './PeriodTrackerHomeScreen';

const Stack = createNativeStackNavigator<PeriodTrackerStackParams>();

export const PeriodTrackerStack = () => (
  <Stack.Navigator initialRouteName="home" {...eachPage}>
    <Stack.Screen name="home" component={PeriodTrackerHomeScreen} />
  </Stack.Navigator>
);

export default PeriodTrackerStack;
