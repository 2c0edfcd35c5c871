import { format } from 'date-fns/format';
import { parse } from 'date-fns/parse';
import { getDateLocale } from '@/base/texts/languages';

/** Formats the marketplace's "2026.01.31 18:05" as date and time. Other formats are returned as they are. */
export const formatOrderTime = (text: string, lang: string): [date: string, time: string] => {
  const moment = parse(text, 'yyyy.MM.dd HH:mm', new Date());
  if (Number.isNaN(moment.getTime())) {
    const [date = '', time = ''] = text.split(' ');
    return [date, time];
  }
  return [format(moment, 'd MMM yyyy', { locale: getDateLocale(lang) }), format(moment, 'HH:mm')];
};
