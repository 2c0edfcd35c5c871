import { useEffect } from 'react';
import { FormProvider, useForm } from 'react-hook-form';
import { View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { FormTextField } from '@/elements/inputs/FormTextField';

type Values = { text: string };

type Props = { text: string; onChangeText: (text: string) => void };

/** A window that is still sliding in can't take the keyboard. */
const PAUSE = 100;

/** The place's name, ready to be typed. */
export const PlaceField = ({ text, onChangeText }: Props) => {
  const { i18n } = useI18n();
  const form = useForm<Values>({ defaultValues: { text } });
  const focus = () => form.setFocus('text');

  useEffect(() => {
    const timer = setTimeout(focus, PAUSE);
    return () => clearTimeout(timer);
  }, []);

  return (
    <FormProvider {...form}>
      <View style={{ flex: 1 }}>
        <FormTextField<Values>
          name="text"
          variant="secondary"
          clearable
          compact
          placeholder={i18n.t('inputs.search_location')}
          returnKeyType="none"
          spellCheck={false}
          onChangeText={onChangeText}
          onClear={focus}
        />
      </View>
    </FormProvider>
  );
};
