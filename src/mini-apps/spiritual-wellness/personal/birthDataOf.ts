import { format } from 'date-fns/format';
import { toIsoDay } from '@/base/time/days';
import type { BirthData } from '../api/spiritualWellnessApiClient';

export type Birth = { gender: BirthData['gender']; date: Date; time?: Date; city: string; country: string };

/** Converts the form for the service. A place is only sent with both city and country. Date and time aren't converted to UTC. */
export const birthDataOf = ({ gender, date, time, city, country }: Birth): BirthData => ({
  gender,
  dateOfBirth: toIsoDay(date),
  // The service expects "07:05 PM" in every language.
  ...(time && { birthTime: format(time, 'hh:mm a') }),
  ...(city && country && { birthLocation: { city, country } }),
});
