import { useState } from 'react';
import { FormProvider, useForm } from 'react-hook-form';
import { View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { Button } from '@/elements/Button';
import { Icon } from '@/elements/Icon';
import { ButtonInput } from '@/elements/inputs/ButtonInput';
import { createObtainInformationSchema } from '@/elements/inputs/createObtainInformationSchema';
import { FloatingLabelTextField } from '@/elements/inputs/FloatingLabelTextField';
import { FormError } from '@/elements/inputs/FormError';
import { FormRadioButton } from '@/elements/inputs/FormRadioButton';
import { FormTextField } from '@/elements/inputs/FormTextField';
import { RadioButtons } from '@/elements/inputs/RadioButtons';
import { rulesResolver } from '@/elements/inputs/rulesResolver';
import { SearchForm } from '@/elements/inputs/SearchForm';
import { TextField } from '@/elements/inputs/TextField';
import { Text } from '@/elements/Text';
import { Sample } from '../Sample';
import { NOBODY } from './PersonSection';

export const FieldsSection = () => {
  const { i18n } = useI18n();
  const form = useForm({ defaultValues: NOBODY, resolver: rulesResolver(createObtainInformationSchema(i18n)) });
  const [said, setSaid] = useState('');
  const name = i18n.t('inputs.first_name');

  return (
    <>
      <FormProvider {...form}>
        <Sample name="A form: the fields answer when it is sent">
          <FormTextField name="user.first_name" label={name} placeholder={name} clearable />
          <FormTextField
            name="user.last_name"
            variant="secondary"
            label={i18n.t('inputs.last_name')}
            placeholder={i18n.t('inputs.last_name')}
            clearable
          />
          <RadioButtons>
            <FormRadioButton name="user.my_account_attributes.gender" value="male" text="Male" />
            <FormRadioButton name="user.my_account_attributes.gender" value="female" text="Female" subtext="9–12" />
          </RadioButtons>
          <FormTextField
            name="user.my_account_attributes.birthday_date"
            keyboardType="numeric"
            label={i18n.t('inputs.date_of_birth')}
            placeholder={i18n.t('inputs.date_of_birth')}
            before={<Text text="+66" size="lg" weight="medium" />}
            after={<Icon name="calendarOutlines" variant="secondary" />}
          />
          <Button
            text={i18n.t('buttons.ok')}
            onPress={form.handleSubmit((values) => setSaid(JSON.stringify(values)))}
          />
          {said ? <Text text={said} size="xs" /> : null}
        </Sample>
      </FormProvider>
      <Sample name="SearchForm">
        <SearchForm placeholder={i18n.t('buttons.search')} onSearch={(text) => setSaid(`search "${text}"`)} />
      </Sample>
      <Sample name="disabled, readable, invalid" style={{ gap: 8 }}>
        <FloatingLabelTextField label={name} value="Malee" disabled />
        <FloatingLabelTextField label={name} value="Malee" readable />
        <FloatingLabelTextField label={name} placeholder={name} invalid />
        <TextField value="Malee" disabled iconBefore={<Icon name="search" variant="secondary" />} />
        <TextField placeholder={name} invalid />
      </Sample>
      <Sample name="ButtonInput">
        <View style={{ gap: 8 }}>
          <ButtonInput placeholder={name} label={name} />
          <ButtonInput value="Malee" label={name} />
          <ButtonInput value="Malee" label={name} readable />
          <ButtonInput placeholder={name} invalid />
        </View>
      </Sample>
      <Sample name="FormError">
        <FormError errors={[i18n.t('texts.no_content'), i18n.t('texts.oh_oh')]} />
      </Sample>
    </>
  );
};
