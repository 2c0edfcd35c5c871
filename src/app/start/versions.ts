const parse = (version: string) => {
  const parts = /^v?(\d+)\.(\d+)\.(\d+)(?:-([0-9A-Za-z.-]+))?(?:\+[0-9A-Za-z.-]+)?$/.exec(version.trim());
  if (!parts) throw new Error(`"${version}" is not a version`);
  return { numbers: parts.slice(1, 4).map(Number), isPreview: parts[4] !== undefined };
};

/** Whether the installed version is older than the oldest one that the server still serves. */
export const isUpdateRequired = (installed: string, minimum: string) => {
  const [mine, needed] = [parse(installed), parse(minimum)];
  for (const [index, number] of mine.numbers.entries()) {
    const other = needed.numbers[index] ?? 0;
    if (number !== other) return number < other;
  }
  return mine.isPreview && !needed.isPreview;
};
