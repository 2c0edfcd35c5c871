/** What somebody has done can be read only so many milliseconds later: the app has to ask more than once. */
const LATE = 2500;

export const isNoted = (doneAt: Date, now: Date) => now.getTime() - doneAt.getTime() >= LATE;
