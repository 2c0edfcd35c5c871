import { useMutation } from '@tanstack/react-query';
import { type PeriodBody, periodTrackerApiClient } from '../api/periodTrackerApiClient';

export const usePeriodTrackerUploadDischargeImage = () =>
  useMutation({
    mutationFn: ({ body }: { body: PeriodBody<'uploadDischargeImage'> }) =>
      periodTrackerApiClient.post('/periodTrackerImageUpload', body),
    // Nothing of it stays behind when the page goes.
    gcTime: 0,
  });
