import { useFormContext, useWatch } from 'react-hook-form';
import { toMobile } from '@/api/users/phoneNumbers';
import { useI18n } from '@/base/texts/useI18n';
import { FormTextField } from '@/elements/inputs/FormTextField';
import { showServerError } from '@/elements/inputs/showServerError';
import { useOneAtATime } from '@/elements/useOneAtATime';
import type { PhoneOtpValues } from './createPhoneOtpSchema';
import { SignInOtpButton } from './SignInOtpButton';
import { useResendCountdown } from './useResendCountdown';

type Props = {
  /** The floating label. Without it `aria-label` names the field. */
  label?: string;
  'aria-label'?: string;
  /** The last code that was sent. Its `ref` is also in the text message, so that the user can match them. */
  sent?: { mobile: string; ref: string };
  /** The country of the number in the form, "th". */
  country: string;
  disabled: boolean;
  onSend: (mobile: string) => Promise<unknown>;
};

/** The field for the code that confirms a phone number, with the button that sends it. */
export const CodeField = ({ sent, country, disabled, onSend, ...field }: Props) => {
  const { i18n } = useI18n();
  const form = useFormContext<PhoneOtpValues>();
  const mobile = toMobile(useWatch({ control: form.control, name: 'phone' }), country);
  const { secondsLeft, begin } = useResendCountdown(mobile);
  const { run, isBusy } = useOneAtATime();
  const code = sent?.mobile === mobile ? sent?.ref : undefined;
  // Beside the countdown, a small phone has no room for the long placeholder.
  const placeholder = i18n.t(secondsLeft > 0 ? 'inputs.otp_code' : 'inputs.enter_otp_code');

  const send = async () => {
    form.trigger('phone');
    if (!mobile) return;
    form.clearErrors('root');
    try {
      await onSend(mobile);
      begin();
    } catch (error) {
      showServerError(form, error);
    }
  };

  return (
    <FormTextField<PhoneOtpValues>
      {...field}
      name="otp"
      placeholder={code ? i18n.t('inputs.ref_code', { code }) : placeholder}
      keyboardType="number-pad"
      autoComplete="one-time-code"
      clearable
      spellCheck={false}
      disabled={disabled}
      after={
        <SignInOtpButton secondsLeft={secondsLeft} isSending={isBusy} disabled={disabled} onPress={() => run(send)} />
      }
    />
  );
};
