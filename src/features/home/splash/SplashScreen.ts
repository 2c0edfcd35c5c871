import { later } from '@/elements/later';
import type { SplashProps } from './SplashWindow';

/** All that a splash is drawn with. */
export const loadSplash = async () => {
  const [{ SplashWindow }] = await Promise.all([import('./SplashWindow'), import('@/elements/modal/ModalWindow')]);
  return SplashWindow;
};

export const SplashScreen = later<SplashProps>(loadSplash);
