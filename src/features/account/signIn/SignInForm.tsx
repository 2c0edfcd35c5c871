import { useState } from 'react';
import { FormProvider, useForm } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { toMobile } from '@/api/users/phoneNumbers';
import { useI18n } from '@/app/texts/useI18n';
import { Button } from '@/elements/Button';
import { FormServerError } from '@/elements/inputs/FormServerError';
import { FormTextField } from '@/elements/inputs/FormTextField';
import { DialCode } from '@/elements/inputs/phone/DialCode';
import { rulesResolver } from '@/elements/inputs/rulesResolver';
import { showServerError } from '@/elements/inputs/showServerError';
import { useSubmit } from '@/elements/inputs/useSubmit';
import type { PhoneOtpValues } from '../phone/createPhoneOtpSchema';
import { SignInOtpButton } from '../phone/SignInOtpButton';
import '../texts';
import { createSignInSchema, isDemoPhone } from './createSignInSchema';
import { sendCode, signIn } from './signIn';

type Props = {
  /** Whose numbers are typed, "th". */
  country: string;
  /** Gets the member's cart when a guest's went into it. */
  onLogin: (cart: string | undefined) => void;
  onCreateUser: () => void;
  onSelectCountryCode: () => void;
};

const NOTHING_SENT = { mobile: '', isNew: false, ref: '' };

/** A phone number, and the code that was sent to it. */
export const SignInForm = ({ country, onLogin, onCreateUser, onSelectCountryCode }: Props) => {
  const { i18n } = useI18n();
  const [sent, setSent] = useState(NOTHING_SENT);
  const form = useForm<PhoneOtpValues>({
    defaultValues: { phone: '', otp: '', country_code: country },
    resolver: rulesResolver(createSignInSchema(i18n)),
  });
  const { isSubmitting } = form.formState;

  const send = () => {
    form.trigger('phone');
    const mobile = toMobile(form.getValues('phone'), country);
    if (!mobile) return false;
    form.clearErrors('root');
    setSent(NOTHING_SENT);
    sendCode(mobile, country).then(setSent, (error) => showServerError(form, error, 'authSendOtp', 'authRegistration'));
    return true;
  };

  const submit = useSubmit(form, async ({ phone, otp }) => {
    const isDemo = isDemoPhone(phone);
    const mobile = isDemo ? phone : toMobile(phone, country);
    if (!mobile) return;
    // The number may have been changed since.
    const isNew = sent.isNew && sent.mobile === mobile;
    try {
      const { cart } = await signIn({ mobile, code: otp, country_code: isDemo ? undefined : country, isNew });
      if (isNew) onCreateUser();
      else onLogin(cart);
    } catch (error) {
      showServerError(form, error, 'authCheckOtp');
    }
  });

  return (
    <FormProvider {...form}>
      <View style={styles.form}>
        <FormTextField
          name="phone"
          label={i18n.t('inputs.phone_number')}
          placeholder={i18n.t('inputs.enter_phone_number')}
          keyboardType="phone-pad"
          autoComplete="tel"
          clearable
          spellCheck={false}
          disabled={isSubmitting}
          onChangeText={() => form.clearErrors('phone')}
          before={<DialCode country={country} disabled={isSubmitting} onPressChoose={onSelectCountryCode} />}
        />
        <FormTextField
          name="otp"
          placeholder={sent.ref ? i18n.t('inputs.ref_code', { code: sent.ref }) : i18n.t('inputs.enter_otp_code')}
          aria-label={i18n.t('inputs.otp_code')}
          keyboardType="number-pad"
          autoComplete="one-time-code"
          clearable
          spellCheck={false}
          disabled={isSubmitting}
          after={<SignInOtpButton disabled={isSubmitting} onPress={send} />}
        />
        <FormServerError />
        <Button
          text={i18n.t('buttons.login')}
          size="lg"
          disabled={isSubmitting}
          loading={isSubmitting}
          onPress={submit}
        />
      </View>
    </FormProvider>
  );
};

const styles = StyleSheet.create({ form: { padding: 16 } });
