import { toUtcDay } from '@/base/time/days';

const BANGKOK_OFFSET_MS = 7 * 3_600_000;
const DAY = 24 * 3_600_000;

/**
 * The day that it is in Bangkok, "2026-03-09". Drinks are counted by the service, whose days begin and end there: by the
 * calendar of a phone elsewhere, the first drink after midnight would count for no day.
 */
export const bangkokDay = (now: Date) => toUtcDay(new Date(now.getTime() + BANGKOK_OFFSET_MS));

export const nextBangkokDay = (now: Date) =>
  new Date(now.getTime() + DAY - ((now.getTime() + BANGKOK_OFFSET_MS) % DAY));
