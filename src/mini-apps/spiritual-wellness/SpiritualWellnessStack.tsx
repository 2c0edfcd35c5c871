import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { SpiritualWellnessStackParams } from '@/base/routes/params';
import { eachPage } from '@/elements/eachPage';
import { ForecastDetailsScreen } from './forecast/ForecastDetailsScreen';
import { SpiritualWellnessHomeScreen } from './home/SpiritualWellnessHomeScreen';
import { PersonalReadingReportScreen } from './personal/PersonalReadingReportScreen';
import { PersonalReadingScreen } from './personal/PersonalReadingScreen';
import { TarotReadingScreen } from './tarot/TarotReadingScreen';
import { TarotScreen } from './tarot/TarotScreen';

const Stack = createNativeStackNavigator<SpiritualWellnessStackParams>();

export const SpiritualWellnessStack = () => (
  <Stack.Navigator initialRouteName="home" {...eachPage}>
    <Stack.Screen name="home" component={SpiritualWellnessHomeScreen} />
    <Stack.Screen name="forecast_details" component={ForecastDetailsScreen} />
    <Stack.Screen name="tarot" component={TarotScreen} />
    <Stack.Screen name="tarot_reading" component={TarotReadingScreen} />
    <Stack.Screen name="personal_reading" component={PersonalReadingScreen} />
    <Stack.Screen name="personal_reading_report" component={PersonalReadingReportScreen} />
  </Stack.Navigator>
);

export default SpiritualWellnessStack;
