/*
 * Declares a native stack that opens on `input` and can move on to `result`, with the options in
 * `eachPage` spread over the navigator.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { SearchStackParams } from '@/base/routes/params';
import { eachPage } from '@/elements/eachPage';
import { SearchInputScreen } from './input/SearchInputScreen';
import { SearchResultScreen } from './results/SearchResultScreen';

const Stack = createNativeStackNavigator<SearchStackParams>();

/**
 * The initial route is named explicitly, so the order of the screens below doesn't decide where
 * the stack opens.
 */
export const SearchStack = () => (
  <Stack.Navigator initialRouteName="input" {...eachPage}>
    <Stack.Screen name="input" component={SearchInputScreen} />
    <Stack.Screen name="result" component={SearchResultScreen} />
  </Stack.Navigator>
);

export default SearchStack;
