/*
 * Declares a native stack that opens on `details` and can move on to `result`, with the options in
 * `eachPage` spread over the navigator.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { QuizStackParams } from '@/base/routes/params';
import { eachPage } from '@/elements/eachPage';
import { QuizDetailsScreen } from './quiz/QuizDetailsScreen';
import { QuizResultScreen } from './quiz/result/QuizResultScreen';

const Stack = createNativeStackNavigator<QuizStackParams>();

/**
 * `initialRouteName` has to match the name of a screen declared inside the navigator.
 */
export const QuizStack = () => (
  <Stack.Navigator initialRouteName="details" {...eachPage}>
    <Stack.Screen name="details" component={QuizDetailsScreen} />
    <Stack.Screen name="result" component={QuizResultScreen} />
  </Stack.Navigator>
);

export default QuizStack;
