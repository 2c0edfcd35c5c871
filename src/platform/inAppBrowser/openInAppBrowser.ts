import { parseHttpUrl } from '../webPage/parseHttpUrl';

/** Opens a web page over the app, with the browser's own toolbar. Does nothing for other URLs. */
export const openInAppBrowser = async (url: string): Promise<void> => {
  const address = parseHttpUrl(url);
  if (!address) return;
  const { getCustomTabsSupportingBrowsersAsync, openBrowserAsync } = await import('expo-web-browser');
  // Without the browser's name, Android would hand a page of our own site back to the app, which handles such links.
  const { preferredBrowserPackage, browserPackages } = await getCustomTabsSupportingBrowsersAsync();
  await openBrowserAsync(address, { browserPackage: preferredBrowserPackage ?? browserPackages[0] });
};
