type SharedReading = { shareId: string; userId: string; type: 'personal' | 'tarot'; data: unknown };

export const createSpiritualState = () => ({
  /** Shared readings, the newest last. Each has a web page, "/readings/:shareId". */
  shared: [] as SharedReading[],
  /** Lets tests leave out the forecasts of signs ("Leo"), and sections of personal readings ("careerPurpose"). */
  missing: [] as string[],
});
