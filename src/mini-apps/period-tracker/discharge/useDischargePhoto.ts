import { useState } from 'react';
import { useI18n } from '@/base/texts/useI18n';
import { useOneAtATime } from '@/elements/useOneAtATime';
import { showAlert } from '@/platform/alerts/showAlert';
import { pickPhoto } from '@/platform/camera/photos';
import type { Photo } from '@/platform/camera/types';
import { reportError } from '@/platform/errorReports/reportError';
import { useIsStillOpen } from '../useTurn';
import { captureAnalyzer } from './captureAnalyzer';
import { type DischargePhoto, preparePhoto } from './preparePhoto';

/** The photo that is to be looked at, from the camera or from those on the phone. */
export const useDischargePhoto = (visible: boolean) => {
  const { i18n } = useI18n();
  const [photo, setPhoto] = useState<DischargePhoto>();
  const [isCameraShown, setCameraShown] = useState(false);
  const { run: runTake } = useOneAtATime();
  const { run: runPick, isBusy: isPicking } = useOneAtATime();
  const isStillOpen = useIsStillOpen(visible);
  const isCameraStillShown = useIsStillOpen(isCameraShown);

  const attach = (prepared: DischargePhoto) => {
    setPhoto(prepared);
    captureAnalyzer('_photo_attached');
  };

  return {
    photo,
    removePhoto: () => setPhoto(undefined),

    isCameraShown,
    openCamera: () => {
      captureAnalyzer('_take_photo_button_click');
      setCameraShown(true);
    },
    closeCamera: () => setCameraShown(false),
    takePhoto: ({ uri }: Photo) =>
      runTake(async () => {
        // What the camera hands over is a copy already: it will do.
        const prepared = await preparePhoto(uri).catch((error) => {
          reportError(error);
          return { upload: uri, preview: uri };
        });
        if (!isCameraStillShown()) return;
        attach(prepared);
        setCameraShown(false);
      }),

    isPicking,
    pickFromGallery: () =>
      runPick(async () => {
        captureAnalyzer('_take_choose_from_gallery_button_click');
        try {
          const picked = await pickPhoto();
          const prepared = picked && (await preparePhoto(picked.uri));
          if (prepared && isStillOpen()) attach(prepared);
        } catch (error) {
          reportError(error);
          if (isStillOpen())
            showAlert(i18n.t('texts.oops'), i18n.t('period_tracker.discharge_analyzer.photo_selection_failed'));
        }
      }),
  };
};
