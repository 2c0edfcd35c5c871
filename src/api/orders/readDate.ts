import { addHours } from 'date-fns/addHours';
import { parseISO } from 'date-fns/parseISO';

/** All clinics stand in Thailand, so many hours ahead of Greenwich. */
const AHEAD = 7;

const HAS_ZONE = /:\d\d.*(Z|[+-]\d\d(:?\d\d)?)$/;

/**
 * The moment that the marketplace names for an appointment, in the clinic's time unless it says otherwise. Wishes come back
 * the way they were sent, with the hour in one digit ("2025-03-14 8:00"), which ISO doesn't know.
 */
export const readDate = (text: string | undefined): Date | undefined => {
  if (!text) return undefined;
  const day = text.includes(':') ? text.replace(/ (?=\d:)/, ' 0') : `${text} 00:00`;
  // Ruby's own way to write a moment: "2025-03-14 08:00:00 +0700", or " UTC".
  const iso = day.replace(/ UTC$/, 'Z').replace(/ (?=[+-]\d{4}$)/, '');
  const date = parseISO(HAS_ZONE.test(iso) ? iso : `${iso}+0${AHEAD}:00`);
  return Number.isNaN(date.getTime()) ? undefined : date;
};

/** What calendar and clock at the clinic show at that moment. A phone abroad writes it the same. */
export const atClinic = (moment: Date) => parseISO(addHours(moment, AHEAD).toISOString().slice(0, -1));

/** Day and hour as the clinic has written them. */
export const readClinicTime = (text: string | undefined) => {
  const moment = readDate(text);
  return moment && atClinic(moment);
};
