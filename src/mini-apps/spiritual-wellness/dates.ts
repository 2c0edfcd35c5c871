import { formatDay } from '@/base/time/days';

/** "June 1990" */
export const formatMonth = (date: Date, language: string) => formatDay(date, language, 'MMMM yyyy');
