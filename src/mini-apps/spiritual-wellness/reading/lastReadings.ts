import { personRecord } from '@/health/personRecord';
import type { PersonalReading, TarotReading } from '../readings';

export const lastTarotReading = personRecord<TarotReading | null>('spiritual_wellness_last_tarot_reading', null);
export const lastPersonalReading = personRecord<PersonalReading | null>(
  'spiritual_wellness_last_personal_reading',
  null,
);
