import { toIsoDay } from '@/base/time/days';
import type { BirthData } from '../api/spiritualWellnessApiClient';
import { formatTime } from '../dates';

export type Birth = { gender: BirthData['gender']; date: Date; time?: Date; city: string; country: string };

/** Converts the form for the service. A place is only sent with both city and country. Date and time aren't converted to UTC. */
export const birthDataOf = ({ gender, date, time, city, country }: Birth): BirthData => ({
  gender,
  dateOfBirth: toIsoDay(date),
  ...(time && { birthTime: formatTime(time) }),
  ...(city && country && { birthLocation: { city, country } }),
});
