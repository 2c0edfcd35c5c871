import { addHours } from 'date-fns/addHours';
import { parseISO } from 'date-fns/parseISO';
import { parseDateTime } from '@/base/time/parseDateTime';

/** All clinics stand in Thailand, so many hours ahead of Greenwich. */
const CLINIC_OFFSET_HOURS = 7;

/** The moment that the marketplace names for an appointment, in the clinic's time unless it says otherwise. */
export const parseMarketplaceTime = (text: string | undefined) => {
  const written = String(text ?? '');
  return parseDateTime(written.includes(':') ? written : `${written} 00:00`, `+0${CLINIC_OFFSET_HOURS}:00`);
};

/** What calendar and clock at the clinic show at that moment. A phone abroad writes it the same. */
export const toClinicTime = (moment: Date) =>
  parseISO(addHours(moment, CLINIC_OFFSET_HOURS).toISOString().slice(0, -1));

/** Day and hour as the clinic has written them. */
export const parseClinicTime = (text: string | undefined) => {
  const moment = parseMarketplaceTime(text);
  return moment && toClinicTime(moment);
};
