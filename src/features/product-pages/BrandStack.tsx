import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { BrandStackParams } from '@/base/routes/params';
import { eachPage } from '@/elements/eachPage';
import { BrandAboutScreen } from './brand/BrandAboutScreen';
import { BrandDetailsScreen } from './brand/BrandDetailsScreen';

const Stack = createNativeStackNavigator<BrandStackParams>();

export const BrandStack = () => (
  <Stack.Navigator initialRouteName="details" {...eachPage}>
    <Stack.Screen name="details" component={BrandDetailsScreen} />
    <Stack.Screen name="about" component={BrandAboutScreen} />
  </Stack.Navigator>
);

export default BrandStack;
