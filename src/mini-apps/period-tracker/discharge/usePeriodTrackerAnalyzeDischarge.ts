import { useMutation } from '@tanstack/react-query';
import { type PeriodBody, periodTrackerApiClient } from '../api/periodTrackerApiClient';

export const usePeriodTrackerAnalyzeDischarge = () =>
  useMutation({
    mutationFn: ({ body }: { body: PeriodBody<'analyzeDischarge'> }) =>
      periodTrackerApiClient.post('/periodTrackerAnalyzeVaginalDischarge/', body),
    // Nothing of it stays behind when the page goes.
    gcTime: 0,
  });
