import { enUS } from 'date-fns/locale/en-US';
import { id } from 'date-fns/locale/id';
import { th } from 'date-fns/locale/th';

export const getDateLocale = (language: string) => (language === 'th' ? th : language === 'id' ? id : enUS);
