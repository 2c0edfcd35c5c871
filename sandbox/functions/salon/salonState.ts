import { createSalons } from './salons';

type Logged = { action: string; timestamp: string; data: Record<string, unknown>; sessionId: string };

export const createSalonState = () => ({
  salons: createSalons(),
  /** What people found and would have bought. */
  interactions: [] as Logged[],
  /** What the team's own chat was told. */
  messages: [] as { text: string }[],
});
