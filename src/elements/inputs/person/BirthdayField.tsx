import { useI18n } from '@/app/texts/useI18n';
import { EARLIEST_BIRTHDAY, LATEST_BIRTHDAY, showBirthday, writeDay } from '../date/days';
import { FormInlineDatePicker } from '../date/FormInlineDatePicker';
import '../../texts';
import { Question } from './Question';

type Props = {
  disabled: boolean;
  /** A field that opens the wheels; otherwise the wheels stand in the page. */
  modal?: boolean;
};

/** For a form that holds `PersonValues`. */
export const BirthdayField = ({ disabled, modal }: Props) => {
  const { i18n } = useI18n();
  return (
    <Question text={i18n.t('inputs.date_of_birth')}>
      <FormInlineDatePicker
        name="user.my_account_attributes.birthday_date"
        label={i18n.t('inputs.date_of_birth')}
        modal={modal}
        compact
        minimumDate={EARLIEST_BIRTHDAY}
        maximumDate={LATEST_BIRTHDAY}
        formatter={writeDay}
        formatterValue={showBirthday}
        disabled={disabled}
      />
    </Question>
  );
};
