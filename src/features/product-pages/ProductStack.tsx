import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ProductStackParams } from '@/base/routes/params';
import { ProductDetailsScreen } from './product/ProductDetailsScreen';

const Stack = createNativeStackNavigator<ProductStackParams>();

export const ProductStack = () => (
  <Stack.Navigator initialRouteName="details" screenOptions={{ headerShown: false }}>
    <Stack.Screen name="details" component={ProductDetailsScreen} />
  </Stack.Navigator>
);

export default ProductStack;
