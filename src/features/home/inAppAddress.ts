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
 * The URL in a link's parameter, with `in_app=true`. `undefined` if it isn't a web page. The parameter is decoded only once on
 * its way here, but may have been encoded twice.
 */
export const inAppAddress = (text: string) => {
  const address = parse(/^https?:\/\//i.test(text) ? text : (tryDecodeUri(text) ?? text));
  if (!address || !['http:', 'https:'].includes(address.protocol)) return undefined;
  if (!address.searchParams.has('in_app')) address.searchParams.append('in_app', 'true');
  return address.href;
};
