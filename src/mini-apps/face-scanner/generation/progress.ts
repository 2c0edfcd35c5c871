/**
 * Estimates the progress in percent, as the service doesn't report any. After `usualTime` milliseconds it is 60, and then it
 * slowly approaches 95 until the answer comes.
 */
export const progressAfter = (elapsed: number, usualTime: number) =>
  Math.round(95 * (1 - Math.exp(-elapsed / usualTime)));
