type SharedReading = { shareId: string; userId: string; type: 'personal' | 'tarot'; data: unknown };

export const createSpiritualState = () => ({
  /** Readings that have a web page, "/readings/:shareId", the newest last. */
  shared: [] as SharedReading[],
  /** Signs without a forecast, "Leo", and sections that personal readings lack, "careerPurpose". */
  missing: [] as string[],
});
