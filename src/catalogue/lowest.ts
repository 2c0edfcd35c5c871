/** 0 and null both stand for none. */
const real = (values: (number | null | undefined)[]) => values.map(Number).filter((value) => value > 0);

/** The better of two discounts, of those that there are. */
export const lowestPrice = (...prices: (number | null | undefined)[]) => {
  const found = real(prices);
  return found.length > 0 ? Math.min(...found) : undefined;
};

export const highestRebate = (...percents: (number | null | undefined)[]) => {
  const found = real(percents);
  return found.length > 0 ? Math.max(...found) : undefined;
};
