import { useState } from 'react';
import { captureAnalyticsEvent } from '@/base/analytics/captureAnalyticsEvent';
import { useI18n } from '@/base/texts/useI18n';
import { useOneAtATime } from '@/elements/useOneAtATime';
import { type PictureKind, scannerFeatures } from '../features/scannerFeatures';
import { useExportPicture } from '../pictures/useExportPicture';
import { finishPicture } from './finishPicture';

/** Functions to save and share the picture in the viewer. */
export const useViewedPicture = (imageUrl: string, kind: PictureKind) => {
  const { i18n, t } = useI18n('face_skin_scanner');
  const { featureName, shareMessage } = scannerFeatures[kind];
  const { run } = useOneAtATime();
  const [isBusy, setBusy] = useState(false);
  const exportPicture = useExportPicture();

  const track = (action: string) => captureAnalyticsEvent(`face_skin_scanner_${featureName}_history_${action}`);

  const finish = () => {
    setBusy(true);
    return finishPicture(imageUrl, kind).finally(() => setBusy(false));
  };

  return {
    isBusy,
    save: () =>
      run(() => {
        track('save');
        return exportPicture.save(`face_skin_image_${Date.now()}.jpg`, finish, t('image_saved_gallery'));
      }),
    share: () =>
      run(() => {
        track('share');
        return exportPicture.share(`share_image_${Date.now()}.jpg`, finish, i18n.t(shareMessage));
      }),
  };
};
