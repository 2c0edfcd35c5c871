/**
 * How far the fill of dot `index` stands beside it: 0 fills the dot, a whole `length` leaves it empty on that side.
 * A looping carousel passes `count - 1` on its way from the last item to the first: the first dot fills up then.
 */
export const paginationShift = (progress: number, index: number, count: number, length: number) => {
  'worklet';
  const place = index === 0 && progress > count - 1 ? count : index;
  return Math.max(-1, Math.min(1, progress - place)) * length;
};
