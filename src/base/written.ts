/**
 * A writer of numbers: `const whole = written((value) => String(Math.round(value)))`. What isn't known, or isn't a number
 * after all, is "–", without its unit, and never 0.
 */
export const written =
  (write: (value: number) => string) =>
  (value: number | undefined, unit = '') =>
    Number.isFinite(value) ? write(value as number) + unit : UNKNOWN;

export const UNKNOWN = '–';
