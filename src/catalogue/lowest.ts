const present = (values: (number | null | undefined)[]) => values.filter((value): value is number => Boolean(value));

/** The better of two discounts, of those that there are. */
export const lowestPrice = (...prices: (number | null | undefined)[]) => {
  const real = present(prices);
  return real.length > 0 ? Math.min(...real) : undefined;
};

export const highestRebate = (...percents: (number | null | undefined)[]) => {
  const real = present(percents);
  return real.length > 0 ? Math.max(...real) : undefined;
};
