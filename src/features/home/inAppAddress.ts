import { reportError } from '@/platform/errorReports/reportError';
import { tryDecodeUri } from '@/platform/links/tryDecodeUri';

const parse = (text: string) => {
  try {
    return new URL(text);
  } catch (error) {
    return reportError(error, { unless: 'TypeError' });
  }
};

/**
 * The page that a link's parameter names, told that it is shown inside the app. Links are decoded once on their way; an
 * address that was encoded twice still counts. Nothing but web pages opens.
 */
export const inAppAddress = (text: string) => {
  const address = parse(/^https?:\/\//i.test(text) ? text : (tryDecodeUri(text) ?? text));
  if (!address || !['http:', 'https:'].includes(address.protocol)) return undefined;
  if (!address.searchParams.has('in_app')) address.searchParams.append('in_app', 'true');
  return address.href;
};
