import { showLinkingAlert } from './showLinkingAlert';
import { tryOpenLink } from './tryOpenLink';

/** Opens a link in the app that it belongs to. Does nothing if that app isn't installed. */
export const openExternalLink = async (url: string) => {
  if ((await tryOpenLink(url)) === 'failed') showLinkingAlert();
};
