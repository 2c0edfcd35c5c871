import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { HighlightStackParams } from '@/base/routes/params';
import { eachPage } from '@/elements/eachPage';
import { HighlightDetailsScreen } from './highlight/HighlightDetailsScreen';

const Stack = createNativeStackNavigator<HighlightStackParams>();

export const HighlightStack = () => (
  <Stack.Navigator initialRouteName="details" {...eachPage}>
    <Stack.Screen name="details" component={HighlightDetailsScreen} />
  </Stack.Navigator>
);

export default HighlightStack;
