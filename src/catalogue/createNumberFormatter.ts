import { ENV, IS_ENV_TH } from '@/base/config';
import { written } from '@/base/written';

type Precision = { maxPrecision?: number; minPrecision?: number };

/** Writes amounts as the country does. Making a formatter is slow: lists share one. */
export const createNumberFormatter = ({ maxPrecision = IS_ENV_TH ? 2 : 3, minPrecision }: Precision = {}) => {
  const { format } = new Intl.NumberFormat(ENV, {
    maximumFractionDigits: maxPrecision,
    minimumFractionDigits: minPrecision,
  });
  return written(format);
};

export const formatNumber = createNumberFormatter();
