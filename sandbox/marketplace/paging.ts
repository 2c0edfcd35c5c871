/** `null` for an empty list, where an answer may leave the list out. */
export const nullIfEmpty = <Item>(items: Item[]) => (items.length > 0 ? items : null);

/** One page of a list, counted from 1, and the number of the next one. */
export const pageOf = <Item>(items: Item[], page = 1, size = 10) => ({
  items: items.slice((page - 1) * size, page * size),
  next_page: items.length > page * size ? page + 1 : null,
});
