import { numberFormatter } from '@/base/numberFormatter';

/** Classifies a rating from 0 (no ratings yet) to 5. */
export const getRateFlags = (rate = 0) => ({ isRateZero: rate === 0, isRateLow: rate >= 1 && rate <= 2 });

/** The colour of a rating's stars. */
export const starVariant = (rate: number | undefined) => {
  const { isRateZero, isRateLow } = getRateFlags(rate);
  if (isRateZero) return 'inactive';
  return isRateLow ? 'brand' : 'score';
};

export const formatRate = numberFormatter((rate) => (rate === 0 ? '0' : rate.toFixed(1)));
