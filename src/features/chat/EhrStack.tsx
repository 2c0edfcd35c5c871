import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { EhrStackParams } from '@/base/routes/params';
import { eachPage } from '@/elements/eachPage';
import { ReportsScreen } from './reports/ReportsScreen';

const Stack = createNativeStackNavigator<EhrStackParams>();

export const EhrStack = () => (
  <Stack.Navigator initialRouteName="details" {...eachPage}>
    <Stack.Screen name="details" component={ReportsScreen} />
  </Stack.Navigator>
);

export default EhrStack;
