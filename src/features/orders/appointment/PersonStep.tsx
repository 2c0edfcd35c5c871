import { subYears } from 'date-fns/subYears';
import { type ReactNode, useRef } from 'react';
import { type FieldPath, useFormContext, useWatch } from 'react-hook-form';
import { View } from 'react-native';
import { PHONE_COUNTRY_OPTIONS } from '@/api/users/phoneNumbers';
import { useI18n } from '@/base/texts/useI18n';
import { parseIsoDay } from '@/base/time/days';
import { useToday } from '@/base/time/useToday';
import { BookingStep } from '@/catalogue/booking/BookingStep';
import type { DropdownSelectRef } from '@/elements/inputs/DropdownSelect/DropdownSelect';
import { FormBirthdayPicker } from '@/elements/inputs/date/FormBirthdayPicker';
import { FormDropdown } from '@/elements/inputs/FormDropdown';
import { FormFieldError } from '@/elements/inputs/FormFieldError';
import { FormRadioButton } from '@/elements/inputs/FormRadioButton';
import { FormTextField } from '@/elements/inputs/FormTextField';
import { DialCode } from '@/elements/inputs/phone/DialCode';
import { RadioButtons } from '@/elements/inputs/RadioButtons';
import type { AppointmentRecord, CustomerValues } from './appointmentValues';
import { fitHonorific, honorificsFor } from './honorifics';

const HONORIFIC_TEXTS = {
  'Mr.': 'inputs.mr',
  'Mrs.': 'inputs.mrs',
  'Ms.': 'inputs.ms',
  Master: 'inputs.master',
  Miss: 'inputs.miss',
} as const;

const OLDEST = 100;

type Props = {
  record: Pick<AppointmentRecord, 'min_birthdate_allowed' | 'max_birthdate_allowed'>;
  title: string;
  isWaiting?: boolean;
  /** Read-only: shows the values that were sent. */
  readable?: boolean;
  /** Above the fields. */
  children?: ReactNode;
};

/** The personal data of the customer. The form around it must hold `CustomerValues`. */
export const PersonStep = ({ record, title, isWaiting, readable = false, children }: Props) => {
  const { i18n } = useI18n();
  const today = useToday();
  const countries = useRef<DropdownSelectRef>(null);
  const { control, formState, getValues, setValue } = useFormContext<CustomerValues>();
  const { isSubmitting, errors } = formState;
  const [birthdate, country] = useWatch({
    control,
    name: ['customer_information_attributes.birthdate', 'country_code'],
  });
  const state = { readable, disabled: isSubmitting };
  const line = (name: FieldPath<CustomerValues>, label: string) => ({
    ...state,
    name,
    label,
    placeholder: label,
    compact: true,
    clearable: !readable,
    spellCheck: false,
  });

  const fitToAge = (day: string) => {
    const name = 'customer_information_attributes.honorific';
    setValue(name, fitHonorific(getValues(name), day, today));
  };

  return (
    <BookingStep number={3} title={title} isWaiting={isWaiting}>
      {children}
      <FormTextField
        {...line('customer_information_attributes.first_name', i18n.t('inputs.first_name_according_to_id_card'))}
      />
      <FormTextField
        {...line('customer_information_attributes.last_name', i18n.t('inputs.last_name_according_to_id_card'))}
      />
      <FormBirthdayPicker
        {...state}
        name="customer_information_attributes.birthdate"
        compact
        minimumDate={parseIsoDay(record.min_birthdate_allowed) ?? subYears(today, OLDEST)}
        maximumDate={parseIsoDay(record.max_birthdate_allowed) ?? today}
        onChangeDate={fitToAge}
      />
      <RadioButtons>
        {honorificsFor(birthdate, today).map((honorific) => (
          <FormRadioButton
            key={honorific}
            {...state}
            name="customer_information_attributes.honorific"
            value={honorific}
            text={i18n.t(HONORIFIC_TEXTS[honorific])}
          />
        ))}
      </RadioButtons>
      <FormFieldError error={errors.customer_information_attributes?.honorific} />
      <View>
        <FormTextField
          {...line('phone', i18n.t('inputs.phone_number'))}
          placeholder={i18n.t('inputs.mobile_phone_number')}
          keyboardType="phone-pad"
          autoComplete="tel"
          before={
            <DialCode
              country={country}
              disabled={isSubmitting || readable}
              onPressChoose={() => countries.current?.open()}
            />
          }
        />
        <FormDropdown
          ref={countries}
          name="country_code"
          title={i18n.t('texts.choose_country')}
          options={PHONE_COUNTRY_OPTIONS}
          disabled={isSubmitting || readable}
        />
      </View>
      <FormTextField
        {...line('customer_information_attributes.email', i18n.t('inputs.email'))}
        keyboardType="email-address"
        autoCapitalize="none"
        autoComplete="email"
      />
    </BookingStep>
  );
};
