import { subYears } from 'date-fns/subYears';
import { useI18n } from '@/base/texts/useI18n';
import { showBirthday, writeDay } from '@/base/time/days';
import { useToday } from '@/base/time/useToday';
import { FormInlineDatePicker } from '../date/FormInlineDatePicker';

type Props = {
  disabled: boolean;
  /** A field that opens the wheels; otherwise the wheels stand in the page. */
  modal?: boolean;
  /** Without the room below. */
  compact?: boolean;
};

/** For a form that holds a person's account. Members are from 12 to 100 years old. */
export const BirthdayPicker = (props: Props) => {
  const { i18n, lang } = useI18n();
  const today = useToday();
  return (
    <FormInlineDatePicker
      {...props}
      name="user.my_account_attributes.birthday_date"
      label={i18n.t('inputs.date_of_birth')}
      minimumDate={subYears(today, 100)}
      maximumDate={subYears(today, 12)}
      formatter={writeDay}
      formatterValue={(date) => showBirthday(date, lang)}
    />
  );
};
