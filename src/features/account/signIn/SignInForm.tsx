import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { FormProvider, useForm } from 'react-hook-form';
import { View } from 'react-native';
import { useAuthSession } from '@/api/session/authSession';
import { toMobile } from '@/api/users/phoneNumbers';
import { useI18n } from '@/base/texts/useI18n';
import { FormServerError } from '@/elements/inputs/FormServerError';
import { rulesResolver } from '@/elements/inputs/rulesResolver';
import { SubmitButton } from '@/elements/inputs/SubmitButton';
import { showServerError } from '@/elements/inputs/showServerError';
import { useSubmit } from '@/elements/inputs/useSubmit';
import { reportError } from '@/platform/errorReports/reportError';
import { withTimeout } from '@/platform/waiting/withTimeout';
import { CodeField } from '../phone/CodeField';
import type { PhoneOtpValues } from '../phone/createPhoneOtpSchema';
import { PhoneField } from '../phone/PhoneField';
import { createSignInSchema, isDemoPhone } from './createSignInSchema';
import { sendCode, signIn } from './signIn';

type Props = {
  /** The country of the number, "th". */
  country: string;
  /** Gets the id of the member's cart if the guest's cart was merged into it. */
  onLogin: (cart: string | undefined) => void;
  onCreateUser: () => void;
  onSelectCountryCode: () => void;
};

const NOTHING_SENT = { mobile: '', isNew: false, ref: '' };

/**
 * How long the sign-in waits for `sendCode`, which tells whether the number is new and creates its account. The text
 * message may arrive before it has finished.
 */
const SENDING_TIMEOUT_MS = 6000;

/** Signs in with a phone number and the code that was sent to it. */
export const SignInForm = ({ country, onLogin, onCreateUser, onSelectCountryCode }: Props) => {
  const { i18n } = useI18n();
  const [sent, setSent] = useState(NOTHING_SENT);
  const sending = useRef(Promise.resolve(NOTHING_SENT));
  const form = useForm<PhoneOtpValues>({
    defaultValues: { phone: '', otp: '', country_code: country },
    resolver: rulesResolver(createSignInSchema(i18n)),
  });
  const { isSubmitting } = form.formState;
  const { data: session } = useAuthSession();
  const [initialUserId] = useState(session?.id);
  const isSigningIn = useRef(false);

  const leave = useEffectEvent(() => {
    if (!isSigningIn.current) onLogin(undefined);
  });
  // The user has signed in on another page, which a link or a notification had opened.
  const hasSignedInElsewhere = initialUserId !== undefined && Boolean(session?.id) && session?.id !== initialUserId;
  useEffect(() => {
    if (hasSignedInElsewhere) leave();
  }, [hasSignedInElsewhere]);

  const send = (mobile: string) => {
    setSent(NOTHING_SENT);
    sending.current = sendCode(mobile, country);
    return sending.current.then(setSent);
  };

  const submit = useSubmit(form, async ({ phone, otp }) => {
    const isDemo = isDemoPhone(phone);
    const mobile = isDemo ? phone : toMobile(phone, country);
    const country_code = isDemo ? undefined : country;
    if (!mobile) return;
    isSigningIn.current = true;
    const last = await withTimeout(SENDING_TIMEOUT_MS, sending.current).catch(reportError);
    // The user may have changed the number since the code was sent.
    const isNew = last?.mobile === mobile && last.isNew;
    try {
      const { cart } = await signIn({ mobile, code: otp, country_code, isNew });
      if (isNew) onCreateUser();
      else onLogin(cart);
    } catch (error) {
      isSigningIn.current = false;
      showServerError(form, error);
    }
  });

  return (
    <FormProvider {...form}>
      <View style={{ padding: 16 }}>
        <PhoneField
          country={country}
          disabled={isSubmitting}
          onPressCountry={onSelectCountryCode}
          onChangeText={() => form.clearErrors('phone')}
        />
        <CodeField
          aria-label={i18n.t('inputs.otp_code')}
          sent={sent}
          country={country}
          disabled={isSubmitting}
          onSend={send}
        />
        <FormServerError />
        <SubmitButton text={i18n.t('buttons.login')} onPress={submit} />
      </View>
    </FormProvider>
  );
};
