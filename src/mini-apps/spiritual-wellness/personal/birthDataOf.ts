import { toIsoDay } from '@/base/time/days';
import type { BirthData } from '../api/spiritualWellnessApiClient';
import { formatTime } from '../dates';

export type Birth = { gender: BirthData['gender']; date: Date; time?: Date; city: string; country: string };

/** What the service is told: a place only if it is known whole, the day and the time as the person reads them. */
export const birthDataOf = ({ gender, date, time, city, country }: Birth): BirthData => ({
  gender,
  dateOfBirth: toIsoDay(date),
  ...(time && { birthTime: formatTime(time) }),
  ...(city && country && { birthLocation: { city, country } }),
});
