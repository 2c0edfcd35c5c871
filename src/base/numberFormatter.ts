/**
 * Creates a number formatter: `const formatWhole = numberFormatter((value) => String(Math.round(value)))`. An unknown or invalid
 * number becomes "–" without its unit, never 0.
 */
export const numberFormatter =
  (write: (value: number) => string) =>
  (value: number | undefined, unit = '') =>
    isKnown(value) ? write(value) + unit : UNKNOWN;

export const UNKNOWN = '–';

/** Services may leave a number out, or send something else: `false` for `undefined` and `NaN`. */
export const isKnown = (value: number | undefined): value is number => Number.isFinite(value);
