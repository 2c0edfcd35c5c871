import { FormTextField } from '@/elements/inputs/FormTextField';
import type { PhoneOtpValues } from './createPhoneOtpSchema';
import { SignInOtpButton } from './SignInOtpButton';

type Props = {
  /** Floats over the field; without it `aria-label` names the field. */
  label?: string;
  'aria-label'?: string;
  placeholder: string;
  disabled: boolean;
  /** False: there was nothing to send to. */
  onSend: () => boolean;
};

/** The code that shows whose number it is, and the button that sends it. */
export const CodeField = ({ onSend, disabled, ...field }: Props) => (
  <FormTextField<PhoneOtpValues>
    {...field}
    name="otp"
    keyboardType="number-pad"
    autoComplete="one-time-code"
    clearable
    spellCheck={false}
    disabled={disabled}
    after={<SignInOtpButton disabled={disabled} onPress={onSend} />}
  />
);
