import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getOneSignalId } from '@/base/analytics/getOneSignalId';
import { country } from '@/base/country';
import { useI18n } from '@/base/texts/useI18n';
import { Button } from '@/elements/Button';
import { Heading } from '@/elements/Heading';
import { Switch } from '@/elements/inputs/Switch';
import { TextField } from '@/elements/inputs/TextField';
import { Loader } from '@/elements/Loader';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { useOneAtATime } from '@/elements/useOneAtATime';
import { useShowError } from '@/elements/useShowError';
import { useVisitState } from '@/elements/visit/useVisitState';
import { useBlockClosing, useVisit } from '@/elements/visit/VisitProvider';
import { withWindowVisit } from '@/elements/visit/withWindowVisit';
import { allowReminders } from '@/mini-app-shared/allowReminders';
import { showAlert } from '@/platform/alerts/showAlert';
import { calculateAndSaveIntake, saveNotificationSettings } from '../api/settings';
import type { UserSettings } from '../api/waterReminderApiClient';
import { FieldUnit } from '../FieldUnit';
import { trackWaterReminder } from '../trackWaterReminder';
import { WaterSheet } from '../WaterSheet';
import { OptionPicker } from './OptionPicker';
import { defaultForm, fillForm, parseWeight, propertiesOf, type SettingsForm } from './settingsForm';

const GENDER_ICONS = { male: '👨🏻', female: '👩🏻', other: '🧑🏻' };

const ACTIVITY_LEVELS = [
  { value: 'low', icon: '🦥' },
  { value: 'moderate', icon: '🚶🏻‍♀️' },
  { value: 'high', icon: '👷🏼' },
] as const;

const WORK_ENVIRONMENTS = [
  { value: 'indoor', icon: '💨' },
  { value: 'outdoor', icon: '😎' },
] as const;

const Divider = ({ text }: { text: string }) => (
  <View style={styles.divider}>
    <View style={styles.line} />
    <Text text={text} size="sm" variant="secondary" />
    <View style={styles.line} />
  </View>
);

type Props = {
  userId: string;
  visible: boolean;
  /** As saved at the service. */
  settings: UserSettings | undefined;
  onClose: () => void;
};

const Settings = ({ userId, visible, settings, onClose }: Props) => {
  const { i18n, t, lang } = useI18n('drink_water_reminder');
  /** The user's input since the page opened. When the window opens again, it only fills fields that were never saved. */
  const [draft, setDraft] = useVisitState('settings', defaultForm, 'page');
  const [edits, setEdits] = useState<Partial<SettingsForm>>({});
  const form = { ...fillForm(draft, settings), ...edits };
  const { run, isBusy: isSaving } = useOneAtATime();
  const visit = useVisit();
  const showError = useShowError();
  useBlockClosing(isSaving);

  useEffect(() => {
    trackWaterReminder.settingsView();
  }, []);

  const change = (fields: Partial<SettingsForm>) => {
    setEdits({ ...edits, ...fields });
    setDraft({ ...draft, ...fields });
  };

  const save = () =>
    run(async () => {
      const weightKg = parseWeight(form.weight);
      if (!weightKg) {
        return visit.runWhenInFront(() =>
          showAlert(t('settings.invalid_weight_title'), t('settings.invalid_weight_message')),
        );
      }
      trackWaterReminder.settingsSaveDailyWaterIntakeSettingsButtonClick(propertiesOf(form, weightKg));
      const { gender, activityLevel = 'moderate', workEnvironment = 'indoor', isReminded } = form;
      // Keeps what the form shows: the first response updates `settings`, and the second request may fail.
      setEdits(form);
      const oneSignalPlayerId = isReminded ? await getOneSignalId() : null;
      try {
        await calculateAndSaveIntake(userId, { weightKg, gender, activityLevel, workEnvironment });
        await saveNotificationSettings(userId, {
          oneSignalPlayerId,
          platform: 'android',
          notificationEnabled: isReminded,
          language: lang,
          timezone: 'Asia/Bangkok',
        });
      } catch (error) {
        return showError(error, t('settings.error_title'), t('settings.error_message'));
      }
      if (isReminded) await allowReminders();
      visit.close();
    });

  const remindersName = t('settings.notifications_label');
  return (
    <WaterSheet
      visible={visible}
      title={t('settings_title')}
      subtitle={t('settings.subtitle')}
      footer={
        <Button
          text={t(`settings.${isSaving ? 'saving' : 'save'}_button`)}
          size="lg"
          before={isSaving && <Loader color={colors.fillLight} />}
          disabled={isSaving}
          onPress={save}
        />
      }
      onClose={onClose}
    >
      <OptionPicker
        name={i18n.t('inputs.gender')}
        options={country.genders.map((value) => ({
          value,
          icon: GENDER_ICONS[value],
          label: i18n.t(`inputs.${value}`),
        }))}
        value={form.gender}
        onPress={(gender) => change({ gender })}
      />
      <View style={styles.weight}>
        <Heading text={t('settings.weight_section')} size="base" />
        <TextField
          aria-label={`${t('settings.weight_section')}, ${t('settings.weight_unit')}`}
          value={form.weight}
          placeholder={t('settings.weight_placeholder')}
          keyboardType="numeric"
          style={styles.middle}
          iconBefore={<View />}
          iconAfter={<FieldUnit text={t('settings.weight_unit')} />}
          onChangeText={(weight) => change({ weight })}
        />
      </View>
      <Divider text={t('settings.optional_divider')} />
      <OptionPicker
        name={t('settings.activity_section')}
        options={ACTIVITY_LEVELS.map((option) => ({
          ...option,
          label: t(`activity_levels.${option.value}`),
          description: t(`activity_levels.${option.value}_description`),
        }))}
        value={form.activityLevel}
        onPress={(level) => change({ activityLevel: level === form.activityLevel ? undefined : level })}
      />
      <OptionPicker
        name={t('settings.environment_section')}
        options={WORK_ENVIRONMENTS.map((option) => ({
          ...option,
          label: t(`work_environments.${option.value}`),
        }))}
        value={form.workEnvironment}
        onPress={(place) => change({ workEnvironment: place === form.workEnvironment ? undefined : place })}
      />
      <Divider text={t('settings.reminders_divider')} />
      <View style={styles.reminders}>
        <View style={styles.grow}>
          <Text text={remindersName} weight="semibold" />
          <Text text={t('settings.notifications_description')} size="sm" variant="secondary" />
        </View>
        <Switch name={remindersName} value={form.isReminded} onChange={(isReminded) => change({ isReminded })} />
      </View>
    </WaterSheet>
  );
};

/** The user's body profile, from which the service calculates the daily goal, and a switch for reminders. */
export const SettingsModal = withWindowVisit(Settings);

const styles = StyleSheet.create({
  weight: { gap: 10 },
  middle: { textAlign: 'center' },
  divider: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  line: { flex: 1, height: 1, backgroundColor: colors.borderDefault },
  reminders: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  grow: { flex: 1, gap: 2 },
});
