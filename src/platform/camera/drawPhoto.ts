import { ExpectedError } from '../errorReports/reportError';
import type { Box, Photo, Square } from './types';

type Drawing = { file: Blob; quality: number; square?: Square; box?: Box };

type Answer = { photo?: { file: Blob; width: number; height: number }; error?: string };

/** Runs beside the page, which would stand still for as long as a large photo takes. */
const WORK = `
onmessage = async ({ data: { file, quality, square, box } }) => {
  try {
    const image = await createImageBitmap(file);
    const { x, y, width, height } = square
      ? { x: square.x, y: square.y, width: square.side, height: square.side }
      : { x: 0, y: 0, width: image.width, height: image.height };
    const factor = box ? Math.min(1, box.width / width, (box.height ?? height) / height) : 1;
    const canvas = new OffscreenCanvas(Math.round(width * factor), Math.round(height * factor));
    const context = canvas.getContext('2d');
    // What was transparent would come out black.
    context.fillStyle = 'white';
    context.fillRect(0, 0, canvas.width, canvas.height);
    context.imageSmoothingQuality = 'high';
    context.drawImage(image, x, y, width, height, 0, 0, canvas.width, canvas.height);
    const drawn = await canvas.convertToBlob({ type: 'image/jpeg', quality });
    postMessage({ photo: { file: drawn, width: canvas.width, height: canvas.height } });
  } catch (error) {
    postMessage({ error: String(error) });
  }
};`;

/** Draws a photo anew as a JPEG: a part of it, or smaller. */
export const drawPhoto = async (drawing: Drawing): Promise<Photo> => {
  const code = URL.createObjectURL(new Blob([WORK], { type: 'text/javascript' }));
  const worker = new Worker(code);
  const { photo, error } = await new Promise<Answer>((done) => {
    worker.addEventListener('message', ({ data }) => done(data));
    worker.addEventListener('error', ({ message }) => done({ error: message }));
    worker.postMessage(drawing);
  });
  worker.terminate();
  URL.revokeObjectURL(code);
  if (!photo) throw new ExpectedError(`The photo can't be drawn: ${error}`);
  return { uri: URL.createObjectURL(photo.file), width: photo.width, height: photo.height };
};
