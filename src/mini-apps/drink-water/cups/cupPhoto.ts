import { cropPhoto, shrinkPhoto } from '@/platform/camera/photos';
import type { Photo } from '@/platform/camera/types';
import { reportError } from '@/platform/errorReports/reportError';
import { squareInFrame, squareInMiddle } from './photoSquares';

/** Width and height in pixels. */
const MAX_IMAGE_SIZE = 400;

const finish = async (uri: string) => {
  try {
    return (await shrinkPhoto(uri, { width: MAX_IMAGE_SIZE, height: MAX_IMAGE_SIZE }, 0.7)).uri;
  } catch (error) {
    reportError(error);
    return uri;
  }
};

/** Crops a photo from the camera to the frame and shrinks it. Resolves to the URI of the new file. */
export const prepareTakenPhoto = async ({ uri, width, height }: Photo) => {
  const box = { width: Math.round(0.9 * width), height: Math.round(0.9 * height) };
  const small = await shrinkPhoto(uri, box, 0.95);
  const { uri: square } = await cropPhoto(small.uri, squareInFrame(small));
  return finish(square);
};

/** Does the same with a photo from the gallery. If cropping fails, the whole photo is used. */
export const preparePickedPhoto = async (photo: Photo) => {
  const square = await cropPhoto(photo.uri, squareInMiddle(photo)).catch(reportError);
  return finish((square ?? photo).uri);
};
