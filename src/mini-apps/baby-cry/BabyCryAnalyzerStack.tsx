import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { BabyCryAnalyzerStackParams } from '@/base/routes/params';
import { BabyCryAnalyzerHomeScreen } from './BabyCryAnalyzerHomeScreen';

const Stack = createNativeStackNavigator<BabyCryAnalyzerStackParams>();

export const BabyCryAnalyzerStack = () => (
  <Stack.Navigator initialRouteName="home" screenOptions={{ headerShown: false }}>
    <Stack.Screen name="home" component={BabyCryAnalyzerHomeScreen} />
  </Stack.Navigator>
);

export default BabyCryAnalyzerStack;
