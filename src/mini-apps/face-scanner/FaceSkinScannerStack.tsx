import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { FaceSkinScannerStackParams } from '@/base/routes/params';
import { ComingSoonScreen } from '@/elements/placeholders/ComingSoonScreen';
import { FaceSkinScannerHomeScreen } from './home/FaceSkinScannerHomeScreen';

const Stack = createNativeStackNavigator<FaceSkinScannerStackParams>();

/** Thailand's fashion has no card on the home elsewhere, but a link opens it in both countries. */
export const FaceSkinScannerStack = () => (
  <Stack.Navigator initialRouteName="home" screenOptions={{ headerShown: false }}>
    <Stack.Screen name="home" component={FaceSkinScannerHomeScreen} />
    <Stack.Screen name="single_scan" component={ComingSoonScreen} />
    <Stack.Screen name="pk_comparison" component={ComingSoonScreen} />
    <Stack.Screen name="baby_generator" component={ComingSoonScreen} />
    <Stack.Screen name="future_self" component={ComingSoonScreen} />
    <Stack.Screen name="gender_swap" component={ComingSoonScreen} />
    <Stack.Screen name="pet_twin" component={ComingSoonScreen} />
    <Stack.Screen name="kpop_transform" component={ComingSoonScreen} />
    <Stack.Screen name="anime_transform" component={ComingSoonScreen} />
    <Stack.Screen name="thai_era_transform" component={ComingSoonScreen} />
    <Stack.Screen name="bridal_transform" component={ComingSoonScreen} />
    <Stack.Screen name="passport_photo" component={ComingSoonScreen} />
    <Stack.Screen name="hairstyle" component={ComingSoonScreen} />
  </Stack.Navigator>
);

export default FaceSkinScannerStack;
