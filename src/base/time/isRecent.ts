/**
 * Whether a stored time is less than `milliseconds` ago. A time in the future was stored while the phone's clock was wrong: it
 * doesn't count as recent.
 */
export const isRecent = (noted: number, milliseconds: number, now: number) => Math.abs(now - noted) < milliseconds;
