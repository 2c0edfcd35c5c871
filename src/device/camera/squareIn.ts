type Size = { width: number; height: number };

/**
 * The middle of a photo as wide as what the person saw of it: the preview fills the window and cuts off the rest. Never
 * more than there is, whichever way the window lies.
 */
export const squareIn = ({ width, height }: Size, window: Size) => {
  const side = Math.min(width, height, (height * window.width) / window.height);
  return { x: Math.round((width - side) / 2), y: Math.round((height - side) / 2), side: Math.round(side) };
};
