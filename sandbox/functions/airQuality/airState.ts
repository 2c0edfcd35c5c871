import type { z } from 'zod';
import type { airQualityApiEndpoints } from '@/mini-apps/air-quality/api/endpoints';

type Saved = z.output<typeof airQualityApiEndpoints.saveAlertSettings.body>['settings'];

export type Channel = 'sms' | 'email';

/** A message with a link. Opening it confirms the phone number or email address. */
type Message = { code: string; userId: string; channel: Channel; to: string; text: string };

type Subscriber = {
  settings?: Saved;
  place?: Saved['location'];
  playerId?: string;
  language?: string;
} & Partial<Record<Channel, string>>;

export const createAirState = () => ({
  /** The AQI of all readings, if a test sets it. `null`: it depends on place and hour. */
  aqi: null as number | null,
  /** The sent messages, the newest last. `code` opens "/air-alerts/:code". */
  messages: [] as Message[],
  /** By user id. "sms" and "email" are confirmed contacts. */
  people: {} as Record<string, Subscriber>,
});
