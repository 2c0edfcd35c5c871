import { subYears } from 'date-fns/subYears';
import type { ComponentProps } from 'react';
import { useToday } from '@/base/time/useToday';
import { FormBirthdayPicker } from '../date/FormBirthdayPicker';

type Props = Pick<ComponentProps<typeof FormBirthdayPicker>, 'disabled' | 'isOpen' | 'compact'>;

/** The birthday in a form with a person's account. Members are 12 to 100 years old. */
export const BirthdayPicker = (props: Props) => {
  const today = useToday();
  return (
    <FormBirthdayPicker
      {...props}
      name="user.my_account_attributes.birthday_date"
      minimumDate={subYears(today, 100)}
      maximumDate={subYears(today, 12)}
    />
  );
};
