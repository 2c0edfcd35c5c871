import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { FaceSkinScannerStackParams } from '@/base/routes/params';
import { eachPage } from '@/elements/eachPage';
import { FaceSkinScannerBabyGeneratorScreen } from './baby/FaceSkinScannerBabyGeneratorScreen';
import { FaceSkinScannerPKComparisonScreen } from './faces/FaceSkinScannerPKComparisonScreen';
import { FaceSkinScannerHomeScreen } from './home/FaceSkinScannerHomeScreen';
import { FaceSkinScannerSingleScanScreen } from './skin/FaceSkinScannerSingleScanScreen';
import { transforms } from './transforms/catalogue/transforms';
import { GenericTransformScreen } from './transforms/GenericTransformScreen';

const Stack = createNativeStackNavigator<FaceSkinScannerStackParams>();

export const FaceSkinScannerStack = () => (
  <Stack.Navigator initialRouteName="home" {...eachPage}>
    <Stack.Screen name="home" component={FaceSkinScannerHomeScreen} />
    <Stack.Screen name="single_scan" component={FaceSkinScannerSingleScanScreen} />
    <Stack.Screen name="pk_comparison" component={FaceSkinScannerPKComparisonScreen} />
    <Stack.Screen name="baby_generator" component={FaceSkinScannerBabyGeneratorScreen} />
    {Object.values(transforms).map((config) => (
      <Stack.Screen key={config.kind} name={config.featureName}>
        {() => <GenericTransformScreen config={config} />}
      </Stack.Screen>
    ))}
  </Stack.Navigator>
);

export default FaceSkinScannerStack;
