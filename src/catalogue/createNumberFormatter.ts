import { ENV } from '@/base/config';
import { country } from '@/base/country';
import { numberFormatter } from '@/base/numberFormatter';

type Precision = { maxPrecision?: number; minPrecision?: number };

/** Formats numbers as usual in the country. Creating a formatter is slow: share it where possible. */
export const createNumberFormatter = ({ maxPrecision = country.decimals, minPrecision }: Precision = {}) => {
  const { format } = new Intl.NumberFormat(ENV, {
    maximumFractionDigits: maxPrecision,
    minimumFractionDigits: minPrecision,
  });
  return numberFormatter(format);
};

const formatWhole = createNumberFormatter();
const formatExactly = createNumberFormatter({ minPrecision: 2 });

/** Whole amounts have no decimals, others at least two: "12", "12.50". */
export const formatNumber = (number: number | undefined) =>
  (Number.isInteger(number) ? formatWhole : formatExactly)(number);

export const formatPercent = numberFormatter((percent) => `${percent}%`);
