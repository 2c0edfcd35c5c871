import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { BranchStackParams } from '@/base/routes/params';
import { BranchDetailsScreen } from './branch/BranchDetailsScreen';

const Stack = createNativeStackNavigator<BranchStackParams>();

export const BranchStack = () => (
  <Stack.Navigator initialRouteName="details" screenOptions={{ headerShown: false }}>
    <Stack.Screen name="details" component={BranchDetailsScreen} />
  </Stack.Navigator>
);

export default BranchStack;
