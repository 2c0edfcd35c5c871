const ROW = 4;

/** Up to seven stand in rows of four; more of them in two rows that scroll. */
export const brandRows = <Brand>(brands: Brand[]): Brand[][] => {
  const first = brands.length < 2 * ROW ? ROW : Math.ceil(brands.length / 2);
  return [brands.slice(0, first), brands.slice(first)].filter((row) => row.length > 0);
};
