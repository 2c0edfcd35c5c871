import { type ReactNode, useEffect, useEffectEvent, useRef } from 'react';
import { FormProvider, useForm } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { captureAnalyticsEvent } from '@/base/analytics/captureAnalyticsEvent';
import { country } from '@/base/country';
import { useI18n } from '@/base/texts/useI18n';
import { CircleIcon } from '@/elements/CircleIcon';
import { Heading } from '@/elements/Heading';
import { IconButton } from '@/elements/IconButton';
import type { DropdownSelectRef } from '@/elements/inputs/DropdownSelect/DropdownSelect';
import { FormDropdown } from '@/elements/inputs/FormDropdown';
import { FormGenderRadioButton } from '@/elements/inputs/FormGenderRadioButton';
import { FormServerError } from '@/elements/inputs/FormServerError';
import { FormTextField } from '@/elements/inputs/FormTextField';
import { rulesResolver } from '@/elements/inputs/rulesResolver';
import { SubmitButton } from '@/elements/inputs/SubmitButton';
import { useSubmit } from '@/elements/inputs/useSubmit';
import { Text } from '@/elements/Text';
import { reportError } from '@/platform/errorReports/reportError';
import { storedRecord } from '@/platform/storage/storedRecord';
import {
  type CalorieTrackerProfileValues,
  defaultProfile,
  profileFigures,
  profileRecord,
  profileRules,
} from './profile';
import { calculateTargets } from './targets';

/** Whether this phone has already requested targets for the default profile. */
const hasBegun = storedRecord('calorie_tracker_initialized', '');

const FIELDS = ['age', 'weight', 'height', 'occupation', 'workout_hours'] as const;

type Props = { userId: string; profile: CalorieTrackerProfileValues };

/** A form for the user's figures, from which the service calculates the daily targets. */
export const ProfileForm = ({ userId, profile }: Props) => {
  const { i18n, t } = useI18n('calories');
  const occupations = useRef<DropdownSelectRef>(null);
  const form = useForm<CalorieTrackerProfileValues>({
    defaultValues: profile,
    resolver: rulesResolver(profileRules(i18n)),
  });
  const { isSubmitting } = form.formState;

  /** Requests targets for the default profile, so that there are some before the user fills in the form. */
  const begin = useEffectEvent(async () => {
    if (await hasBegun.read()) return;
    await hasBegun.write('true');
    await calculateTargets(userId, profileFigures(defaultProfile(i18n), i18n));
  });
  useEffect(() => {
    begin().catch(reportError);
  }, []);

  const save = useSubmit(form, async (values) => {
    try {
      await profileRecord(i18n).write(values);
      await calculateTargets(userId, profileFigures(values, i18n));
    } catch (error) {
      reportError(error);
      form.setError('root.server', { message: i18n.t('texts.something_went_wrong') });
      return;
    }
    const { gender, age, weight, height, occupation, workout_hours } = values;
    captureAnalyticsEvent('calorie_tracker_config_menu_calculate_save_macros_button_click', {
      gender,
      age,
      weight_kg: weight,
      height_cm: height,
      occupation,
      workout_hours_per_week: workout_hours,
    });
  });

  const afterField: Partial<Record<(typeof FIELDS)[number], ReactNode>> = {
    weight: <Text text={t('weight_unit')} variant="secondary" />,
    height: <Text text={t('height_unit')} variant="secondary" />,
    occupation: (
      <IconButton
        aria-label={t('occupation')}
        disabled={isSubmitting}
        style={styles.choose}
        onPress={() => occupations.current?.open()}
      >
        <CircleIcon name="arrowStrokeBottom" buttonSize={26} iconSize={10} />
      </IconButton>
    ),
  };

  return (
    <FormProvider {...form}>
      <View style={styles.form}>
        <View>
          <Heading text={t('profile')} size="lg" weight="bold" />
          <Text text={t('profile_description')} variant="secondary" />
        </View>
        <View role="radiogroup" style={styles.genders}>
          {country.genders.map((gender) => (
            <FormGenderRadioButton
              key={gender}
              name="gender"
              value={gender}
              text={i18n.t(`inputs.${gender}`)}
              disabled={isSubmitting}
            />
          ))}
        </View>
        {FIELDS.map((name) => (
          <FormTextField
            key={name}
            name={name}
            control={form.control}
            aria-label={name === 'weight' || name === 'height' ? `${t(name)}, ${t(`${name}_unit`)}` : t(`${name}`)}
            label={t(`${name}`)}
            placeholder={t(`${name}`)}
            compact
            spellCheck={false}
            disabled={isSubmitting}
            after={afterField[name]}
          />
        ))}
        <FormDropdown
          ref={occupations}
          name="occupation"
          title={t('occupation')}
          options={t('occupations').map((label) => ({ label, value: label }))}
          disabled={isSubmitting}
          isVisibleError={false}
        />
        <FormServerError />
        <SubmitButton text={t('calculate')} fullWidth={false} style={styles.save} onPress={save} />
      </View>
    </FormProvider>
  );
};

const styles = StyleSheet.create({
  form: { gap: 12 },
  genders: { flexDirection: 'row', gap: 8 },
  choose: { paddingRight: 14 },
  save: { alignSelf: 'center' },
});
