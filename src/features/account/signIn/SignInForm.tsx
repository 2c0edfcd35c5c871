import { useState } from 'react';
import { FormProvider, useForm } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { getErrorDescription } from '@/api/client/getErrorDescription';
import { isEndpointError } from '@/api/client/isEndpointError';
import { toMobile } from '@/api/users/phoneNumbers';
import { DEMO_PHONE } from '@/app/config';
import type { Lookup } from '@/app/texts/lookup';
import { useI18n } from '@/app/texts/useI18n';
import { Button } from '@/elements/Button';
import { FormError } from '@/elements/inputs/FormError';
import { FormTextField } from '@/elements/inputs/FormTextField';
import { filled, type Rules, rulesResolver } from '@/elements/inputs/rulesResolver';
import '@/elements/texts';
import '../texts';
import { DialCode } from './DialCode';
import { SignInOtpButton } from './SignInOtpButton';
import { sendCode, signIn } from './signIn';

type Values = { phone: string; otp: string };

const CODE_LENGTH = 4;

const isDemo = (phone: string) => phone !== '' && phone === DEMO_PHONE;

const createSignInSchema = (i18n: Lookup, country: string): Rules<Values> => {
  const phone = i18n.t('inputs.phone');
  const hasPhone = filled(i18n.t('validations.required', { name: phone }));
  const hasCode = filled(i18n.t('validations.required', { name: i18n.t('inputs.otp_code') }));
  return {
    phone: (value, values) => {
      const isNumber = isDemo(values.phone) || toMobile(values.phone, country);
      return hasPhone(value) ?? (isNumber ? undefined : i18n.t('validations.invalid', { name: phone }));
    },
    otp: (value, values) =>
      hasCode(value) ??
      (values.otp.length > CODE_LENGTH ? i18n.t('validations.max', { number: CODE_LENGTH }) : undefined),
  };
};

type Props = {
  country: string;
  /** Gets the member's cart when a guest's went into it. */
  onLogin: (cart: string | undefined) => void;
  onCreateUser: () => void;
  onSelectCountryCode: () => void;
};

/** A phone number, and the code that was sent to it. */
export const SignInForm = ({ country, onLogin, onCreateUser, onSelectCountryCode }: Props) => {
  const { i18n } = useI18n();
  const [sent, setSent] = useState({ isNew: false, ref: '' });
  const form = useForm<Values>({
    defaultValues: { phone: '', otp: '' },
    resolver: rulesResolver(createSignInSchema(i18n, country)),
  });
  const { isSubmitting, errors } = form.formState;

  const showError = (error: unknown) => {
    const aliases = ['authSendOtp', 'authRegistration', 'authCheckOtp'] as const;
    if (aliases.some((alias) => isEndpointError(error, alias))) {
      form.setError('root.server', { message: getErrorDescription(error) });
    }
  };

  const send = () => {
    form.trigger('phone');
    const mobile = toMobile(form.getValues('phone'), country);
    if (!mobile) return false;
    form.clearErrors('root');
    setSent({ isNew: false, ref: '' });
    sendCode(mobile, country).then(setSent, showError);
    return true;
  };

  const submit = async ({ phone, otp }: Values) => {
    const mobile = isDemo(phone) ? phone : toMobile(phone, country);
    if (!mobile) return;
    try {
      const entry = { mobile, code: otp, country_code: isDemo(phone) ? undefined : country, isNew: sent.isNew };
      const signedIn = await signIn(entry);
      if (signedIn && sent.isNew) onCreateUser();
      else if (signedIn) onLogin(signedIn.cart);
    } catch (error) {
      showError(error);
    }
  };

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
          before={<DialCode country={country} disabled={isSubmitting} onPressChoose={onSelectCountryCode} />}
        />
        <FormTextField
          name="otp"
          placeholder={sent.ref ? i18n.t('inputs.ref_code', { code: sent.ref }) : i18n.t('inputs.enter_otp_code')}
          aria-label={i18n.t('inputs.otp_code')}
          keyboardType="number-pad"
          autoComplete="one-time-code"
          clearable
          disabled={isSubmitting}
          after={<SignInOtpButton disabled={isSubmitting} onPress={send} />}
        />
        {errors.root?.server?.message && <FormError errors={[errors.root.server.message]} compact />}
        <Button
          text={i18n.t('buttons.login')}
          size="lg"
          disabled={isSubmitting}
          loading={isSubmitting}
          onPress={form.handleSubmit(submit)}
        />
      </View>
    </FormProvider>
  );
};

const styles = StyleSheet.create({ form: { padding: 16 } });
