import { useRef, useState } from 'react';
import { Button } from '@/elements/Button';
import { DropdownSelect, type DropdownSelectRef } from '@/elements/inputs/DropdownSelect/DropdownSelect';
import { ThemedDropdownSelect } from '@/elements/inputs/DropdownSelect/ThemedDropdownSelect';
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
  const hidden = useRef<DropdownSelectRef>(null);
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
      <Sample name="Only the list">
        <ThemedDropdownSelect
          ref={hidden}
          isRadio
          title="Language"
          options={LANGUAGES}
          selectedValue={language}
          dropdownStyle={{ display: 'none' }}
          onValueChange={setLanguage}
        />
        <Button text="open" variant="secondary" onPress={() => hidden.current?.open()} />
      </Sample>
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
