type Logged = { action: string; data: Record<string, unknown> };

export const createSalonState = () => ({
  /** What people looked at and would have bought. */
  interactions: [] as Logged[],
  /** What the team's own chat was told. */
  messages: [] as unknown[],
});
