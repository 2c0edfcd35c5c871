import { shrinkPhoto } from '@/platform/camera/photos';
import { deleteSoon } from '@/platform/files/withTempFile';

export type DischargePhoto = {
  /** Large enough for the analysis. */
  upload: string;
  /** A smaller copy for the page. */
  preview: string;
};

/** Makes two smaller copies of a photo, and deletes the original soon after. */
export const preparePhoto = async (uri: string): Promise<DischargePhoto> => {
  const { uri: upload } = await shrinkPhoto(uri, { width: 2048, height: 2048 }, 0.9);
  const { uri: preview } = await shrinkPhoto(upload, { width: 800, height: 800 }, 0.85);
  deleteSoon(uri);
  return { upload, preview };
};
