import type { FiltersQueries } from './filtersQuery';

/** Ratings begin with the best; whatever else with the lowest. */
const FROM_THE_TOP = ['avg_rating', 'rating'];

/** What a press on a sort row leads to: one direction, the other, no sort. */
export const nextSort = (type: string, { sort, direction }: Pick<FiltersQueries, 'sort' | 'direction'>) => {
  const [first, second] = FROM_THE_TOP.includes(type) ? ['desc', 'asc'] : ['asc', 'desc'];
  if (!direction || (sort && sort !== type)) return { sort: type, direction: first };
  return direction === first ? { sort: type, direction: second } : { sort: undefined, direction: undefined };
};
