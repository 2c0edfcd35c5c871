import { createContext, useContext } from 'react';
import { TAVORO_CDN_URL } from '@/base/config';

/** Whether the pictures in it may show somebody: they aren't kept on the phone, only the app's own drawings are. */
export const PrivatePicturesContext = createContext(false);

/** How long a picture is kept once it was seen. */
export const usePictureCachePolicy = (source: unknown) => {
  const arePrivate = useContext(PrivatePicturesContext);
  const isDrawing = typeof source !== 'string' || source.startsWith(`${TAVORO_CDN_URL}/`);
  return arePrivate && !isDrawing ? 'memory' : 'disk';
};
