import { FormProvider, useForm } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { apiClient } from '@/api/client/apiClient';
import { rejectIfSignedOut } from '@/api/session/guestParams';
import { formatPhoneNational } from '@/api/users/formatPhoneNational';
import type { UserResponse } from '@/api/users/schemas';
import { setFirebaseUserProperty } from '@/base/analytics/firebaseEvents';
import { trackPersonTags } from '@/base/analytics/trackSignIn';
import { COUNTRY } from '@/base/country';
import { useI18n } from '@/base/texts/useI18n';
import { sheetStyles } from '@/catalogue/sheetStyles';
import { Button } from '@/elements/Button';
import { Icon } from '@/elements/Icon';
import { FormServerError } from '@/elements/inputs/FormServerError';
import { FormTextField } from '@/elements/inputs/FormTextField';
import { BirthdayPicker } from '@/elements/inputs/person/BirthdayPicker';
import { GenderChoice } from '@/elements/inputs/person/GenderChoice';
import { rulesResolver } from '@/elements/inputs/rulesResolver';
import { SubmitButton } from '@/elements/inputs/SubmitButton';
import { showServerError } from '@/elements/inputs/showServerError';
import { useSubmit } from '@/elements/inputs/useSubmit';
import { ScrollView } from '@/elements/ScrollView';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { useOneAtATime } from '@/elements/useOneAtATime';
import { createUpdateInformationSchema, type InformationValues } from './createUpdateInformationSchema';
import { LoaderOverlay } from './LoaderOverlay';
import { PurposeNote } from './PurposeNote';
import { Shield } from './Shield';

type User = UserResponse['data'];

const valuesOf = ({ attributes }: User): InformationValues => ({
  user: {
    first_name: attributes.first_name ?? '',
    last_name: attributes.last_name ?? '',
    my_account_attributes: {
      national_id: attributes.national_id ?? '',
      birthday_date: attributes.birthday_date ?? '',
      gender: attributes.gender ?? '',
    },
  },
});

type Props = {
  profile: User;
  /** Refetches the profile. */
  onSaved: () => Promise<{ isSuccess: boolean; data?: UserResponse }>;
  onPressChangePhone: () => void;
};

/** The form for the personal data that clinics need. */
export const ProfileUpdateInformationForm = ({ profile, onSaved, onPressChangePhone }: Props) => {
  const { i18n } = useI18n();
  const { bottom } = useSafeAreaInsets();
  const form = useForm({
    // A save from an earlier visit to this page may finish late: take its values, but keep those that were typed since.
    values: valuesOf(profile),
    resetOptions: { keepDirtyValues: true },
    resolver: rulesResolver(createUpdateInformationSchema(i18n)),
  });
  const { isSubmitting, isDirty } = form.formState;

  const send = async (values: InformationValues) => {
    const { isSuccess, data } = await rejectIfSignedOut(async () => {
      await apiClient.put('/api/v3/users/:id', values, { params: { id: Number(profile.id) } });
      return onSaved();
    });
    const saved = isSuccess && data ? valuesOf(data.data) : values;
    const { gender, birthday_date } = saved.user.my_account_attributes;
    if (gender) setFirebaseUserProperty({ event: 'user_gender', value: gender });
    trackPersonTags({ gender, birthday: birthday_date });
    form.reset(saved);
  };
  const { run, isBusy: isSaving } = useOneAtATime();
  const save = useSubmit(form, (values) => run(() => send(values).catch((error) => showServerError(form, error))));

  const field = (
    name: 'user.first_name' | 'user.last_name' | 'user.my_account_attributes.national_id',
    label: string,
  ) => (
    <FormTextField<InformationValues>
      name={name}
      label={label}
      placeholder={label}
      clearable
      spellCheck={false}
      disabled={isSubmitting}
    />
  );

  return (
    <FormProvider {...form}>
      <ScrollView style={styles.page} contentContainerStyle={styles.content}>
        <PurposeNote />
        <View style={styles.card}>
          <View style={styles.note}>
            <Shield size={24} />
            <Text text={i18n.t('texts.personal_information_description')} size="sm" style={styles.text} />
          </View>
          <View style={styles.answers}>
            <Text text={i18n.t('inputs.phone_number')} size="lg" weight="medium" />
            <View style={styles.phone}>
              <View style={styles.text}>
                <Text
                  text={formatPhoneNational(profile.attributes.mobile, profile.attributes.country_code || COUNTRY)}
                  size="lg"
                  weight="medium"
                />
                <View style={styles.verified}>
                  <Icon name="select" size={13} variant="brand" />
                  <Text text={i18n.t('texts.otp_verification_passed')} size="xs" variant="brand" />
                </View>
              </View>
              <Button text={i18n.t('buttons.change')} size="sm" fullWidth={false} onPress={onPressChangePhone} />
            </View>
            <Text text={i18n.t('texts.identity_information')} size="lg" weight="medium" />
            <View>
              {field('user.first_name', i18n.t('inputs.first_name_to_id_card'))}
              {field('user.last_name', i18n.t('inputs.last_name_to_id_card'))}
              {field('user.my_account_attributes.national_id', i18n.t('inputs.id_number'))}
              <BirthdayPicker disabled={isSubmitting} />
            </View>
            <GenderChoice disabled={isSubmitting} />
          </View>
        </View>
      </ScrollView>
      <View style={[sheetStyles.footer, { paddingBottom: bottom + 12 }]}>
        <FormServerError />
        <SubmitButton text={i18n.t('buttons.update_personal_information')} disabled={!isDirty} onPress={save} />
      </View>
      {isSaving && <LoaderOverlay text={`${i18n.t('texts.loading')}...`} />}
    </FormProvider>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { gap: 14, padding: 16, paddingBottom: 32 },
  card: { borderRadius: 16, overflow: 'hidden', backgroundColor: colors.fillLight },
  note: {
    flexDirection: 'row',
    gap: 10,
    paddingHorizontal: 14,
    paddingVertical: 12,
    backgroundColor: colors.fillSeptenary,
  },
  answers: { gap: 14, padding: 14 },
  text: { flex: 1 },
  phone: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    padding: 14,
    borderRadius: 10,
    backgroundColor: colors.fillPrimary,
  },
  verified: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
