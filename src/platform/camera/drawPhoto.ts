import { ExpectedError } from '../errorReports/reportError';
import { createBlobUri } from '../files/blobUris';
import type { Box, Photo, Square } from './types';

type Drawing = { picture: Blob | ImageBitmap; quality: number; square?: Square; box?: Box };

type Answer = { photo?: { file: Blob; width: number; height: number }; error?: string };

/** The code of a worker: on the page itself, a large photo would block everything. */
const WORK = `
onmessage = async ({ data: { picture, quality, square, box }, ports: [answer] }) => {
  try {
    const image = await createImageBitmap(picture);
    const { x, y, width, height } = square
      ? { x: square.x, y: square.y, width: square.side, height: square.side }
      : { x: 0, y: 0, width: image.width, height: image.height };
    const factor = box ? Math.min(box.share ?? 1, (box.width ?? width) / width, (box.height ?? height) / height) : 1;
    const canvas = new OffscreenCanvas(Math.round(width * factor), Math.round(height * factor));
    const context = canvas.getContext('2d');
    // Otherwise transparent parts would become black.
    context.fillStyle = 'white';
    context.fillRect(0, 0, canvas.width, canvas.height);
    context.imageSmoothingQuality = 'high';
    context.drawImage(image, x, y, width, height, 0, 0, canvas.width, canvas.height);
    const drawn = await canvas.convertToBlob({ type: 'image/jpeg', quality });
    answer.postMessage({ photo: { file: drawn, width: canvas.width, height: canvas.height } });
  } catch (error) {
    answer.postMessage({ error: String(error) });
  }
};`;

let worker: Worker | undefined;

/** Redraws a photo as a JPEG: only the part in `square`, and shrunk to fit into `box`. */
export const drawPhoto = async (drawing: Drawing): Promise<Photo> => {
  worker ??= new Worker(URL.createObjectURL(new Blob([WORK], { type: 'text/javascript' })));
  const { port1, port2 } = new MessageChannel();
  worker.postMessage(drawing, [port2]);
  const { photo, error } = await new Promise<Answer>((done) => {
    port1.onmessage = ({ data }) => done(data);
  });
  port1.close();
  if (!photo) throw new ExpectedError(`The photo can't be drawn: ${error}`);
  return { uri: createBlobUri(photo.file), width: photo.width, height: photo.height };
};
