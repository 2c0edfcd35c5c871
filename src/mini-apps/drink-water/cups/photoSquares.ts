import { DEVICE_HEIGHT, DEVICE_WIDTH } from '@/base/config';

/** The square that the person aims with, in points of the screen. */
export const CAMERA_FRAME_SIZE = 400;

type Size = { width: number; height: number };

const middle = ({ width, height }: Size, side: number) => ({
  x: Math.round((width - side) / 2),
  y: Math.round((height - side) / 2),
  side: Math.round(side),
});

/** What lay in the frame, while the photo filled the window and lost its edges there. Never more than there is. */
export const squareInFrame = (photo: Size, window: Size = { width: DEVICE_WIDTH, height: DEVICE_HEIGHT }) => {
  const seen = Math.min(photo.width, (photo.height * window.width) / window.height);
  const side = (CAMERA_FRAME_SIZE / window.width) * seen;
  return middle(photo, Math.min(side, photo.width, photo.height));
};

export const squareInMiddle = (photo: Size) => middle(photo, Math.min(photo.width, photo.height));
