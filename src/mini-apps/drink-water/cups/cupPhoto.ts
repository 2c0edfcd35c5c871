import { cropPhoto, shrinkPhoto } from '@/platform/camera/photos';
import type { Photo } from '@/platform/camera/types';
import { reportError } from '@/platform/errorReports/reportError';
import { squareInFrame, squareInMiddle } from './photoSquares';

/** Of a cup's picture, in pixels. */
const MAX_IMAGE_SIZE = 400;

const finish = async (uri: string) => {
  try {
    return (await shrinkPhoto(uri, { width: MAX_IMAGE_SIZE, height: MAX_IMAGE_SIZE }, 0.7)).uri;
  } catch (error) {
    reportError(error);
    return uri;
  }
};

/** The address of a small picture. */
export const prepareTakenPhoto = async ({ uri, width, height }: Photo) => {
  const box = { width: Math.round(0.9 * width), height: Math.round(0.9 * height) };
  const small = await shrinkPhoto(uri, box, 0.95);
  const { uri: square } = await cropPhoto(small.uri, squareInFrame(small));
  return finish(square);
};

/** The same of one of the phone's own photos; whole, if it can't be cut. */
export const preparePickedPhoto = async (photo: Photo) => {
  const square = await cropPhoto(photo.uri, squareInMiddle(photo)).catch(reportError);
  return finish((square ?? photo).uri);
};
