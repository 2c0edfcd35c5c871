import { useI18n } from '@/base/texts/useI18n';
import { FormTextField } from '@/elements/inputs/FormTextField';
import { DialCode } from '@/elements/inputs/phone/DialCode';
import type { PhoneOtpValues } from './createPhoneOtpSchema';

type Props = {
  /** The country of the number, "th". */
  country: string;
  disabled: boolean;
  onPressCountry: () => void;
  onChangeText?: () => void;
};

export const PhoneField = ({ country, disabled, onPressCountry, onChangeText }: Props) => {
  const { i18n } = useI18n();
  return (
    <FormTextField<PhoneOtpValues>
      name="phone"
      label={i18n.t('inputs.phone_number')}
      placeholder={i18n.t('inputs.enter_phone_number')}
      keyboardType="phone-pad"
      autoComplete="tel"
      clearable
      spellCheck={false}
      disabled={disabled}
      onChangeText={onChangeText}
      before={<DialCode country={country} disabled={disabled} onPressChoose={onPressCountry} />}
    />
  );
};
