import { useState } from 'react';
import { uploadOnce } from '@/api/client/uploadOnce';
import { useI18n } from '@/base/texts/useI18n';
import { useVisit } from '@/elements/visit/VisitProvider';
import { requireSuccess } from '@/mini-app-shared/requireSuccess';
import { ExpectedError } from '@/platform/errorReports/reportError';
import { periodTrackerApiClient } from '../api/periodTrackerApiClient';
import { fetchPeriodEntries } from '../state/fetchPeriodEntries';
import { parseReport, parseStoredReport } from './parseReport';

/** How long the service may take to write a report. */
const USUAL_TIME_MS = 60_000;

const upload = async (userId: string, uri: string) => {
  const image = { uri, name: `discharge_${userId}_${Date.now()}.jpg`, mimeType: 'image/jpeg' };
  const answer = await requireSuccess(periodTrackerApiClient.post('/periodTrackerImageUpload', { image, userId }));
  const { imageName, imageUrl } = answer ?? {};
  if (!imageName || !imageUrl) throw new ExpectedError('The photo was not taken in');
  return { imageName, imageUrl };
};

/** Returns a function that has a photo analysed. It rejects if the service hasn't written a report. */
export const useDischargeReport = (userId: string) => {
  const { t, lang } = useI18n('period_tracker');
  const visit = useVisit();
  const [store] = useState(() => uploadOnce(upload));

  return async (uri: string) => {
    const image = await store(userId, uri);
    visit.throwIfEnded();
    const findResult = async () => {
      const entries = await fetchPeriodEntries(userId);
      const entry = entries.find(({ metadata }) => metadata?.imageName === image.imageName);
      if (!entry) return undefined;
      return { success: true, analysis: { ...parseStoredReport(entry), riskLevel: entry.metadata?.riskLevel } };
    };
    const recovery = { about: t('discharge_analyzer.title'), usualTime: USUAL_TIME_MS, findResult };
    const body = { userId, ...image, locale: lang };
    const answer = await requireSuccess(
      periodTrackerApiClient.post('/periodTrackerAnalyzeVaginalDischarge/', body, recovery),
    );
    if (!answer?.analysis) throw new ExpectedError('There is no report on the photo');
    return parseReport(answer.analysis);
  };
};
