import { useState } from 'react';
import { captureAnalyticsEvent } from '@/base/analytics/captureAnalyticsEvent';
import { useI18n } from '@/base/texts/useI18n';
import { hasAndroidMediaPermission } from '@/device/permissions/hasAndroidMediaPermission';
import { useOneAtATime } from '@/elements/useOneAtATime';
import type { Visit } from '@/elements/visit/createVisit';
import { useVisit } from '@/elements/visit/Place';
import { showAlert } from '@/platform/alerts/showAlert';
import { reportError } from '@/platform/errorReports/reportError';
import { type PictureKind, scannerFeatures } from '../features/scannerFeatures';
import { savePicture, sharePicture } from '../pictures/pictureFiles';
import { finishedPicture } from './finishedPicture';

/** What can be done with the picture on the screen. A closed viewer's page still tells how saving went. */
export const useViewedPicture = (imageUrl: string, kind: PictureKind | undefined, page: Visit) => {
  const { i18n } = useI18n();
  const { run } = useOneAtATime();
  const [isBusy, setBusy] = useState(false);
  const visit = useVisit();

  const begin = (action: string) => {
    if (kind) captureAnalyticsEvent(`face_skin_scanner_${scannerFeatures[kind].featureName}_history_${action}`);
  };

  const work = async <Result>(act: () => Promise<Result>) => {
    setBusy(true);
    return act().finally(() => setBusy(false));
  };

  const tell = (isSaved: boolean) =>
    page.goOn(() =>
      isSaved
        ? showAlert(i18n.t('face_skin_scanner.success_saved'), i18n.t('face_skin_scanner.image_saved_gallery'))
        : showAlert(i18n.t('face_skin_scanner.error'), i18n.t('face_skin_scanner.error_save_failed')),
    );

  const save = async () => {
    begin('save');
    if (!(await hasAndroidMediaPermission())) return;
    try {
      await work(async () => {
        const imageBase64 = await finishedPicture(imageUrl, kind);
        await savePicture({ name: `face_skin_image_${Date.now()}.jpg`, imageBase64 });
      });
      tell(true);
    } catch (error) {
      reportError(error);
      tell(false);
    }
  };

  const share = async () => {
    begin('share');
    const imageBase64 = await work(() => finishedPicture(imageUrl, kind));
    const message = i18n.t(kind ? scannerFeatures[kind].shareMessage : 'face_skin_scanner.lightbox_share_default');
    if (visit.isInFront()) await sharePicture({ name: `share_image_${Date.now()}.jpg`, imageBase64, message });
  };

  return {
    isBusy,
    save: () => run(() => imageUrl && save()),
    share: () => run(() => imageUrl && share()),
  };
};
