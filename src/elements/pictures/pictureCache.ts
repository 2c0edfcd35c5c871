import { createContext, useContext } from 'react';
import { TAVORO_CDN_URL } from '@/base/config';

/** Whether the pictures inside may show the user: only the app's own drawings are then stored on the phone. */
export const PrivatePicturesContext = createContext(false);

/** The `cachePolicy` of a picture. */
export const usePictureCachePolicy = (source: unknown) => {
  const arePrivate = useContext(PrivatePicturesContext);
  const isDrawing = typeof source !== 'string' || source.startsWith(`${TAVORO_CDN_URL}/`);
  return arePrivate && !isDrawing ? 'memory' : 'disk';
};
