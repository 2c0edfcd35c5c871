import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { BabyCryAnalyzerStackParams } from '@/base/routes/params';
import { eachPage } from '@/elements/eachPage';
import { BabyCryAnalyzerHomeScreen } from './BabyCryAnalyzerHomeScreen';

const Stack = createNativeStackNavigator<BabyCryAnalyzerStackParams>();

export const BabyCryAnalyzerStack = () => (
  <Stack.Navigator initialRouteName="home" {...eachPage}>
    <Stack.Screen name="home" component={BabyCryAnalyzerHomeScreen} />
  </Stack.Navigator>
);

export default BabyCryAnalyzerStack;
