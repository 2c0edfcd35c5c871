/*
 * Exports a native stack that starts at its only route, tracker.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { AirQualityStackParams } from '@/base/routes/params';
import { eachPage } from '@/elements/eachPage';
import { TrackerScreen } from './TrackerScreen';

/**
 * Created once for the module, because a new stack on each render would remount its screens.
 */
const Stack = createNativeStackNavigator<AirQualityStackParams>();

export const AirQualityStack = () => (
  <Stack.Navigator initialRouteName="tracker" {...eachPage}>
    <Stack.Screen name="tracker" component={TrackerScreen} />
  </Stack.Navigator>
);

export default AirQualityStack;
