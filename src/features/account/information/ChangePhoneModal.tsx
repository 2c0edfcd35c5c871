import { useRef } from 'react';
import { FormProvider, useWatch } from 'react-hook-form';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ApiRequestError } from '@/api/client/ApiRequestError';
import { apiClient } from '@/api/client/apiClient';
import { DoneWithoutResult } from '@/api/client/writeOnce';
import { getAuthSession } from '@/api/session/authSession';
import { getSessionToken, setSessionSecret } from '@/api/session/sessionSecret';
import { formatPhoneNational } from '@/api/users/formatPhoneNational';
import { PHONE_COUNTRY_OPTIONS, phoneCountryOf, toMobile } from '@/api/users/phoneNumbers';
import type { UserResponse } from '@/api/users/schemas';
import { COUNTRY } from '@/base/country';
import { useI18n } from '@/base/texts/useI18n';
import type { DropdownSelectRef } from '@/elements/inputs/DropdownSelect/DropdownSelect';
import { FormDropdown } from '@/elements/inputs/FormDropdown';
import { FormServerError } from '@/elements/inputs/FormServerError';
import { rulesResolver } from '@/elements/inputs/rulesResolver';
import { SubmitButton } from '@/elements/inputs/SubmitButton';
import { showServerError } from '@/elements/inputs/showServerError';
import { useSubmit } from '@/elements/inputs/useSubmit';
import { useVisitForm } from '@/elements/inputs/useVisitForm';
import { ScrollView } from '@/elements/ScrollView';
import { Text } from '@/elements/Text';
import { useVisit } from '@/elements/visit/VisitProvider';
import { Modal } from '@/elements/windows/Modal';
import { showAlert } from '@/platform/alerts/showAlert';
import { CodeField } from '../phone/CodeField';
import { createPhoneOtpSchema, type PhoneOtpValues } from '../phone/createPhoneOtpSchema';
import { PhoneField } from '../phone/PhoneField';

/**
 * Checks after a lost answer whether the number was changed. The new token is lost with the answer: if the old one no
 * longer works, the user has to sign in with the new number.
 */
const findNewNumber = async (id: number, mobile: string, country: string) => {
  try {
    const { data } = await apiClient.get('/api/v3/users/:id', { params: { id } });
    const new_token = await getSessionToken();
    const isChanged = toMobile(data.attributes.mobile, country) === mobile;
    return new_token && isChanged ? { status: 'ok', new_token } : undefined;
  } catch (error) {
    const hasToSignIn = error instanceof ApiRequestError && error.hasEndedSession;
    throw hasToSignIn ? new DoneWithoutResult('The number was changed', { cause: error }) : error;
  }
};

type Props = { profile: UserResponse['data']; onChanged: () => Promise<unknown>; onClose: () => void };

const ChangePhoneNumberForm = ({ profile, onChanged }: Omit<Props, 'onClose'>) => {
  const { i18n } = useI18n();
  const countries = useRef<DropdownSelectRef>(null);
  const id = Number(profile.id);
  const form = useVisitForm<PhoneOtpValues>({
    defaultValues: { phone: '', otp: '', country_code: phoneCountryOf(profile.attributes.country_code || COUNTRY) },
    resolver: rulesResolver(createPhoneOtpSchema(i18n)),
  });
  const { isSubmitting } = form.formState;
  const visit = useVisit();
  const country = useWatch({ control: form.control, name: 'country_code' });

  const send = (mobile: string) =>
    apiClient.get('/api/v3/users/:id/send_otp', { params: { id }, queries: { mobile, country_code: country } });

  const change = async ({ phone, otp, country_code }: PhoneOtpValues) => {
    const mobile = toMobile(phone, country_code);
    if (!mobile) return;
    const { new_token } = await apiClient.put(
      '/api/v3/users/:id',
      { user: { mobile, country_code } },
      {
        params: { id },
        queries: { code: otp },
        about: mobile,
        // An answer without a token may also mean that the account already had this number.
        isComplete: (answer) => answer.new_token,
        findResult: () => findNewNumber(id, mobile, country_code),
      },
    );
    // A user who has signed out meanwhile must stay signed out.
    if (!new_token || getAuthSession().id !== profile.id) return;
    await setSessionSecret(profile.id, { sessionSecret: new_token, mobile });
    await onChanged();
    visit.close();
  };

  const showError = (error: unknown) => {
    if (!(error instanceof DoneWithoutResult)) return showServerError(form, error);
    // Shown by the page, as the user needs to know even if they have closed the window.
    visit.page.runWhenInFront(() =>
      showAlert(i18n.t('texts.change_phone_number'), i18n.t('texts.sign_in_with_new_number')),
    );
  };

  const submit = useSubmit(form, (values) => change(values).catch(showError));

  return (
    <FormProvider {...form}>
      <PhoneField country={country} disabled={isSubmitting} onPressCountry={() => countries.current?.open()} />
      <CodeField label={i18n.t('inputs.otp_code')} country={country} disabled={isSubmitting} onSend={send} />
      <FormDropdown
        ref={countries}
        name="country_code"
        title={i18n.t('texts.choose_country')}
        options={PHONE_COUNTRY_OPTIONS}
        disabled={isSubmitting}
      />
      <FormServerError />
      <SubmitButton text={i18n.t('buttons.submit')} onPress={submit} />
    </FormProvider>
  );
};

/** Changes the account's phone number, confirmed by a code that is sent to the new one. */
export const ChangePhoneModal = ({ visible, onClose, ...form }: Props & { visible: boolean }) => {
  const { i18n } = useI18n();
  const { bottom } = useSafeAreaInsets();
  const { mobile, country_code } = form.profile.attributes;
  return (
    <Modal fillsBottom visible={visible} title={i18n.t('texts.change_phone_number')} onRequestClose={onClose}>
      <ScrollView
        keyboardDismissMode="on-drag"
        contentContainerStyle={[styles.content, { paddingBottom: bottom + 16 }]}
      >
        <Text text={i18n.t('texts.current_phone_number')} variant="secondary" textAlign="center" />
        <Text
          text={formatPhoneNational(mobile, country_code || COUNTRY)}
          size="xxl"
          weight="bold"
          textAlign="center"
          style={styles.number}
        />
        <ChangePhoneNumberForm {...form} />
      </ScrollView>
    </Modal>
  );
};

const styles = StyleSheet.create({ content: { paddingTop: 12, paddingHorizontal: 16 }, number: { marginBottom: 16 } });
