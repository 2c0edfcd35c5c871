import { useMutation } from '@tanstack/react-query';
import { needed } from '@/api/client/writeOnce';
import { type PeriodBody, periodTrackerApiClient } from '../api/periodTrackerApiClient';
import { readEntries } from '../state/readEntries';
import { readStoredReport } from './readReport';

export const usePeriodTrackerAnalyzeDischarge = () =>
  useMutation({
    mutationFn: ({ body }: { body: PeriodBody<'analyzeDischarge'> }) =>
      periodTrackerApiClient.post('/periodTrackerAnalyzeVaginalDischarge/', body, {
        findDone: async () => {
          const entries = needed(await readEntries(body.userId));
          const entry = entries.find(({ metadata }) => metadata?.imageName === body.imageName);
          if (!entry) return undefined;
          return { success: true, analysis: { ...readStoredReport(entry), riskLevel: entry.metadata?.riskLevel } };
        },
      }),
    // Nothing of it stays behind when the page goes.
    gcTime: 0,
  });
