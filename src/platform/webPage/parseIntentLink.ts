import { tryDecodeUri } from '../links/tryDecodeUri';
import { parseHttpUrl } from './parseHttpUrl';

/**
 * Web pages link to other apps, such as a bank's or a messenger's, by URLs that only browsers understand:
 * "intent://pay?id=1#Intent;scheme=bank;package=com.bank;S.browser_fallback_url=https%3A%2F%2Fbank.example;end".
 * Returns the app's own link, and the page to open if no app takes that. Any other URL is returned unchanged.
 */
export const parseIntentLink = (address: string): { url: string; fallback?: string } => {
  const [, rest, settings] = /^intent:(.*?)#Intent;(.*)$/is.exec(address) ?? [];
  const setting = (name: string) =>
    settings
      ?.split(';')
      .find((part) => part.startsWith(`${name}=`))
      ?.slice(name.length + 1);
  const scheme = setting('scheme');
  if (!scheme) return { url: address };
  return { url: `${scheme}:${rest}`, fallback: parseHttpUrl(tryDecodeUri(setting('S.browser_fallback_url') ?? '')) };
};
