import { useFormContext } from 'react-hook-form';
import { toMobile } from '@/api/users/phoneNumbers';
import { FormTextField } from '@/elements/inputs/FormTextField';
import type { PhoneOtpValues } from './createPhoneOtpSchema';
import { SignInOtpButton } from './SignInOtpButton';

type Props = {
  /** Floats over the field; without it `aria-label` names the field. */
  label?: string;
  'aria-label'?: string;
  placeholder: string;
  /** Of the number in the form, "th". */
  country: string;
  disabled: boolean;
  onSend: (mobile: string) => void;
};

/** The code that shows whose number it is, and the button that sends it there. */
export const CodeField = ({ country, disabled, onSend, ...field }: Props) => {
  const form = useFormContext<PhoneOtpValues>();

  const send = () => {
    form.trigger('phone');
    const mobile = toMobile(form.getValues('phone'), country);
    if (!mobile) return false;
    form.clearErrors('root');
    onSend(mobile);
    return true;
  };

  return (
    <FormTextField<PhoneOtpValues>
      {...field}
      name="otp"
      keyboardType="number-pad"
      autoComplete="one-time-code"
      clearable
      spellCheck={false}
      disabled={disabled}
      after={<SignInOtpButton disabled={disabled} onPress={send} />}
    />
  );
};
