import { addScreenshotListener } from 'expo-screen-capture';

/** Only works from Android 14 on. Before that, it needs access to all photos, which the app doesn't ask for. */
export const onScreenshot = (listener: () => void) => {
  const subscription = addScreenshotListener(listener);
  return () => subscription.remove();
};
