/**
 * Whether a stored time is less than `milliseconds` away from now. One that lies further in the future was stored while the
 * phone's clock was wrong.
 */
export const isRecent = (noted: number, milliseconds: number, now: number) => Math.abs(now - noted) < milliseconds;
