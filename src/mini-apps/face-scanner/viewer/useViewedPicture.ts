import { useState } from 'react';
import { captureAnalyticsEvent } from '@/base/analytics/captureAnalyticsEvent';
import { useI18n } from '@/base/texts/useI18n';
import { useOneAtATime } from '@/elements/useOneAtATime';
import { type PictureKind, scannerFeatures } from '../features/scannerFeatures';
import { useHandOut } from '../pictures/useHandOut';
import { finishedPicture } from './finishedPicture';

/** What can be done with the picture on the screen. */
export const useViewedPicture = (imageUrl: string, kind: PictureKind | undefined) => {
  const { i18n, t } = useI18n('face_skin_scanner');
  const { run } = useOneAtATime();
  const [isBusy, setBusy] = useState(false);
  const handOut = useHandOut();

  const begin = (action: string) => {
    if (kind) captureAnalyticsEvent(`face_skin_scanner_${scannerFeatures[kind].featureName}_history_${action}`);
  };

  const finish = () => {
    setBusy(true);
    return finishedPicture(imageUrl, kind).finally(() => setBusy(false));
  };

  const save = () => {
    begin('save');
    return handOut.save(`face_skin_image_${Date.now()}.jpg`, finish, t('image_saved_gallery'));
  };

  const share = () => {
    begin('share');
    const message = i18n.t(kind ? scannerFeatures[kind].shareMessage : 'face_skin_scanner.lightbox_share_default');
    return handOut.share(`share_image_${Date.now()}.jpg`, finish, message);
  };

  return {
    isBusy,
    save: () => run(() => imageUrl && save()),
    share: () => run(() => imageUrl && share()),
  };
};
