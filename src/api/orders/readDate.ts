import { addHours } from 'date-fns/addHours';
import { parseISO } from 'date-fns/parseISO';
import { readMoment } from '@/base/time/readMoment';

/** All clinics stand in Thailand, so many hours ahead of Greenwich. */
const AHEAD = 7;

/** The moment that the marketplace names for an appointment, in the clinic's time unless it says otherwise. */
export const readDate = (text: string | undefined) => {
  const written = String(text ?? '');
  return readMoment(written.includes(':') ? written : `${written} 00:00`, `+0${AHEAD}:00`);
};

/** What calendar and clock at the clinic show at that moment. A phone abroad writes it the same. */
export const atClinic = (moment: Date) => parseISO(addHours(moment, AHEAD).toISOString().slice(0, -1));

/** Day and hour as the clinic has written them. */
export const readClinicTime = (text: string | undefined) => {
  const moment = readDate(text);
  return moment && atClinic(moment);
};
