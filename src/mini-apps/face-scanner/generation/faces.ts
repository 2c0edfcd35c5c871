import { requestCameraPermission } from '@/device/permissions/requestCameraPermission';
import { pickPhoto, shootPhoto, shrinkPhoto } from '@/platform/camera/photos';
import { readBase64 } from '@/platform/files/files';
import { lendFile } from '@/platform/files/lendFile';

/** Where the photo lies on the phone; nothing when the person took none. */
export const takeFace = async () => {
  if (!(await requestCameraPermission())) return undefined;
  return (await shootPhoto('front'))?.uri;
};

/** The phone's own window for choosing a photo needs no permission. */
export const pickFace = async () => (await pickPhoto())?.uri;

/** As the scanner takes photos: a JPEG in Base64, small enough to be sent from anywhere. */
export const prepareFace = async (uri: string) => {
  const small = await shrinkPhoto(uri, { width: 1024, height: 1024 }, 0.8);
  return lendFile(small.uri, readBase64);
};
