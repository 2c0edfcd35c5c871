/** "Reviews (12)". Nobody knows how many: the title alone. */
export const withCount = (title: string, count: number | undefined) =>
  Number.isFinite(count) ? `${title} (${count})` : title;
