import { webAddress } from '../webPage/webAddress';

/** Shows a page of the web over the app, with the browser's own bar. Other addresses open nothing. */
export const openInAppBrowser = async (url: string): Promise<void> => {
  const address = webAddress(url);
  if (!address) return;
  const { openBrowserAsync } = await import('expo-web-browser');
  await openBrowserAsync(address);
};
