import { shrinkPhoto } from '@/platform/camera/photos';
import { deleteSoon } from '@/platform/files/withTempFile';

export type DischargePhoto = {
  /** Sharp enough to be looked at by the service. */
  upload: string;
  /** What the page shows. */
  preview: string;
};

/** Small copies, which take the photo's place. */
export const preparePhoto = async (uri: string): Promise<DischargePhoto> => {
  const { uri: upload } = await shrinkPhoto(uri, { width: 2048, height: 2048 }, 0.9);
  const { uri: preview } = await shrinkPhoto(upload, { width: 800, height: 800 }, 0.85);
  deleteSoon(uri);
  return { upload, preview };
};
