type Size = { width: number; height: number };

/**
 * The square in the middle of a photo, as wide as the part that the user saw: the preview fills the window and cuts off the
 * rest. It always fits into the photo, whatever the orientation.
 */
export const squareIn = ({ width, height }: Size, window: Size) => {
  const side = Math.min(width, height, (height * window.width) / window.height);
  return { x: Math.round((width - side) / 2), y: Math.round((height - side) / 2), side: Math.round(side) };
};
