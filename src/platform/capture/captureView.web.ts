import type { View } from 'react-native';
import { createBlobUri } from '../files/blobUris';

/** In pixels: elements closer than this below the view may affect its layout, and are copied too. */
const MARGIN = 300;

export const captureView = async (view: View): Promise<string> => {
  const { default: draw } = await import('html2canvas-pro');
  const element = view as unknown as HTMLElement;
  const end = element.getBoundingClientRect().bottom + MARGIN;
  // The library copies the whole document first. Leaving out other windows and all that is far below can save seconds.
  const isElsewhere = (piece: Element) =>
    piece.getBoundingClientRect().top > end || (piece.parentElement === document.body && !piece.contains(element));
  const canvas = await draw(element, {
    useCORS: true,
    backgroundColor: null,
    logging: false,
    ignoreElements: isElsewhere,
  });
  const png = await new Promise<Blob | null>((done) => canvas.toBlob(done));
  if (!png) throw new Error('The picture could not be written');
  return createBlobUri(png);
};
