/** "Reviews (12)", or only the title while the count is unknown. */
export const withCount = (title: string, count: number | undefined) =>
  Number.isFinite(count) ? `${title} (${count})` : title;
