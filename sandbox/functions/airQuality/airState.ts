import type { z } from 'zod';
import type { airQualityApiEndpoints } from '@/mini-apps/air-quality/api/endpoints';

type Saved = z.output<typeof airQualityApiEndpoints.saveAlertSettings.body>['settings'];

export type Channel = 'sms' | 'email';

/** A message with a link; whoever opens it has the number or the address. */
type Message = { code: string; userId: string; channel: Channel; to: string; text: string };

type Subscriber = {
  settings?: Saved;
  place?: Saved['location'];
  playerId?: string;
  language?: string;
} & Partial<Record<Channel, string>>;

export const createAirState = () => ({
  /** What every reading says from now on; null: what the place and the hour give. */
  aqi: null as number | null,
  /** What was sent, the newest last. Its code opens "/air-alerts/:code". */
  messages: [] as Message[],
  /** By the id that the app gives for a person; "sms" and "email" hold what is confirmed. */
  people: {} as Record<string, Subscriber>,
});
