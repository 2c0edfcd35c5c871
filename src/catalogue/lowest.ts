/** Drops missing values, for which the marketplace may also send 0. */
const knownValues = (values: (number | undefined)[]) => values.map(Number).filter((value) => value > 0);

/** The lowest known price, or `undefined` if there is none. */
export const lowestPrice = (...prices: (number | undefined)[]) => {
  const found = knownValues(prices);
  return found.length > 0 ? Math.min(...found) : undefined;
};

export const highestRebate = (...percents: (number | undefined)[]) => {
  const found = knownValues(percents);
  return found.length > 0 ? Math.max(...found) : undefined;
};
