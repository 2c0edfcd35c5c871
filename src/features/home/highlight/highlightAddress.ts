import { reportError } from '@/platform/errorReports/reportError';

/** All values of each key, in order. A key without "=" has `undefined`. */
type Query = Map<string, (string | undefined)[]>;

const read = (text: string) => decodeURIComponent(text.replaceAll('+', ' '));

const queryOf = (address: string) => {
  const [, text = ''] = /^[^?#]*\?([^#]*)/.exec(address) ?? [];
  const query: Query = new Map();
  for (const part of text.split('&').filter(Boolean)) {
    const [, key = '', value] = /^([^=]*)=?(.*)$/s.exec(part) ?? [];
    const name = read(key);
    query.set(name, [...(query.get(name) ?? []), part.includes('=') ? read(value ?? '') : undefined]);
  }
  return query;
};

const write = (text: string) =>
  encodeURIComponent(text).replace(/[!'()*]/g, (sign) => `%${sign.charCodeAt(0).toString(16).toUpperCase()}`);

/**
 * The URL of a campaign's web page, with `in_app=true`. `link` is the URL by which the user came here: its query parameters
 * replace the page's own. If either can't be decoded, the page's URL stays as it is.
 */
export const highlightAddress = (page: string, link = '') => {
  try {
    // A link is decoded only once on its way here, but may have been encoded twice.
    const cameFrom = /^https?:\/\//i.test(link) ? link : decodeURIComponent(link);
    const query = new Map([...queryOf(page), ...queryOf(cameFrom), ['in_app', ['true']] as const]);
    const parts = [...query.keys()]
      .sort()
      .flatMap((key) =>
        (query.get(key) ?? []).map((value) => (value === undefined ? write(key) : `${write(key)}=${write(value)}`)),
      );
    const [, address = '', fragment = ''] = /^([^?#]*)[^#]*(#.*)?$/s.exec(page) ?? [];
    return `${address}?${parts.join('&')}${fragment}`;
  } catch (error) {
    reportError(error, { unless: 'URIError' });
    return page;
  }
};
