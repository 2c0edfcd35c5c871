/** 0 stands for none, too. */
const real = (values: (number | undefined)[]) => values.map(Number).filter((value) => value > 0);

/** The better of two discounts, of those that there are. */
export const lowestPrice = (...prices: (number | undefined)[]) => {
  const found = real(prices);
  return found.length > 0 ? Math.min(...found) : undefined;
};

export const highestRebate = (...percents: (number | undefined)[]) => {
  const found = real(percents);
  return found.length > 0 ? Math.max(...found) : undefined;
};
