import { withTempFile } from '../files/withTempFile';
import type { Box, Photo } from './types';

/** As much as anybody looks at, and what a phone can draw at once. */
const LARGEST = { width: 3000, height: 3000 };

type Shrink = (uri: string, box: Box, quality: number) => Promise<Photo>;

/** Phones note in a photo where it was taken. Drawn anew it says nothing of that to whoever gets it. */
export const stripPhotoLocation = async (
  uri: string,
  name: string | null | undefined,
  shrink: Shrink,
): Promise<Photo> => ({
  ...(await withTempFile(uri, () => shrink(uri, LARGEST, 0.85))),
  name: name?.replace(/(\.\w+)?$/, '.jpg'),
});
