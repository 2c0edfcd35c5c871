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

/** The assistant reads no more of a picture. */
const MAX_SIZE = { width: 1500, height: 2000 };
const QUALITY = 0.7;

/** Longer than this, in milliseconds, nobody waits for a smaller picture. */
const SHRINK_TIMEOUT_MS = 30_000;

const prepare = async (photo: Photo | undefined): Promise<LocalFile | undefined> => {
  if (!photo) return undefined;
  const file = { name: photo.name ?? `photo_${Date.now()}.jpg`, mimeType: 'image/jpeg' };
  const small = await withTimeout(SHRINK_TIMEOUT_MS, shrinkPhoto(photo.uri, MAX_SIZE, QUALITY)).catch(reportError);
  // One that can't be made smaller is sent as it is.
  if (!small) return { ...file, uri: photo.uri };
  deleteSoon(photo.uri);
  return { ...file, uri: small.uri };
};

/** Lets the person choose a file to send; nothing when they change their mind. */
export const chooseAttachment: Record<AttachmentSource, () => Promise<LocalFile | undefined>> = {
  camera: async () => ((await requestCameraPermission()) ? prepare(await shootPhoto('back')) : undefined),
  gallery: async () => prepare(await pickPhoto()),
  file: pickPdf,
};
