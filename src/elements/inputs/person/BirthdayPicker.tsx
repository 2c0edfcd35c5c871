import { useI18n } from '@/base/texts/useI18n';
import { EARLIEST_BIRTHDAY, LATEST_BIRTHDAY, showBirthday, writeDay } from '../date/days';
import { FormInlineDatePicker } from '../date/FormInlineDatePicker';

type Props = {
  disabled: boolean;
  /** A field that opens the wheels; otherwise the wheels stand in the page. */
  modal?: boolean;
  /** Without the room below. */
  compact?: boolean;
};

/** For a form that holds a person's account. */
export const BirthdayPicker = (props: Props) => {
  const { i18n, lang } = useI18n();
  return (
    <FormInlineDatePicker
      {...props}
      name="user.my_account_attributes.birthday_date"
      label={i18n.t('inputs.date_of_birth')}
      minimumDate={EARLIEST_BIRTHDAY}
      maximumDate={LATEST_BIRTHDAY}
      formatter={writeDay}
      formatterValue={(date) => showBirthday(date, lang)}
    />
  );
};
