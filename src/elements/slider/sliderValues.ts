export type Scale = {
  min: number;
  max: number;
  /** "variable" is a round number near a hundredth of the range. */
  step: number | 'variable';
};

/** The round number (1, 2 or 5 times a power of ten) nearest to a hundredth of the scale. */
const roundStep = (length: number) => {
  const power = 10 ** Math.floor(Math.log10(length / 100));
  const [step = power] = [1, 2, 5, 10]
    .map((round) => round * power)
    .sort((a, b) => Math.abs(a - length / 100) - Math.abs(b - length / 100));
  return step;
};

export const stepOf = ({ min, max, step }: Scale) => (step === 'variable' ? roundStep(max - min || 1) : step);

/** Moves a value to the nearest step. Both ends can be reached, whatever the step. */
export const snap = (value: number, scale: Scale) => {
  const { min, max } = scale;
  const step = stepOf(scale);
  const wanted = Math.min(Math.max(value, min), max);
  const end = wanted - min < max - wanted ? min : max;
  if (Math.abs(wanted - end) < step / 2) return end;
  return Number((Math.round(wanted / step) * step).toFixed(6));
};

/** The index of the handle nearest to a value. If both are at the same place, the one on the value's side. */
export const nearestHandle = (value: number, [low = 0, high = Infinity]: number[]) =>
  Math.abs(value - low) < Math.abs(value - high) || value < low ? 0 : 1;

/** Moves one handle; it stops at the other. */
export const moveHandle = (values: number[], index: number, value: number) => {
  const [low = value, high = value] = values;
  const stopped = index === 0 ? Math.min(value, high) : Math.max(value, low);
  return values.map((old, at) => (at === index ? stopped : old));
};
