/**
 * The offset of the fill in dot `index`: at 0 the dot is filled, at `length` to either side it is empty. On its way from the
 * last item to the first, a looping carousel is beyond `count - 1`: then the first dot fills up.
 */
export const paginationShift = (progress: number, index: number, count: number, length: number) => {
  'worklet';
  const place = index === 0 && progress > count - 1 ? count : index;
  return Math.max(-1, Math.min(1, progress - place)) * length;
};
