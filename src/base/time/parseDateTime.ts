import { isValid } from 'date-fns/isValid';
import { parseISO } from 'date-fns/parseISO';

const HAS_ZONE = /:\d\d.*(Z|[+-]\d\d(:?\d\d)?)$/;

/**
 * A time as services write it: as ISO does, or as Ruby does ("2025-03-14 08:00:00 +0700", "... UTC"), also with the hour in
 * one digit. A phone's own `Date` reads less than a browser's. Without a zone it is in the given one, "+07:00", or else in the
 * phone's. Nothing for what is no time, in whatever form it comes.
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
