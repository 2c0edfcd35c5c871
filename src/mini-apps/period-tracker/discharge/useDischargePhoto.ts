import { useState } from 'react';
import { useI18n } from '@/base/texts/useI18n';
import { useOneAtATime } from '@/elements/useOneAtATime';
import { useShowError } from '@/elements/useShowError';
import { useVisit } from '@/elements/visit/VisitProvider';
import { pickPhoto } from '@/platform/camera/photos';
import { deleteOnAbort } from '@/platform/files/withTempFile';
import { type DischargePhoto, preparePhoto } from './preparePhoto';
import { trackDischargeAnalyzer } from './trackDischargeAnalyzer';

/** The photo to analyse, from the camera or the gallery. */
export const useDischargePhoto = () => {
  const { i18n, t } = useI18n('period_tracker');
  const [photo, setPhoto] = useState<DischargePhoto>();
  const [isCameraShown, setCameraShown] = useState(false);
  const { run, isBusy: isPicking } = useOneAtATime();
  const visit = useVisit();
  const showError = useShowError();

  const attach = (prepared: DischargePhoto) => {
    for (const uri of Object.values(prepared)) deleteOnAbort(visit.signal, uri);
    setPhoto(prepared);
    trackDischargeAnalyzer('_photo_attached');
  };

  return {
    photo,
    attach,
    removePhoto: () => setPhoto(undefined),

    isCameraShown,
    openCamera: () => {
      trackDischargeAnalyzer('_take_photo_button_click');
      setCameraShown(true);
    },
    closeCamera: () => setCameraShown(false),

    isPicking,
    pickFromGallery: () =>
      run(async () => {
        trackDischargeAnalyzer('_take_choose_from_gallery_button_click');
        try {
          const picked = await pickPhoto();
          if (!picked) return;
          const prepared = await preparePhoto(picked.uri);
          visit.throwIfEnded();
          attach(prepared);
        } catch (error) {
          showError(error, i18n.t('texts.oops'), t('discharge_analyzer.photo_selection_failed'));
        }
      }),
  };
};
