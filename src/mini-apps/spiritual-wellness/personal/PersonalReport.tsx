import { useEffect } from 'react';
import { useI18n } from '@/base/texts/useI18n';
import { ReadingPage } from '../reading/ReadingPage';
import type { PersonalReading } from '../readings';
import { trackSpiritualWellness } from '../trackSpiritualWellness';
import { FirstReadingReview } from './FirstReadingReview';
import { PersonalReadingReportSection } from './PersonalReadingReportSection';
import { REPORT_SECTIONS } from './reportSections';

export const PersonalReport = ({ userId, reading }: { userId: string; reading: PersonalReading }) => {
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
