import { requestCameraPermission } from '@/device/permissions/requestCameraPermission';
import { pickPhoto, shootPhoto, shrinkPhoto } from '@/platform/camera/photos';
import type { Photo } from '@/platform/camera/types';
import type { LocalFile } from '@/platform/files/files';
import { pickPdf } from '@/platform/files/pickPdf';

export type AttachmentSource = 'camera' | 'gallery' | 'file';

/** The assistant reads no more of a picture. */
const LARGEST = { width: 1500, height: 2000 };
const QUALITY = 0.7;

const shrink = async (photo: Photo | undefined, name: string): Promise<LocalFile | undefined> => {
  if (!photo) return undefined;
  const { uri } = await shrinkPhoto(photo.uri, LARGEST, QUALITY);
  return { uri, name: `${name}_${Date.now()}.jpg`, mimeType: 'image/jpeg' };
};

/** Lets the person choose a file to send; nothing when they change their mind. */
export const chooseAttachment: Record<AttachmentSource, () => Promise<LocalFile | undefined>> = {
  camera: async () => ((await requestCameraPermission()) ? shrink(await shootPhoto('back'), 'photo') : undefined),
  gallery: async () => shrink(await pickPhoto(), 'image'),
  file: pickPdf,
};
