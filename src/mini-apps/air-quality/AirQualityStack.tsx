import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { AirQualityStackParams } from '@/base/routes/params';
import { pages } from '@/elements/pages';
import { TrackerScreen } from './TrackerScreen';

const Stack = createNativeStackNavigator<AirQualityStackParams>();

export const AirQualityStack = () => (
  <Stack.Navigator initialRouteName="tracker" {...pages}>
    <Stack.Screen name="tracker" component={TrackerScreen} />
  </Stack.Navigator>
);

export default AirQualityStack;
