/** "Reviews (12)". Nobody knows how many: the title alone. */
export const counted = (title: string, count: number | undefined) =>
  Number.isFinite(count) ? `${title} (${count})` : title;
