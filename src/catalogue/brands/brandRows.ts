export const BRANDS_PER_ROW = 4;

/** More than fit into `most` rows make these longer than four: they are pushed sideways. */
export const brandRows = <Brand>(brands: Brand[], maxRows: number) => {
  const length = Math.max(BRANDS_PER_ROW, Math.ceil(brands.length / maxRows));
  return brands.flatMap((_, start) => (start % length === 0 ? [brands.slice(start, start + length)] : []));
};
