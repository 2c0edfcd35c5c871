import { format } from 'date-fns/format';
import { formatDay } from '@/base/time/days';

/** "June 1990" */
export const formatMonth = (date: Date, language: string) => formatDay(date, language, 'MMMM yyyy');

/** "07:05 PM" in every language, as the service expects it. */
export const formatTime = (date: Date) => format(date, 'hh:mm a');
