import { ENV } from '@/base/config';
import { country } from '@/base/country';
import { numberFormatter } from '@/base/numberFormatter';

type Precision = { maxPrecision?: number; minPrecision?: number };

/** Writes amounts as the country does. Making a formatter is slow: lists share one. */
export const createNumberFormatter = ({ maxPrecision = country.decimals, minPrecision }: Precision = {}) => {
  const { format } = new Intl.NumberFormat(ENV, {
    maximumFractionDigits: maxPrecision,
    minimumFractionDigits: minPrecision,
  });
  return numberFormatter(format);
};

const formatWhole = createNumberFormatter();
const formatExactly = createNumberFormatter({ minPrecision: 2 });

/** A part of a baht is written out, "12.50", as where all amounts have decimals. */
export const formatNumber = (number: number | undefined) =>
  (Number.isInteger(number) ? formatWhole : formatExactly)(number);

export const formatPercent = numberFormatter((percent) => `${percent}%`);
