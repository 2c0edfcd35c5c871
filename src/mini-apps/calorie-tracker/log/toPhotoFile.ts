import type { LocalFile } from '@/platform/files/types';

const TYPES: Record<string, string> = {
  png: 'image/png',
  gif: 'image/gif',
  bmp: 'image/bmp',
  webp: 'image/webp',
  tiff: 'image/tiff',
  tif: 'image/tiff',
  svg: 'image/svg+xml',
  ico: 'image/x-icon',
  heic: 'image/heic',
  heif: 'image/heif',
};

const lastPart = (uri: string) => uri.slice(uri.lastIndexOf('/') + 1);

/** A photo as a file for a form. It keeps its name on the phone. */
export const toPhotoFile = (uri: string, now: Date): LocalFile => {
  const [, extension = 'jpg'] = /\.([^.]*)$/.exec(lastPart(uri).toLowerCase()) ?? [];
  const [name] = uri.includes('/') ? lastPart(uri).split('?') : [];
  return {
    uri,
    name: name || `photo_${now.toISOString().replace(/[:.]/g, '-')}.${extension}`,
    mimeType: TYPES[extension] ?? 'image/jpeg',
  };
};

/** Like `toPhotoFile`, but with a name that no other upload has. */
export const toUploadFile = (uri: string, userId: string, now: Date): LocalFile => {
  const mark = Math.random().toString(36).slice(2, 10);
  const name = lastPart(uri).replace(/[^a-zA-Z0-9.-]/g, '_');
  return { ...toPhotoFile(uri, now), name: `${userId}_${now.getTime()}_${mark}_${name}` };
};
