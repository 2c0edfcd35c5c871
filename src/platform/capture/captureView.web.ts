import type { View } from 'react-native';
import { createBlobUri } from '../files/blobUris';

/** Close below the picture's edge things still hold up what is in it. */
const MARGIN = 300;

export const captureView = async (view: View): Promise<string> => {
  const { default: draw } = await import('html2canvas-pro');
  const element = view as unknown as HTMLElement;
  const end = element.getBoundingClientRect().bottom + MARGIN;
  // The whole document is copied first. What is in another window, or far down a long page, can take seconds of that.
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
