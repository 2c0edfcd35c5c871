const BANGKOK = 7 * 3_600_000;
const DAY = 24 * 3_600_000;

/**
 * The key of a day, "2026-03-09". Drinks are counted by the service, whose days begin and end in Bangkok: by the calendar
 * of a phone elsewhere, the first drink after midnight would count for no day.
 */
export const formatDate = (moment = Date.now()) => new Date(moment + BANGKOK).toISOString().slice(0, 10);

/** Milliseconds. */
export const untilNextDay = (moment = Date.now()) => DAY - ((moment + BANGKOK) % DAY);
