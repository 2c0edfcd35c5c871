import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { Keyboard } from 'react-native';
import type { SearchStackParams } from '@/base/routes/params';

/** The tab and the view in which the results open: the ones that the user chose last. */
type ResultsPlace = { tab?: string; view?: string };

/** Returns a function that opens the results for a text. */
export const useSearchFor = ({ tab = 'product', view = 'list' }: ResultsPlace) => {
  const navigation = useNavigation<NavigationProp<SearchStackParams, 'input'>>();
  return (text: string) => {
    Keyboard.dismiss();
    navigation.navigate('result', { text, tab, view });
  };
};
