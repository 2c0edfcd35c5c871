export type Position = { latitude: number; longitude: number };

export type PositionOptions = {
  timeoutMs: number;
  /** How old a position that is already known may be. */
  maximumAgeMs: number;
};
