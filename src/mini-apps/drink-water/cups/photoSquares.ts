import { DEVICE_HEIGHT, DEVICE_WIDTH } from '@/base/config';

/** The side of the frame on the camera's screen, in points. */
export const CAMERA_FRAME_SIZE = 400;

type Size = { width: number; height: number };

const middle = ({ width, height }: Size, side: number) => ({
  x: Math.round((width - side) / 2),
  y: Math.round((height - side) / 2),
  side: Math.round(side),
});

/** The part of the photo that was inside the frame. The preview fills the window, which cuts off the photo's edges. */
export const squareInFrame = (photo: Size, window: Size = { width: DEVICE_WIDTH, height: DEVICE_HEIGHT }) => {
  const seen = Math.min(photo.width, (photo.height * window.width) / window.height);
  const side = (CAMERA_FRAME_SIZE / window.width) * seen;
  return middle(photo, Math.min(side, photo.width, photo.height));
};

export const squareInMiddle = (photo: Size) => middle(photo, Math.min(photo.width, photo.height));
