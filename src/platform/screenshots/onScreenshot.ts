import { addScreenshotListener } from 'expo-screen-capture';

/** The person has taken a picture of the screen. */
export const onScreenshot = (listener: () => void) => {
  const subscription = addScreenshotListener(listener);
  return () => subscription.remove();
};
