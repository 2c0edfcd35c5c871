const OFFSET_MS = 7 * 3_600_000;

/** The wall clock in Bangkok: "2026-03-09 14:05". */
export const bangkokTime = (moment: Date) =>
  new Date(moment.getTime() + OFFSET_MS).toISOString().slice(0, 16).replace('T', ' ');

/** "2026-03-09 8:00" in Bangkok as a moment; undefined for a text that names none. */
export const parseBangkokTime = (text: string) => {
  const [, day, hour, minute] = /^(\d{4}-\d{2}-\d{2}) (\d{1,2}):(\d{2})$/.exec(text) ?? [];
  const moment = new Date(`${day}T${hour?.padStart(2, '0')}:${minute}:00+07:00`);
  return Number.isNaN(moment.getTime()) ? undefined : moment;
};

/** The last minute of a day in Bangkok. */
export const endOfDay = (moment: Date) => parseBangkokTime(`${bangkokTime(moment).slice(0, 10)} 23:59`) ?? moment;

/** With its zone, as the marketplace's Ruby writes it: not every phone's own `Date` reads that. */
export const bangkokDateTime = (moment: Date) => `${bangkokTime(moment)}:00 +0700`;

/** When the parts of a day end that people can wish for, by their starts; the last one lasts all evening. */
const SLOT_ENDS: Record<string, string> = { '8:00': '11:00', '11:00': '13:00', '13:00': '15:00' };

/** A wished time as a moment; undefined when its part of the day is over. */
export const parsePreferredTime = (text: string, now: Date) => {
  const start = parseBangkokTime(text);
  const [day, time = ''] = text.split(' ');
  const end = start && (parseBangkokTime(`${day} ${SLOT_ENDS[time]}`) ?? endOfDay(start));
  return end && end > now ? start : undefined;
};

/** A wish goes back the way it came: "2026-03-09 8:00". */
export const formatPreferredTime = (moment: Date) => bangkokTime(moment).replace(' 0', ' ');
