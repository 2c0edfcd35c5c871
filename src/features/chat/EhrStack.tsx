import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { EhrStackParams } from '@/base/routes/params';
import { ReportsScreen } from './reports/ReportsScreen';

const Stack = createNativeStackNavigator<EhrStackParams>();

export const EhrStack = () => (
  <Stack.Navigator initialRouteName="details" screenOptions={{ headerShown: false }}>
    <Stack.Screen name="details" component={ReportsScreen} />
  </Stack.Navigator>
);

export default EhrStack;
