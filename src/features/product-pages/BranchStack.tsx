import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { BranchStackParams } from '@/base/routes/params';
import { eachPage } from '@/elements/eachPage';
import { BranchDetailsScreen } from './branch/BranchDetailsScreen';

const Stack = createNativeStackNavigator<BranchStackParams>();

export const BranchStack = () => (
  <Stack.Navigator initialRouteName="details" {...eachPage}>
    <Stack.Screen name="details" component={BranchDetailsScreen} />
  </Stack.Navigator>
);

export default BranchStack;
