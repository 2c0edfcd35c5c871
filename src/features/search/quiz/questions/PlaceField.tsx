import { FormProvider, useForm } from 'react-hook-form';
import { View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { FormTextField } from '@/elements/inputs/FormTextField';

type Values = { text: string };

type Props = { text: string; onChangeText: (text: string) => void };

/** The search field for a place. It has the focus at once. */
export const PlaceField = ({ text, onChangeText }: Props) => {
  const { i18n } = useI18n();
  const form = useForm<Values>({ defaultValues: { text } });

  return (
    <FormProvider {...form}>
      <View style={{ flex: 1 }}>
        <FormTextField<Values>
          name="text"
          variant="secondary"
          autoFocus
          clearable
          compact
          placeholder={i18n.t('inputs.search_location')}
          returnKeyType="none"
          spellCheck={false}
          onChangeText={onChangeText}
          onClear={() => form.setFocus('text')}
        />
      </View>
    </FormProvider>
  );
};
