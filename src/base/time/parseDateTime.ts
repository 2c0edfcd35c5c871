import { isValid } from 'date-fns/isValid';
import { parseISO } from 'date-fns/parseISO';

const HAS_ZONE = /:\d\d.*(Z|[+-]\d\d(:?\d\d)?)$/;

/**
 * Parses a service's time, in ISO or in Ruby's format ("2025-03-14 08:00:00 +0700", "... UTC"), also with a one-digit hour. A
 * phone's `Date` can't parse all of these. `zone`, such as "+07:00", is used if the text has none; the default is the phone's.
 * Returns `undefined` if the text is no time.
 */
export const parseDateTime = (text: string | undefined, zone = '') => {
  const iso = String(text ?? '')
    .trim()
    .replace(/ (?=\d:)/, ' 0')
    .replace(/ UTC$/, 'Z')
    .replace(/ (?=[+-]\d{4}$)/, '');
  const moment = parseISO(HAS_ZONE.test(iso) ? iso : iso + zone);
  return isValid(moment) ? moment : undefined;
};
