import type { FiltersQueries } from './filtersQuery';

/** Ratings sort descending first, everything else ascending. */
const FROM_THE_TOP = ['avg_rating', 'rating'];

/** The sort after a press on a row: one direction, then the other, then none. */
export const nextSort = (type: string, { sort, direction }: Pick<FiltersQueries, 'sort' | 'direction'>) => {
  const [first, second] = FROM_THE_TOP.includes(type) ? ['desc', 'asc'] : ['asc', 'desc'];
  if (!direction || (sort && sort !== type)) return { sort: type, direction: first };
  return direction === first ? { sort: type, direction: second } : { sort: undefined, direction: undefined };
};
