import { userRecord } from '@/mini-app-shared/userRecord';
import type { PersonalReading, TarotReading } from '../readings';

export const lastTarotReading = userRecord<TarotReading | null>('spiritual_wellness_last_tarot_reading', null);
export const lastPersonalReading = userRecord<PersonalReading | null>('spiritual_wellness_last_personal_reading', null);
