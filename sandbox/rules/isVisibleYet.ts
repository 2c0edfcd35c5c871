/** What somebody has done can be read only so many milliseconds later: the app has to ask more than once. */
const VISIBLE_AFTER_MS = 2500;

export const isVisibleYet = (doneAt: Date, now: Date) => now.getTime() - doneAt.getTime() >= VISIBLE_AFTER_MS;
