import { addHours } from 'date-fns/addHours';
import { parseISO } from 'date-fns/parseISO';
import { parseDateTime } from '@/base/time/parseDateTime';

/** All clinics are in Thailand, at UTC+7. */
const CLINIC_OFFSET_HOURS = 7;

/** Parses a time that the marketplace has sent. Without a time zone it is the clinic's local time. */
export const parseMarketplaceTime = (text: string | undefined) => {
  const written = String(text ?? '');
  return parseDateTime(written.includes(':') ? written : `${written} 00:00`, `+0${CLINIC_OFFSET_HOURS}:00`);
};

/** A `Date` that shows the clinic's date and time when it is formatted, even on a phone in another time zone. */
export const toClinicTime = (moment: Date) =>
  parseISO(addHours(moment, CLINIC_OFFSET_HOURS).toISOString().slice(0, -1));

/** Parses a time that the marketplace has sent, to show it as the clinic's local time. */
export const parseClinicTime = (text: string | undefined) => {
  const moment = parseMarketplaceTime(text);
  return moment && toClinicTime(moment);
};
