import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ProductStackParams } from '@/base/routes/params';
import { eachPage } from '@/elements/eachPage';
import { ProductDetailsScreen } from './product/ProductDetailsScreen';

const Stack = createNativeStackNavigator<ProductStackParams>();

export const ProductStack = () => (
  <Stack.Navigator initialRouteName="details" {...eachPage}>
    <Stack.Screen name="details" component={ProductDetailsScreen} />
  </Stack.Navigator>
);

export default ProductStack;
