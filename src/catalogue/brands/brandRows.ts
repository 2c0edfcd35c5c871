export const PER_ROW = 4;

/** More than fit into `most` rows make these longer than four: they are pushed sideways. */
export const brandRows = <Brand>(brands: Brand[], most: number) => {
  const length = Math.max(PER_ROW, Math.ceil(brands.length / most));
  return brands.flatMap((_, start) => (start % length === 0 ? [brands.slice(start, start + length)] : []));
};
