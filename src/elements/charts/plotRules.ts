/** One value of a chart. `null` is a gap: nothing is known there. */
export type ChartPoint = { label: string; value: number | null };

type Spot = { x: number; y: number };

const ROUND = [1, 2, 2.5, 5, 10];
const LINES = 4;

/** Round numbers from 0 to at least the highest value, or to 1 if there is none. */
export const ticksFor = (values: (number | null | undefined)[]) => {
  const highest = Math.max(0, ...values.map((value) => value || 0)) || 1;
  const power = 10 ** Math.floor(Math.log10(highest / LINES));
  const step = power * (ROUND.find((round) => round * power * LINES >= highest) ?? 10);
  const count = Math.ceil(highest / step);
  return Array.from({ length: count + 1 }, (_, index) => Number((index * step).toPrecision(12)));
};

/** Splits the points at each gap: a line connects only the points of one run. */
export const runsOf = (spots: (Spot | undefined)[]) => {
  const runs: Spot[][] = [[]];
  for (const spot of spots) {
    if (spot) runs.at(-1)?.push(spot);
    else runs.push([]);
  }
  return runs.filter((run) => run.length > 0);
};

const slopeOf = (from: Spot, to: Spot) => (to.y - from.y) / (to.x - from.x);

/** The curve's slope at a point. It is 0 at every peak, so that the curve never goes beyond the values. */
const steepnessAt = ([before, spot, after]: [Spot | undefined, Spot, Spot | undefined]) => {
  if (!before) return after ? slopeOf(spot, after) : 0;
  if (!after) return slopeOf(before, spot);
  const [left, right] = [slopeOf(before, spot), slopeOf(spot, after)];
  return left * right <= 0 ? 0 : (2 * left * right) / (left + right);
};

/** The path of a smooth line through a run. */
export const curveThrough = (run: Spot[]) => {
  const steepness = run.map((spot, index) => steepnessAt([run[index - 1], spot, run[index + 1]]));
  return run
    .map((spot, index) => {
      const before = run[index - 1];
      if (!before) return `M${spot.x},${spot.y}`;
      const third = (spot.x - before.x) / 3;
      const leave = `${before.x + third},${before.y + third * (steepness[index - 1] ?? 0)}`;
      const arrive = `${spot.x - third},${spot.y - third * (steepness[index] ?? 0)}`;
      return `C${leave} ${arrive} ${spot.x},${spot.y}`;
    })
    .join('');
};

const CROWDED = 8;

/** Whether a point gets a label: in a long row only the first, the middle and the last one do. */
export const isLabelled = (index: number, count: number) =>
  count <= CROWDED || [0, Math.floor(count / 2), count - 1].includes(index);
