import { useState } from 'react';
import { uploadOnce } from '@/api/client/uploadOnce';
import { useI18n } from '@/base/texts/useI18n';
import { useVisit } from '@/elements/visit/Place';
import { accepted } from '@/health/accepted';
import { ExpectedError } from '@/platform/errorReports/reportError';
import { periodTrackerApiClient } from '../api/periodTrackerApiClient';
import { readEntries } from '../state/readEntries';
import { readReport, readStoredReport } from './readReport';

/** How long a report may take, in milliseconds. */
const USUAL_TIME = 60_000;

const upload = async (userId: string, uri: string) => {
  const image = { uri, name: `discharge_${userId}_${Date.now()}.jpg`, mimeType: 'image/jpeg' };
  const answer = await accepted(periodTrackerApiClient.post('/periodTrackerImageUpload', { image, userId }));
  const { imageName, imageUrl } = answer ?? {};
  if (!imageName || !imageUrl) throw new ExpectedError('The photo was not taken in');
  return { imageName, imageUrl };
};

/** Has a photo looked at. Fails unless the service has really written a report. */
export const useDischargeReport = (userId: string) => {
  const { t, lang } = useI18n('period_tracker');
  const visit = useVisit();
  const [store] = useState(() => uploadOnce(upload));

  return async (uri: string) => {
    const image = await store(userId, uri);
    visit.check();
    const findDone = async () => {
      const entries = await readEntries(userId);
      const entry = entries.find(({ metadata }) => metadata?.imageName === image.imageName);
      if (!entry) return undefined;
      return { success: true, analysis: { ...readStoredReport(entry), riskLevel: entry.metadata?.riskLevel } };
    };
    const lookup = { about: t('discharge_analyzer.title'), usualTime: USUAL_TIME, findDone };
    const given = { userId, ...image, locale: lang };
    const answer = await accepted(periodTrackerApiClient.post('/periodTrackerAnalyzeVaginalDischarge/', given, lookup));
    if (!answer?.analysis) throw new ExpectedError('There is no report on the photo');
    return readReport(answer.analysis);
  };
};
