/**
 * Whether a moment that the phone has noted is less than so many milliseconds away. One that is still to come was noted while
 * its clock was ahead: it must not count until then.
 */
export const isRecent = (noted: number, milliseconds: number, now: number) => Math.abs(now - noted) < milliseconds;
