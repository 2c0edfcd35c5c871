/** More of them make three long rows that are pushed sideways. */
export const FITTING_BRANDS = 12;

const PER_ROW = 4;

export const brandRows = <Brand>(brands: Brand[]) => {
  const length = Math.max(PER_ROW, Math.ceil(brands.length / 3));
  const perRow = brands.length < FITTING_BRANDS ? PER_ROW : length;
  const rows: Brand[][] = [];
  for (let start = 0; start < brands.length; start += perRow) rows.push(brands.slice(start, start + perRow));
  return rows;
};
