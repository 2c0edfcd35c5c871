import { withTempFile } from '../files/withTempFile';
import type { Box, Photo } from './types';

/** Enough pixels for any screen, and few enough for a phone to draw at once. */
const LARGEST = { width: 3000, height: 3000 };

type Shrink = (uri: string, box: Box, quality: number) => Promise<Photo>;

/** Phones store in a photo where it was taken. A redrawn photo doesn't reveal that to those who get it. */
export const stripPhotoLocation = async (
  uri: string,
  name: string | null | undefined,
  shrink: Shrink,
  box: Box = LARGEST,
  quality = 0.85,
): Promise<Photo> => ({
  ...(await withTempFile(uri, () => shrink(uri, box, quality))),
  name: name?.replace(/(\.\w+)?$/, '.jpg'),
});
