import { useEffect } from 'react';
import { useI18n } from '@/base/texts/useI18n';
import { ToolPage } from '@/mini-app-shared/ToolPage';
import { LastReading } from '../reading/LastReading';
import { lastPersonalReading } from '../reading/lastReadings';
import { ReadingPage } from '../reading/ReadingPage';
import type { PersonalReading } from '../readings';
import { trackSpiritualWellness } from '../trackSpiritualWellness';
import { FirstReadingReview } from './FirstReadingReview';
import { PersonalReadingReportSection } from './PersonalReadingReportSection';
import { REPORT_SECTIONS } from './reportSections';

const PersonalReport = ({ userId, reading }: { userId: string; reading: PersonalReading }) => {
  const { t } = useI18n('spiritual_wellness');
  const { report = {} } = reading;

  useEffect(() => {
    trackSpiritualWellness('personal_reading_astrology_report_generated_view');
  }, []);

  const sections = REPORT_SECTIONS.map((section) => ({
    key: section.key,
    label: t(`personal_reading.report.${section.text}_label`),
    title: t(`personal_reading.report.${section.text}`),
    picture: section.picture,
    content: report[section.key] ? <PersonalReadingReportSection section={section} report={report} /> : null,
  }));

  return (
    <>
      <ReadingPage
        title={t('personal_reading.report.your_personal_reading')}
        picture="lotus.png"
        sections={sections}
        shared={{ userId, type: 'personal', data: reading }}
      />
      <FirstReadingReview />
    </>
  );
};

export const PersonalReadingReportScreen = () => (
  <ToolPage tool="spiritual_wellness" page="personal_reading_report">
    {(userId) => (
      <LastReading read={() => lastPersonalReading.read(userId)}>
        {(reading) => <PersonalReport userId={userId} reading={reading} />}
      </LastReading>
    )}
  </ToolPage>
);
