import { subYears } from 'date-fns/subYears';
import { useState } from 'react';
import { useController } from 'react-hook-form';
import { useI18n } from '@/base/texts/useI18n';
import { formatBirthday, parseIsoDay, toIsoDay } from '@/base/time/days';
import { useToday } from '@/base/time/useToday';
import { ButtonInput } from '../ButtonInput';
import { FormField } from '../FormField';
import { FormFieldError } from '../FormFieldError';
import { DatePickerModal } from './DatePickerModal';
import { DateWheels } from './DateWheels';

/** Without a birthday, the wheels start at this age, which is close to most users'. */
const START_AGE = 30;

type Props = {
  name: string;
  /** Shows the wheels in the page, instead of a field that opens them. */
  isOpen?: boolean;
  minimumDate: Date;
  maximumDate: Date;
  compact?: boolean;
  readable?: boolean;
  disabled?: boolean;
  onChangeDate?: (day: string) => void;
};

/** A birthday in the enclosing form, which keeps it as "yyyy-MM-dd" for the services. */
export const FormBirthdayPicker = ({
  name,
  isOpen = false,
  minimumDate,
  maximumDate,
  compact,
  readable,
  disabled,
  onChangeDate,
}: Props) => {
  const { i18n } = useI18n();
  const today = useToday();
  const { field, fieldState } = useController({ name });
  const [isChoosing, setChoosing] = useState(false);
  const date = parseIsoDay(field.value);
  const wheels = { date: date ?? subYears(today, START_AGE), minimumDate, maximumDate };
  const label = i18n.t('inputs.date_of_birth');

  const pick = (picked: Date) => {
    const day = toIsoDay(picked);
    field.onChange(day);
    onChangeDate?.(day);
    field.onBlur();
  };

  return (
    <FormField compact={compact}>
      {isOpen ? (
        <DateWheels {...wheels} isUnset={!date} onChange={pick} />
      ) : (
        <>
          <ButtonInput
            value={date && formatBirthday(date)}
            label={label}
            placeholder={label}
            invalid={fieldState.invalid}
            disabled={disabled}
            readable={readable}
            onPress={disabled || readable ? undefined : () => setChoosing(true)}
          />
          <DatePickerModal
            {...wheels}
            visible={isChoosing}
            title={label}
            onConfirm={pick}
            onClose={() => setChoosing(false)}
          />
        </>
      )}
      <FormFieldError error={fieldState.error} />
    </FormField>
  );
};
