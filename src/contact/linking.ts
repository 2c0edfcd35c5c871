import { showLinkingAlert } from './showLinkingAlert';
import { tryOpenLink } from './tryOpenLink';

/** Opens a messenger or store link. `problem` selects the alert for a link that fails to open. */
export const linking = async (url: string, problem?: Parameters<typeof showLinkingAlert>[0]) => {
  const outcome = await tryOpenLink(url);
  if (outcome === 'unsupported') showLinkingAlert();
  if (outcome === 'failed') showLinkingAlert(problem);
};
