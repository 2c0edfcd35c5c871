import { LightTheme } from '@/elements/theme';
import { getRateFlags } from '../rates';

const { fillPrimary, gradientBadgeScoreLow, gradientBadgeScoreHigh, fillLight } = LightTheme.colors;

const startOf = (rate: number | undefined) => {
  const { isRateZero, isRateLow } = getRateFlags(rate);
  if (isRateZero) return fillPrimary;
  return isRateLow ? gradientBadgeScoreLow : gradientBadgeScoreHigh;
};

/** The band of colour behind what a review is about. */
export const rateGradient = (rate: number | undefined) =>
  ({ colors: [startOf(rate), fillLight], locations: [0.0757, 1], useAngle: true, angle: 90 }) as const;
