import { Directory, Paths } from 'expo-file-system';
import { type TurboModule, TurboModuleRegistry } from 'react-native';
import { fastRecord } from '../storage/fastRecord';

/** The system has one store of cookies, for the app's own requests and for its web pages. */
type Networking = TurboModule & { clearCookies: (done: (hadAny: boolean) => void) => void };

type WebViews = TurboModule & { clearStorage: () => void };

const areLeft = fastRecord('web_pages_left', false);

/** Where the web view stores the pages and their data. */
const folders = () => [
  new Directory(Paths.document.parentDirectory, 'app_webview'),
  new Directory(Paths.cache, 'WebView'),
];

/** The pages' cookies and storage are deleted at once, and the files of the web view's cache at the app's next start. */
export const clearWebPageData = async (): Promise<void> => {
  areLeft.write(true);
  TurboModuleRegistry.getEnforcing<WebViews>('WebViews').clearStorage();
  const networking = TurboModuleRegistry.getEnforcing<Networking>('Networking');
  await new Promise((done) => networking.clearCookies(done));
};

/** Call this when the app starts, before it shows a web page. */
export const clearRemainingWebPageData = () => {
  if (!areLeft.read()) return;
  for (const folder of folders()) if (folder.exists) folder.delete();
  areLeft.remove();
};
