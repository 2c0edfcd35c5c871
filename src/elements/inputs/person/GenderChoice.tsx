import { View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { FormGenderRadioButton } from '../FormGenderRadioButton';

/** The gender in a form with a person's account. */
export const GenderChoice = ({ disabled }: { disabled: boolean }) => {
  const { i18n } = useI18n();
  return (
    <View role="radiogroup" aria-label={i18n.t('inputs.gender')} style={{ flexDirection: 'row', gap: 12 }}>
      {(['male', 'female', 'other'] as const).map((value) => (
        <FormGenderRadioButton
          key={value}
          name="user.my_account_attributes.gender"
          value={value}
          text={i18n.t(`inputs.${value}`)}
          disabled={disabled}
        />
      ))}
    </View>
  );
};
