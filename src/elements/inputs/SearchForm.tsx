import { FormProvider } from 'react-hook-form';
import { Keyboard, type StyleProp, type ViewStyle } from 'react-native';
import { SearchRow, type SearchValues } from './SearchRow';
import { useVisitForm } from './useVisitForm';

type Props = {
  onSearch: (text: string) => void;
  placeholder?: string;
  /** Read once, when the row is first shown. */
  defaultValues?: SearchValues;
  style?: StyleProp<ViewStyle>;
};

const EMPTY: SearchValues = { text: '' };

export const SearchForm = ({ onSearch, placeholder, defaultValues = EMPTY, style }: Props) => {
  const form = useVisitForm<SearchValues>({ defaultValues }, 'search');
  const search = form.handleSubmit(({ text }) => {
    Keyboard.dismiss();
    onSearch(text);
  });

  return (
    <FormProvider {...form}>
      <SearchRow placeholder={placeholder} style={style} onSubmit={() => search()} onClear={() => onSearch('')} />
    </FormProvider>
  );
};
