import { requestCameraPermission } from '@/device/permissions/requestCameraPermission';
import { useVisit } from '@/elements/visit/Place';
import { pickPhoto, shootPhoto } from '@/platform/camera/photos';
import type { Photo } from '@/platform/camera/types';
import { lendUntil } from '@/platform/files/lendFile';

/** Each gives the address of a photo, which is good until the page closes; nothing when the person chose none. */
export const useFacePhotos = () => {
  const { signal } = useVisit();
  const lend = (photo: Photo | undefined) => {
    if (photo) lendUntil(signal, photo.uri);
    return photo?.uri;
  };
  return {
    takeFace: async () => ((await requestCameraPermission()) ? lend(await shootPhoto('front')) : undefined),
    /** The phone's own window for choosing a photo needs no permission. */
    pickFace: async () => lend(await pickPhoto()),
  };
};
