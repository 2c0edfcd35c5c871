/** Changes can only be read after this time, so the app has to ask more than once. */
const VISIBLE_AFTER_MS = 2500;

export const isVisibleYet = (doneAt: Date, now: Date) => now.getTime() - doneAt.getTime() >= VISIBLE_AFTER_MS;
