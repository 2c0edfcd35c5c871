const OFFSET_MS = 7 * 3_600_000;

/** The time in Bangkok: "2026-03-09 14:05". */
export const bangkokTime = (moment: Date) =>
  new Date(moment.getTime() + OFFSET_MS).toISOString().slice(0, 16).replace('T', ' ');

/** Parses a time in Bangkok, such as "2026-03-09 8:00". Returns `undefined` if the text is no time. */
export const parseBangkokTime = (text: string) => {
  const [, day, hour, minute] = /^(\d{4}-\d{2}-\d{2}) (\d{1,2}):(\d{2})$/.exec(text) ?? [];
  const moment = new Date(`${day}T${hour?.padStart(2, '0')}:${minute}:00+07:00`);
  return Number.isNaN(moment.getTime()) ? undefined : moment;
};

/** The last minute of a day in Bangkok. */
export const endOfDay = (moment: Date) => parseBangkokTime(`${bangkokTime(moment).slice(0, 10)} 23:59`) ?? moment;

/** The marketplace's format, with the time zone. Not every phone's `Date` can parse it. */
export const bangkokDateTime = (moment: Date) => `${bangkokTime(moment)}:00 +0700`;

/** The end of each part of the day that users can choose, by its start. The last one lasts until midnight. */
const SLOT_ENDS: Record<string, string> = { '8:00': '11:00', '11:00': '13:00', '13:00': '15:00' };

/** Parses a preferred time. Returns `undefined` if that part of the day is over. */
export const parsePreferredTime = (text: string, now: Date) => {
  const start = parseBangkokTime(text);
  const [day, time = ''] = text.split(' ');
  const end = start && (parseBangkokTime(`${day} ${SLOT_ENDS[time]}`) ?? endOfDay(start));
  return end && end > now ? start : undefined;
};

/** The format in which the app sends a preferred time: "2026-03-09 8:00". */
export const formatPreferredTime = (moment: Date) => bangkokTime(moment).replace(' 0', ' ');
