import { isValid } from 'date-fns/isValid';
import { parseISO } from 'date-fns/parseISO';

/** A time as services write it. Nothing for what is no time, in whatever form it comes. */
export const readMoment = (text: string | undefined) => {
  const moment = parseISO(String(text ?? ''));
  return isValid(moment) ? moment : undefined;
};
