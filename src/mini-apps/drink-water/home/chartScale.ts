/** Room above the highest bar and above the target. */
const ROOM = 1.15;

/** The values of the grid lines, from bottom to top. */
export const axisTicks = (totals: number[], target: number) => {
  const top = Math.max(target, ...totals) * ROOM;
  return [0, top / 2, top];
};

/** "2.3k", "950" */
export const formatTick = (value: number) => {
  const whole = Math.round(value);
  return whole >= 1000 ? `${(whole / 1000).toFixed(1)}k` : String(whole);
};
