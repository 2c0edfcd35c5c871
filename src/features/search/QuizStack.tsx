import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { QuizStackParams } from '@/base/routes/params';
import { QuizDetailsScreen } from './quiz/QuizDetailsScreen';
import { QuizResultScreen } from './quiz/result/QuizResultScreen';

const Stack = createNativeStackNavigator<QuizStackParams>();

export const QuizStack = () => (
  <Stack.Navigator initialRouteName="details" screenOptions={{ headerShown: false }}>
    <Stack.Screen name="details" component={QuizDetailsScreen} />
    <Stack.Screen name="result" component={QuizResultScreen} />
  </Stack.Navigator>
);

export default QuizStack;
