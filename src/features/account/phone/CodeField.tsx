import { useFormContext } from 'react-hook-form';
import { toMobile } from '@/api/users/phoneNumbers';
import { useI18n } from '@/base/texts/useI18n';
import { FormTextField } from '@/elements/inputs/FormTextField';
import { useKept } from '@/elements/visit/useKept';
import type { PhoneOtpValues } from './createPhoneOtpSchema';
import { SignInOtpButton } from './SignInOtpButton';

type Props = {
  /** Floats over the field; without it `aria-label` names the field. */
  label?: string;
  'aria-label'?: string;
  /** Stands in the message with the code, too. */
  reference?: string;
  /** Of the number in the form, "th". */
  country: string;
  disabled: boolean;
  onSend: (mobile: string) => void;
};

/** The code that shows whose number it is, and the button that sends it there. */
export const CodeField = ({ reference, country, disabled, onSend, ...field }: Props) => {
  const { i18n } = useI18n();
  const form = useFormContext<PhoneOtpValues>();
  const [isSent, setSent] = useKept('code is sent', false);
  // Once the button counts the seconds, a small phone has no room for the long one.
  const placeholder = i18n.t(isSent ? 'inputs.otp_code' : 'inputs.enter_otp_code');

  const send = () => {
    form.trigger('phone');
    const mobile = toMobile(form.getValues('phone'), country);
    if (!mobile) return false;
    form.clearErrors('root');
    setSent(true);
    onSend(mobile);
    return true;
  };

  return (
    <FormTextField<PhoneOtpValues>
      {...field}
      name="otp"
      placeholder={reference ? i18n.t('inputs.ref_code', { code: reference }) : placeholder}
      keyboardType="number-pad"
      autoComplete="one-time-code"
      clearable
      spellCheck={false}
      disabled={disabled}
      after={<SignInOtpButton disabled={disabled} onPress={send} />}
    />
  );
};
