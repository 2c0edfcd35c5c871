import { FormProvider, useForm } from 'react-hook-form';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { Button } from '../Button';
import '../texts';
import { FormTextField } from './FormTextField';
import { searchFormStyles } from './searchFormStyles';

type SearchValues = { text: string };

type Props = {
  onSearch: (text: string) => void;
  placeholder?: string;
  /** Read once, when the row is first shown. */
  defaultValues?: SearchValues;
  style?: StyleProp<ViewStyle>;
};

const EMPTY: SearchValues = { text: '' };

export const SearchForm = ({ onSearch, placeholder, defaultValues = EMPTY, style }: Props) => {
  const { i18n } = useI18n();
  const form = useForm<SearchValues>({ defaultValues });
  const search = form.handleSubmit(({ text }) => onSearch(text));

  return (
    <FormProvider {...form}>
      <View style={[searchFormStyles.row, style]}>
        <View style={searchFormStyles.field}>
          <FormTextField<SearchValues>
            name="text"
            variant="secondary"
            clearable
            compact
            placeholder={placeholder}
            returnKeyType="search"
            returnKeyLabel="search"
            spellCheck={false}
            selectTextOnFocus={false}
            onSubmitEditing={() => search()}
            onClear={() => onSearch('')}
          />
        </View>
        <Button
          text={i18n.t('buttons.search')}
          textSize="lg"
          textWeight="medium"
          fullWidth={false}
          style={searchFormStyles.button}
          onPress={() => search()}
        />
      </View>
    </FormProvider>
  );
};
