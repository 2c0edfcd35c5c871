import { shrinkPhoto } from '@/platform/camera/photos';
import { readBase64 } from '@/platform/files/files';
import { withTempFile } from '@/platform/files/withTempFile';

/** As the scanner takes photos: a JPEG in Base64, small enough to be sent from anywhere. */
export const prepareFace = async (uri: string) => {
  const small = await shrinkPhoto(uri, { width: 1024, height: 1024 }, 0.8);
  return withTempFile(small.uri, readBase64);
};
