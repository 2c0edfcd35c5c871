import { createSalons } from './salons';

type Logged = { action: string; timestamp: string; data: Record<string, unknown>; sessionId: string };

export const createSalonState = () => ({
  salons: createSalons(),
  /** What users have found, and what they wanted to buy. */
  interactions: [] as Logged[],
  /** The messages in the team's Slack channel. */
  messages: [] as { text: string }[],
});
