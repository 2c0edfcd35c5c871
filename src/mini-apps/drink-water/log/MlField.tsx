import { useI18n } from '@/base/texts/useI18n';
import { TextField, type TextFieldProps } from '@/elements/inputs/TextField';
import { FieldUnit } from '../FieldUnit';

/** A field for an amount of water. Nobody drinks more than 9999 ml at once. */
export const MlField = (props: TextFieldProps) => {
  const { t } = useI18n('drink_water_reminder');
  return (
    <TextField
      aria-label={`${props.placeholder}, ${t('log_modal.unit_ml')}`}
      keyboardType="numeric"
      maxLength={4}
      iconAfter={<FieldUnit text={t('log_modal.unit_ml')} />}
      {...props}
    />
  );
};
