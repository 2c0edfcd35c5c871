import { requestCameraPermission } from '@/device/permissions/requestCameraPermission';
import { pickPhoto, shootPhoto, shrinkPhoto } from '@/platform/camera/photos';
import type { Photo } from '@/platform/camera/types';
import { reportError } from '@/platform/errorReports/reportError';
import { pickPdf } from '@/platform/files/pickPdf';
import type { LocalFile } from '@/platform/files/types';
import { deleteSoon } from '@/platform/files/withTempFile';
import { withTimeout } from '@/platform/waiting/withTimeout';

export type AttachmentSource = 'camera' | 'gallery' | 'file';

export type ReportFile = LocalFile & { source: AttachmentSource };

/** The assistant makes no use of larger pictures. */
const MAX_SIZE = { width: 1500, height: 2000 };
const QUALITY = 0.7;

/** After this time the photo is sent in its original size. */
const SHRINK_TIMEOUT_MS = 30_000;

const prepare = async (photo: Photo | undefined): Promise<LocalFile | undefined> => {
  if (!photo) return undefined;
  const file = { name: photo.name ?? `photo_${Date.now()}.jpg`, mimeType: 'image/jpeg' };
  const small = await withTimeout(SHRINK_TIMEOUT_MS, shrinkPhoto(photo.uri, MAX_SIZE, QUALITY)).catch(reportError);
  // A photo that can't be shrunk is sent as it is.
  if (!small) return { ...file, uri: photo.uri };
  deleteSoon(photo.uri);
  return { ...file, uri: small.uri };
};

/** Lets the user choose a file to send. `undefined` if they cancel. */
export const chooseAttachment: Record<AttachmentSource, () => Promise<LocalFile | undefined>> = {
  camera: async () => ((await requestCameraPermission()) ? prepare(await shootPhoto('back')) : undefined),
  gallery: async () => prepare(await pickPhoto()),
  file: pickPdf,
};
