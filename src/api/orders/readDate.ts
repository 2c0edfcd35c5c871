import { parse } from 'date-fns/parse';
import { parseISO } from 'date-fns/parseISO';

/**
 * A date or a time of an appointment, as the marketplace writes it. Wishes come back the way they were sent, with the hour
 * in one digit ("2025-03-14 8:00"), which ISO doesn't know. A text without a zone is the phone's own time.
 */
export const readDate = (text: string | undefined): Date | undefined => {
  if (!text) return undefined;
  const iso = parseISO(text);
  const date = Number.isNaN(iso.getTime()) ? parse(text, 'yyyy-MM-dd H:mm', new Date()) : iso;
  return Number.isNaN(date.getTime()) ? undefined : date;
};
