import { ExpectedError } from '../errorReports/reportError';
import { lendContent } from '../files/lentContent';
import { drawPhoto } from './drawPhoto';
import type { Box, Photo, Square } from './types';
import { withoutPlace } from './withoutPlace';

const read = async (uri: string) => (await fetch(uri)).blob();

export const shrinkPhoto = async (uri: string, box: Box, quality: number): Promise<Photo> =>
  drawPhoto({ picture: await read(uri), box, quality });

export const cropPhoto = async (uri: string, square: Square): Promise<Photo> =>
  drawPhoto({ picture: await read(uri), square, quality: 0.9 });

const sizeOf = (uri: string) =>
  new Promise<{ width: number; height: number }>((done, fail) => {
    const image = new Image();
    image.addEventListener('load', () => done({ width: image.naturalWidth, height: image.naturalHeight }));
    image.addEventListener('error', () => fail(new ExpectedError('The file is no picture that this browser knows')));
    image.src = uri;
  });

/** The browser's own window for choosing a file; in a phone's browser, `capture` makes it the camera. */
const chooseFile = (capture?: string) =>
  new Promise<File | undefined>((done) => {
    const input = document.createElement('input');
    Object.assign(input, { type: 'file', accept: 'image/*' });
    if (capture) input.setAttribute('capture', capture);
    input.addEventListener('change', () => done(input.files?.[0]));
    input.addEventListener('cancel', () => done(undefined));
    input.click();
  });

const choosePhoto = async (capture?: string): Promise<Photo | undefined> => {
  const file = await chooseFile(capture);
  if (!file) return undefined;
  const uri = lendContent(file);
  return withoutPlace({ uri, ...(await sizeOf(uri)), file: { name: file.name } }, shrinkPhoto);
};

export const pickPhoto = () => choosePhoto();

export const shootPhoto = (facing: 'front' | 'back') => choosePhoto(facing === 'front' ? 'user' : 'environment');

/** A page stays open behind the browser's window. */
export const takeLostPhoto = async (): Promise<Photo | undefined> => undefined;
