import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { SpiritualWellnessStackParams } from '@/base/routes/params';
import { ComingSoonScreen } from '@/elements/placeholders/ComingSoonScreen';

const Stack = createNativeStackNavigator<SpiritualWellnessStackParams>();

export const SpiritualWellnessStack = () => (
  <Stack.Navigator initialRouteName="home" screenOptions={{ headerShown: false }}>
    <Stack.Screen name="home" component={ComingSoonScreen} />
    <Stack.Screen name="forecast_details" component={ComingSoonScreen} />
    <Stack.Screen name="tarot" component={ComingSoonScreen} />
    <Stack.Screen name="tarot_reading" component={ComingSoonScreen} />
    <Stack.Screen name="personal_reading" component={ComingSoonScreen} />
    <Stack.Screen name="personal_reading_report" component={ComingSoonScreen} />
  </Stack.Navigator>
);

export default SpiritualWellnessStack;
