import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useEffectEvent } from 'react';
import type { SpiritualWellnessStackParams } from '@/base/routes/params';
import { useI18n } from '@/base/texts/useI18n';
import { ToolPage } from '@/health/ToolPage';
import { showAlert } from '@/platform/alerts/showAlert';
import { readingFrom } from '../reading/readingFrom';
import { useLeaveWithReader } from '../reading/useLeaveWithReader';
import type { PersonalReading } from '../readings';
import { PersonalReport } from './PersonalReport';

type Props = NativeStackScreenProps<SpiritualWellnessStackParams, 'personal_reading_report'>;

export const PersonalReadingReportScreen = ({ route, navigation }: Props) => {
  const { i18n } = useI18n();
  const reading = readingFrom<PersonalReading>(route.params.readingData, 'report');
  useLeaveWithReader(navigation.goBack);

  const leave = useEffectEvent(() => {
    showAlert(i18n.t('texts.oops'), i18n.t('spiritual_wellness.personal_reading.errors.general_error_message'));
    navigation.goBack();
  });
  useEffect(() => {
    if (!reading) leave();
  }, [reading]);

  return (
    <ToolPage tool="spiritual_wellness" page="personal_reading_report">
      {(userId) => reading && <PersonalReport userId={userId} reading={reading} />}
    </ToolPage>
  );
};
