import { useI18n } from '@/base/texts/useI18n';
import { TextField, type TextFieldProps } from '@/elements/inputs/TextField';
import { Text } from '@/elements/Text';

/** An amount of water: four digits are more than anybody drinks at once. */
export const MlField = (props: TextFieldProps) => {
  const { i18n } = useI18n();
  return (
    <TextField
      keyboardType="numeric"
      maxLength={4}
      iconAfter={<Text text={i18n.t('drink_water_reminder.log_modal.unit_ml')} variant="secondary" />}
      {...props}
    />
  );
};
