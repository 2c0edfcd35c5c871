import { useState } from 'react';
import { uploadOnce } from '@/api/client/uploadOnce';
import { useI18n } from '@/base/texts/useI18n';
import { useVisit } from '@/elements/visit/Place';
import { ExpectedError } from '@/platform/errorReports/reportError';
import { asLocale } from '../asLocale';
import { readReport } from './readReport';
import { usePeriodTrackerAnalyzeDischarge } from './usePeriodTrackerAnalyzeDischarge';
import { usePeriodTrackerUploadDischargeImage } from './usePeriodTrackerUploadDischargeImage';

/** Has a photo looked at. Fails unless the service has really written a report. */
export const useDischargeReport = (userId: string) => {
  const { lang } = useI18n();
  const visit = useVisit();
  const { mutateAsync: upload } = usePeriodTrackerUploadDischargeImage();
  const { mutateAsync: analyze } = usePeriodTrackerAnalyzeDischarge();

  const [store] = useState(() =>
    uploadOnce(async (userId, uri) => {
      const image = { uri, name: `discharge_${userId}_${Date.now()}.jpg`, mimeType: 'image/jpeg' };
      const { success, imageName, imageUrl } = (await upload({ body: { image, userId } })) ?? {};
      if (!imageName || !imageUrl || success === false) throw new ExpectedError('The photo was not taken in');
      return { imageName, imageUrl };
    }),
  );

  return async (uri: string) => {
    const { imageName, imageUrl } = await store(userId, uri);
    visit.check();
    const answer = await analyze({ body: { userId, imageName, imageUrl, locale: asLocale(lang) } });
    if (!answer?.analysis || answer.success === false) throw new ExpectedError('There is no report on the photo');
    return readReport(answer.analysis);
  };
};
