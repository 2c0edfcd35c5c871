import { parseHttpUrl } from '../webPage/parseHttpUrl';

/** Shows a page of the web over the app, with the browser's own bar. Other addresses open nothing. */
export const openInAppBrowser = async (url: string): Promise<void> => {
  const address = parseHttpUrl(url);
  if (!address) return;
  const { getCustomTabsSupportingBrowsersAsync, openBrowserAsync } = await import('expo-web-browser');
  // Named, or the system hands a page of our own site back to the app, which has a right to its links.
  const { preferredBrowserPackage, browserPackages } = await getCustomTabsSupportingBrowsersAsync();
  await openBrowserAsync(address, { browserPackage: preferredBrowserPackage ?? browserPackages[0] });
};
