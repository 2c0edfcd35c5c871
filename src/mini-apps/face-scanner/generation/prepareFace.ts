import { shrinkPhoto } from '@/platform/camera/photos';
import { readBase64 } from '@/platform/files/files';
import { withTempFile } from '@/platform/files/withTempFile';

/** Converts a photo for the scanner: to a JPEG in Base64 that is small enough for a slow connection. */
export const prepareFace = async (uri: string) => {
  const small = await shrinkPhoto(uri, { width: 1024, height: 1024 }, 0.8);
  return withTempFile(small.uri, readBase64);
};
