import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { PharmacyChatStackParams } from '@/base/routes/params';
import { eachPage } from '@/elements/eachPage';
import { PharmacyChatScreen } from './pharmacy/PharmacyChatScreen';

const Stack = createNativeStackNavigator<PharmacyChatStackParams>();

export const PharmacyChatStack = () => (
  <Stack.Navigator initialRouteName="details" {...eachPage}>
    <Stack.Screen name="details" component={PharmacyChatScreen} />
  </Stack.Navigator>
);

export default PharmacyChatStack;
