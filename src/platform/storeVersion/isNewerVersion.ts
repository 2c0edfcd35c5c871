/** Compares versions of dots and numbers; a missing number counts as 0. */
export const isNewerVersion = (version: string, installed: string) => {
  const [ours, theirs] = [installed, version].map((text) => text.split('.').map(Number));
  const length = Math.max(ours?.length ?? 0, theirs?.length ?? 0);
  for (let index = 0; index < length; index++) {
    const difference = (theirs?.[index] ?? 0) - (ours?.[index] ?? 0);
    if (difference !== 0) return difference > 0;
  }
  return false;
};
