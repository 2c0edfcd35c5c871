import { reportError } from '@/platform/errorReports/reportError';
import { canOpenLink, openLink } from '@/platform/links/links';

/** Opens a link in the app that it belongs to. Resolves to "unsupported" if there is none, and never rejects. */
export const tryOpenLink = async (url: string): Promise<'opened' | 'unsupported' | 'failed'> => {
  try {
    if (!(await canOpenLink(url))) return 'unsupported';
    await openLink(url);
    return 'opened';
  } catch (error) {
    reportError(error);
    return 'failed';
  }
};
