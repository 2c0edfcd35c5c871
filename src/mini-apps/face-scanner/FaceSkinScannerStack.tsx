import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { FaceSkinScannerStackParams } from '@/base/routes/params';
import { eachPage } from '@/elements/eachPage';
import { FaceSkinScannerBabyGeneratorScreen } from './baby/FaceSkinScannerBabyGeneratorScreen';
import { FaceSkinScannerPKComparisonScreen } from './faces/FaceSkinScannerPKComparisonScreen';
import { FaceSkinScannerHomeScreen } from './home/FaceSkinScannerHomeScreen';
import { FaceSkinScannerSingleScanScreen } from './skin/FaceSkinScannerSingleScanScreen';
import {
  FaceSkinScannerAnimeTransformScreen,
  FaceSkinScannerBridalTransformScreen,
  FaceSkinScannerFutureSelfScreen,
  FaceSkinScannerGenderSwapScreen,
  FaceSkinScannerHairstyleScreen,
  FaceSkinScannerKpopTransformScreen,
  FaceSkinScannerPassportPhotoScreen,
  FaceSkinScannerPetTwinScreen,
  FaceSkinScannerThaiEraTransformScreen,
} from './transforms/screens';

const Stack = createNativeStackNavigator<FaceSkinScannerStackParams>();

/** Thailand's fashion has no card on the home elsewhere, but a link opens it in both countries. */
export const FaceSkinScannerStack = () => (
  <Stack.Navigator initialRouteName="home" {...eachPage}>
    <Stack.Screen name="home" component={FaceSkinScannerHomeScreen} />
    <Stack.Screen name="single_scan" component={FaceSkinScannerSingleScanScreen} />
    <Stack.Screen name="pk_comparison" component={FaceSkinScannerPKComparisonScreen} />
    <Stack.Screen name="baby_generator" component={FaceSkinScannerBabyGeneratorScreen} />
    <Stack.Screen name="future_self" component={FaceSkinScannerFutureSelfScreen} />
    <Stack.Screen name="gender_swap" component={FaceSkinScannerGenderSwapScreen} />
    <Stack.Screen name="pet_twin" component={FaceSkinScannerPetTwinScreen} />
    <Stack.Screen name="kpop_transform" component={FaceSkinScannerKpopTransformScreen} />
    <Stack.Screen name="anime_transform" component={FaceSkinScannerAnimeTransformScreen} />
    <Stack.Screen name="thai_era_transform" component={FaceSkinScannerThaiEraTransformScreen} />
    <Stack.Screen name="bridal_transform" component={FaceSkinScannerBridalTransformScreen} />
    <Stack.Screen name="passport_photo" component={FaceSkinScannerPassportPhotoScreen} />
    <Stack.Screen name="hairstyle" component={FaceSkinScannerHairstyleScreen} />
  </Stack.Navigator>
);

export default FaceSkinScannerStack;
