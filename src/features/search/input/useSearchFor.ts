import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { Keyboard } from 'react-native';
import type { SearchStackParams } from '@/base/routes/params';

/** Where the results open: as they were left. */
type ResultsPlace = { tab?: string; view?: string };

/** Opens the results of a text. */
export const useSearchFor = ({ tab = 'product', view = 'list' }: ResultsPlace) => {
  const navigation = useNavigation<NavigationProp<SearchStackParams, 'input'>>();
  return (text: string) => {
    Keyboard.dismiss();
    navigation.navigate('result', { text, tab, view });
  };
};
