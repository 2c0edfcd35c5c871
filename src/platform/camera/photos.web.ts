import { createBlobUri, readBlob } from '../files/blobUris';
import { drawPhoto } from './drawPhoto';
import { stripPhotoLocation } from './stripPhotoLocation';
import type { Box, Photo, Square } from './types';

export const shrinkPhoto = async (uri: string, box: Box, quality: number): Promise<Photo> =>
  drawPhoto({ picture: await readBlob(uri), box, quality });

export const cropPhoto = async (uri: string, square: Square): Promise<Photo> =>
  drawPhoto({ picture: await readBlob(uri), square, quality: 0.9 });

/** Opens the browser's file picker. In a phone's browser, `capture` opens the camera instead. */
const chooseFile = (capture?: string) =>
  new Promise<File | undefined>((done) => {
    const input = Object.assign(document.createElement('input'), { type: 'file', accept: 'image/*' });
    if (capture) input.setAttribute('capture', capture);
    input.addEventListener('change', () => done(input.files?.[0]));
    input.addEventListener('cancel', () => done(undefined));
    input.click();
  });

const photoIn = (file: File | undefined, box?: Box, quality?: number) =>
  file && stripPhotoLocation(createBlobUri(file), file.name, shrinkPhoto, box, quality);

export const pickPhoto = async (box?: Box, quality?: number) => photoIn(await chooseFile(), box, quality);

export const shootPhoto = async (facing: 'front' | 'back') =>
  photoIn(await chooseFile(facing === 'front' ? 'user' : 'environment'));

/** Nothing gets lost here: the page stays open behind the file picker. */
export const recoverLostPhoto = async (): Promise<Photo | undefined> => undefined;
