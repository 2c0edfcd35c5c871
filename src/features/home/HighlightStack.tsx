import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { HighlightStackParams } from '@/base/routes/params';
import { HighlightDetailsScreen } from './highlight/HighlightDetailsScreen';

const Stack = createNativeStackNavigator<HighlightStackParams>();

export const HighlightStack = () => (
  <Stack.Navigator initialRouteName="details" screenOptions={{ headerShown: false }}>
    <Stack.Screen name="details" component={HighlightDetailsScreen} />
  </Stack.Navigator>
);

export default HighlightStack;
