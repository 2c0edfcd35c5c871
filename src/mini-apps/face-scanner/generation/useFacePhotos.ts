import { captureAnalyticsEvent } from '@/base/analytics/captureAnalyticsEvent';
import type { EventProperties } from '@/base/analytics/withLinkTags';
import { useI18n } from '@/base/texts/useI18n';
import { requestCameraPermission } from '@/device/permissions/requestCameraPermission';
import { useOneAtATime } from '@/elements/useOneAtATime';
import { useShowError } from '@/elements/useShowError';
import { useVisit } from '@/elements/visit/VisitProvider';
import { pickPhoto, shootPhoto } from '@/platform/camera/photos';
import { deleteOnAbort } from '@/platform/files/withTempFile';

/** The two sources of a photo, as analytics events name them. */
export type PhotoSource = 'take_photo' | 'gallery';

/**
 * Lets the user take or choose a photo, which is deleted after the page closes. `name` is the tool's name in analytics events.
 */
export const useFacePhotos = (name: string) => {
  const { i18n, t } = useI18n('face_skin_scanner');
  const { signal } = useVisit();
  const showError = useShowError();
  const { run } = useOneAtATime();
  return (source: PhotoSource, onPhoto: (uri: string) => void, properties?: EventProperties) =>
    run(async () => {
      captureAnalyticsEvent(`face_skin_scanner_${name}_${source}`, properties);
      const isNew = source === 'take_photo';
      // The phone's photo picker needs no permission.
      if (isNew && !(await requestCameraPermission())) return;
      const chosen = isNew ? shootPhoto('front') : pickPhoto();
      const photo = await chosen.catch((error) => showError(error, i18n.t('texts.oops'), t('photo_failed')));
      if (!photo) return;
      deleteOnAbort(signal, photo.uri);
      onPhoto(photo.uri);
    });
};
