/**
 * Estimates the progress in percent, as the service doesn't report any. After `pace` milliseconds it is 60, and then it slowly
 * approaches 95 until the answer comes.
 */
export const progressAfter = (elapsed: number, pace: number) => Math.round(95 * (1 - Math.exp(-elapsed / pace)));
