import { StyleSheet, View } from 'react-native';
import { useI18n } from '@/app/texts/useI18n';
import { Text } from '../Text';
import { EARLIEST_BIRTHDAY, LATEST_BIRTHDAY, showBirthday, writeDay } from './date/days';
import { FormInlineDatePicker } from './date/FormInlineDatePicker';
import { FormGenderRadioButton } from './FormGenderRadioButton';
import { FormTextField } from './FormTextField';
import '../texts';

const Heading = ({ text }: { text: string }) => <Text text={text} size="lg" weight="medium" />;

/** Name, birthday and gender, for a form that holds `PersonValues`. */
export const PersonFields = ({ disabled }: { disabled: boolean }) => {
  const { i18n } = useI18n();
  const nameField = (name: string, label: string) => (
    <View style={styles.share}>
      <FormTextField
        name={name}
        label={label}
        placeholder={label}
        clearable
        compact
        spellCheck={false}
        selectTextOnFocus={false}
        disabled={disabled}
      />
    </View>
  );
  return (
    <View style={styles.fields}>
      <Heading text={i18n.t('inputs.name')} />
      <View style={styles.names}>
        {nameField('user.first_name', i18n.t('inputs.first_name'))}
        {nameField('user.last_name', i18n.t('inputs.last_name'))}
      </View>
      <Heading text={i18n.t('inputs.date_of_birth')} />
      <FormInlineDatePicker
        name="user.my_account_attributes.birthday_date"
        label={i18n.t('inputs.date_of_birth')}
        modal
        compact
        minimumDate={EARLIEST_BIRTHDAY}
        maximumDate={LATEST_BIRTHDAY}
        formatter={writeDay}
        formatterValue={showBirthday}
        disabled={disabled}
      />
      <Heading text={i18n.t('inputs.gender')} />
      <View role="radiogroup" aria-label={i18n.t('inputs.gender')} style={styles.genders}>
        {(['male', 'female', 'other'] as const).map((value) => (
          <FormGenderRadioButton
            key={value}
            name="user.my_account_attributes.gender"
            value={value}
            text={i18n.t(`inputs.${value}`)}
            compact
            disabled={disabled}
          />
        ))}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  fields: { gap: 12 },
  names: { flexDirection: 'row', gap: 14 },
  share: { flex: 1 },
  genders: { flexDirection: 'row', gap: 12 },
});
