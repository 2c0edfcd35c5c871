import { useRef, useState } from 'react';
import { FormProvider, useForm, useWatch } from 'react-hook-form';
import { PHONE_COUNTRY_OPTIONS } from '@/api/users/phoneNumbers';
import { useI18n } from '@/base/texts/useI18n';
import { DropdownSelect, type DropdownSelectRef } from '@/elements/inputs/DropdownSelect/DropdownSelect';
import { ThemedDropdownSelect } from '@/elements/inputs/DropdownSelect/ThemedDropdownSelect';
import { FormDropdown } from '@/elements/inputs/FormDropdown';
import { FormTextField } from '@/elements/inputs/FormTextField';
import { DialCode } from '@/elements/inputs/phone/DialCode';
import { Sample } from '../Sample';

const LANGUAGES = [
  { label: 'English', value: 'en' },
  { label: 'ภาษาไทย', value: 'th' },
  { label: 'Bahasa Indonesia', value: 'id' },
  { label: 'Latin', value: 'la', disabled: true },
];

const MENU = [
  { title: 'Fruits', data: Array.from({ length: 30 }, (_, index) => ({ label: `Fruit ${index + 1}`, value: index })) },
  {
    title: 'Tea',
    data: [
      { label: 'Mint', value: 100 },
      { label: 'Jasmine (hot)', value: 101 },
    ],
  },
];

export const SelectsSection = () => {
  const [language, setLanguage] = useState('en');
  const [meals, setMeals] = useState<number[]>([2, 25]);
  const { i18n } = useI18n();
  const form = useForm({ defaultValues: { phone: '', country_code: 'th' } });
  const country = useWatch({ control: form.control, name: 'country_code' });
  const countries = useRef<DropdownSelectRef>(null);
  return (
    <>
      <Sample name="As the app shows it">
        <ThemedDropdownSelect
          isRadio
          title="Language"
          options={LANGUAGES}
          selectedValue={language}
          onValueChange={setLanguage}
        />
        <ThemedDropdownSelect isRadio invalid options={[]} title="Nothing" />
      </Sample>
      <FormProvider {...form}>
        <Sample name="The country of a phone number, for those who tap its dial code ten times">
          <FormTextField
            name="phone"
            label={i18n.t('inputs.phone_number')}
            before={<DialCode country={country} onPressChoose={() => countries.current?.open()} />}
          />
          <FormDropdown
            ref={countries}
            name="country_code"
            title={i18n.t('texts.choose_country')}
            options={PHONE_COUNTRY_OPTIONS}
          />
        </Sample>
      </FormProvider>
      <Sample name="Several, in sections, with a search">
        <DropdownSelect<number>
          isMultiple
          isSearchable
          label="Meals"
          helperText="Four at most"
          title="Meals"
          maxSelectableItems={4}
          options={MENU}
          selectedValue={meals}
          onValueChange={setMeals}
        />
        <DropdownSelect options={LANGUAGES} error="Something is missing" />
      </Sample>
    </>
  );
};
