import { webAddress } from '../webPage/webAddress';

/** Shows a page of the web over the app. Other addresses open nothing. */
export const openInAppBrowser = async (url: string): Promise<void> => {
  const address = webAddress(url);
  if (address) window.open(address, '_blank', 'noopener');
};
