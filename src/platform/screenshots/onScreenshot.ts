import { addScreenshotListener } from 'expo-screen-capture';

/**
 * The person has taken a picture of the screen. Before Android 14 only an app that may look through all photos would hear
 * of it; this one doesn't ask for that.
 */
export const onScreenshot = (listener: () => void) => {
  const subscription = addScreenshotListener(listener);
  return () => subscription.remove();
};
