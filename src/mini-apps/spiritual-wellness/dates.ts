import { format } from 'date-fns/format';
import { getDateLocale } from '@/base/texts/dateLocale';

/** "6 June 1990" */
export const formatDate = (date: Date, language: string) =>
  format(date, 'd MMMM yyyy', { locale: getDateLocale(language) });

/** "June 1990" */
export const formatMonth = (date: Date, language: string) =>
  format(date, 'MMMM yyyy', { locale: getDateLocale(language) });

/** "07:05 PM", as the service reads it, whatever language the app shows. */
export const formatTime = (date?: Date) => (date ? format(date, 'hh:mm a') : '');
