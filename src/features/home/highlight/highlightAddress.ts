import { reportError } from '@/platform/errorReports/reportError';

/** Every value of a key, in order. A key without "=" has none. */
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
 * The web page of a campaign, told that it is shown inside the app. A link that led here brings the address that it came
 * from: what its query says holds over the page's own. An address that can't be read changes nothing.
 */
export const highlightAddress = (page: string, link = '') => {
  try {
    // Links are decoded once on their way; an address that was encoded twice still counts.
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
