import { tryDecodeUri } from '../links/tryDecodeUri';
import { parseHttpUrl } from './parseHttpUrl';

/**
 * Pages name another app's link in the way that only browsers understand, such as a bank's or a messenger's:
 * "intent://pay?id=1#Intent;scheme=bank;package=com.bank;S.browser_fallback_url=https%3A%2F%2Fbank.example;end".
 * This is the link itself, and the page to open where nobody takes it. Any other address stays as it is.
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
