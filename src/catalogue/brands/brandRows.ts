export const BRANDS_PER_ROW = 4;

/** Splits brands into rows of four, or of more where there would be more than `maxRows`. */
export const brandRows = <Brand>(brands: Brand[], maxRows: number) => {
  const length = Math.max(BRANDS_PER_ROW, Math.ceil(brands.length / maxRows));
  return brands.flatMap((_, start) => (start % length === 0 ? [brands.slice(start, start + length)] : []));
};
