/**
 * A writer of numbers: `const whole = written((value) => String(Math.round(value)))`. What isn't known, or isn't a number
 * after all, is "–", without its unit, and never 0.
 */
export const numberFormatter =
  (write: (value: number) => string) =>
  (value: number | undefined, unit = '') =>
    isKnown(value) ? write(value) + unit : UNKNOWN;

export const UNKNOWN = '–';

/** Whether a service has told a number, and one that is one. */
export const isKnown = (value: number | undefined): value is number => Number.isFinite(value);
