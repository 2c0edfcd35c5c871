import { reportError } from '../errorReports/reportError';
import 'expo';

declare global {
  var __loadBundleAsync: (path: string) => Promise<void>;
}

const fetchAhead = (file: string) => {
  const link = document.createElement('link');
  Object.assign(link, { rel: 'preload', as: 'script', href: file });
  document.head.append(link);
};

const loadFile = globalThis.__loadBundleAsync;

/**
 * A page's code comes in several files (tools/browser-files.js): all are fetched at once, but the page's own, the last one,
 * runs when the others have run. A page that started without them could not be started again.
 */
globalThis.__loadBundleAsync = async (names) => {
  const shared = names.split(' ');
  const own = shared.pop() ?? '';
  if (shared.length > 0) fetchAhead(own);
  await Promise.all(shared.map(loadFile));
  // The browser hands out a failed fetch ahead once more, even if the line is back by then.
  await loadFile(own).catch((error) => {
    reportError(error);
    return loadFile(own);
  });
};
