import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { set } from 'date-fns/set';
import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SpiritualWellnessStackParams } from '@/base/routes/params';
import { useI18n } from '@/base/texts/useI18n';
import { formatDay } from '@/base/time/days';
import { useToday } from '@/base/time/useToday';
import { Heading } from '@/elements/Heading';
import { DatePickerModal } from '@/elements/inputs/date/DatePickerModal';
import { TextField } from '@/elements/inputs/TextField';
import { ScrollView } from '@/elements/ScrollView';
import { moderateScale } from '@/elements/scaling';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { useOneAtATime } from '@/elements/useOneAtATime';
import { useVisit } from '@/elements/visit/VisitProvider';
import { ToolIllustration } from '@/mini-app-shared/ToolIllustration';
import { ToolPage } from '@/mini-app-shared/ToolPage';
import { userRecord } from '@/mini-app-shared/userRecord';
import { showAlert } from '@/platform/alerts/showAlert';
import { reportError } from '@/platform/errorReports/reportError';
import type { BirthData } from '../api/spiritualWellnessApiClient';
import { formatTime } from '../dates';
import { getPictureUrl } from '../pictures';
import { LoadingModal } from '../reading/LoadingModal';
import { lastPersonalReading } from '../reading/lastReadings';
import { fetchPersonalReading } from '../readings';
import { SpiritualWellnessFooterButton } from '../SpiritualWellnessFooterButton';
import { SpiritualWellnessHeaderNavigation } from '../SpiritualWellnessHeaderNavigation';
import { trackSpiritualWellness } from '../trackSpiritualWellness';
import { type Birth, birthDataOf } from './birthDataOf';
import { GenderRow } from './GenderRow';
import { PickerField } from './PickerField';

const keptBirthData = userRecord<BirthData | null>('spiritual_wellness_user_birth_data', null);

const START: Birth = { gender: 'female', date: new Date(1990, 5, 6), city: '', country: '' };

const NOON = { hours: 12, minutes: 0, seconds: 0, milliseconds: 0 };

const Field = ({ label, hint, children }: { label: string; hint?: string; children: ReactNode }) => (
  <View style={styles.field}>
    <Text text={label} weight="semibold" />
    {hint && <Text text={hint} size="sm" variant="secondary" />}
    {children}
  </View>
);

/** Asks for the user's birth data, and generates a reading from it. */
const BirthForm = ({ userId }: { userId: string }) => {
  const { i18n, t, lang } = useI18n('spiritual_wellness');
  const navigation = useNavigation<NativeStackNavigationProp<SpiritualWellnessStackParams>>();
  const { run, isBusy } = useOneAtATime();
  const visit = useVisit();
  const [birth, setBirth] = useState(START);
  const [picker, setPicker] = useState<'date' | 'time'>();
  const today = useToday();
  const change = (part: Partial<Birth>) => setBirth((before) => ({ ...before, ...part }));

  useEffect(() => {
    trackSpiritualWellness('personal_reading_astrology_view');
  }, []);

  const showError = () =>
    showAlert(t('personal_reading.errors.generation_error_title'), t('personal_reading.errors.general_error_message'));

  const handleGenerateReading = async () => {
    const birthData = birthDataOf(birth);
    trackSpiritualWellness('personal_reading_astrology_generate_reading_button_click', {
      gender: birthData.gender,
      date_of_birth: birthData.dateOfBirth,
      time_of_birth: birthData.birthTime,
      birth_city: birth.city,
      birth_country: birth.country,
    });
    try {
      const reading = await fetchPersonalReading(userId, birthData);
      visit.runWhenInFront(() => {
        keptBirthData.write(userId, birthData);
        if (lastPersonalReading.write(userId, reading)) navigation.navigate('personal_reading_report');
        else showError();
      });
    } catch (error) {
      reportError(error);
      visit.runWhenInFront(showError);
    }
  };

  const fieldFor = (key: 'city' | 'country') => {
    const label = t(`personal_reading.form.birth_${key}_label`);
    return (
      <Field label={label}>
        <TextField
          aria-label={label}
          placeholder={t(`personal_reading.form.birth_${key}_placeholder`)}
          value={birth[key]}
          onChangeText={(value) => change({ [key]: value })}
        />
      </Field>
    );
  };

  return (
    <View style={styles.page}>
      <SpiritualWellnessHeaderNavigation />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <View style={styles.heading}>
          <Heading text={t('personal_reading.header_title')} size="xxxl" textAlign="center" />
          <Text text={t('personal_reading.header_subtitle')} variant="secondary" textAlign="center" />
          <ToolIllustration source={getPictureUrl('lotus.png')} size={moderateScale(180)} />
        </View>
        <Field label={i18n.t('inputs.gender')}>
          <GenderRow value={birth.gender} onChange={(gender) => change({ gender })} />
        </Field>
        <Field label={`${i18n.t('inputs.date_of_birth')} *`}>
          <PickerField
            label={i18n.t('inputs.date_of_birth')}
            icon="calendarOutlines"
            value={formatDay(birth.date, lang)}
            onPress={() => setPicker('date')}
          />
        </Field>
        <Field label={t('personal_reading.form.birth_time_label')} hint={t('personal_reading.form.birth_time_helper')}>
          <PickerField
            label={t('personal_reading.form.birth_time_label')}
            icon="clockOutlinesAlt"
            value={birth.time && formatTime(birth.time)}
            placeholder={t('personal_reading.form.birth_time_placeholder')}
            onPress={() => setPicker('time')}
            clear={{
              label: t('personal_reading.form.clear_time'),
              onPress: () => change({ time: undefined }),
            }}
          />
        </Field>
        {fieldFor('city')}
        {fieldFor('country')}
        <Text text={t('personal_reading.form.privacy_note')} size="xs" variant="secondary" textAlign="center" />
      </ScrollView>
      <SpiritualWellnessFooterButton
        text={t('personal_reading.form.generate_button')}
        onPress={() => run(handleGenerateReading)}
        disabled={isBusy}
        isLoading={isBusy}
      />
      <DatePickerModal
        visible={picker === 'date'}
        title={t('personal_reading.date_picker.title')}
        date={birth.date}
        maximumDate={today}
        onConfirm={(date) => change({ date })}
        onClose={() => setPicker(undefined)}
      />
      <DatePickerModal
        visible={picker === 'time'}
        mode="time"
        title={t('personal_reading.time_picker.title')}
        date={birth.time ?? set(today, NOON)}
        onConfirm={(time) => change({ time })}
        onClose={() => setPicker(undefined)}
      />
      <LoadingModal visible={isBusy} />
    </View>
  );
};

export const PersonalReadingScreen = () => (
  <ToolPage tool="spiritual_wellness" page="personal_reading" isShareable={false}>
    {(userId) => <BirthForm userId={userId} />}
  </ToolPage>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.fillLight },
  content: { gap: 20, paddingTop: 16, paddingHorizontal: 16, paddingBottom: 24 },
  heading: { alignItems: 'center', gap: 8 },
  field: { gap: 8 },
});
