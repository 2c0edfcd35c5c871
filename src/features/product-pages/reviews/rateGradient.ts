import { getRateFlags } from '@/catalogue/rates';
import { colors } from '@/elements/theme';

const startOf = (rate: number | undefined) => {
  const { isRateZero, isRateLow } = getRateFlags(rate);
  if (isRateZero) return colors.fillPrimary;
  return isRateLow ? colors.gradientBadgeScoreLow : colors.gradientBadgeScoreHigh;
};

/** The coloured band behind a rating, or behind the package that was rated. */
export const rateGradient = (rate: number | undefined) =>
  ({ colors: [startOf(rate), colors.fillLight], locations: [0.0757, 1], angle: 90 }) as const;
