import { toUtcDay } from '@/base/time/days';
import { DAY, HOUR } from '@/base/time/units';

const BANGKOK_OFFSET_MS = 7 * HOUR;

/**
 * The current date in Bangkok, such as "2026-03-09". The service counts drinks by days in Bangkok. With the date of a phone in
 * another time zone, the first drinks after midnight would count for the wrong day.
 */
export const bangkokDay = (now: Date) => toUtcDay(new Date(now.getTime() + BANGKOK_OFFSET_MS));

export const nextBangkokDay = (now: Date) =>
  new Date(now.getTime() + DAY - ((now.getTime() + BANGKOK_OFFSET_MS) % DAY));
