import { format } from 'date-fns/format';
import type { ReservationTimeSlot } from '@/api/orders/slots';
import { getDateLocale } from '@/base/texts/languages';
import type { Lookup } from '@/base/texts/lookup';
import { parseIsoDay } from '@/base/time/days';
import type { PreferredDates } from './preferredDates';

/** A day as forms show it: "14 Mar". */
export const formatPreferredDay = (day: string, i18n: Lookup) => {
  const date = parseIsoDay(day);
  return date ? format(date, 'dd LLL', { locale: getDateLocale(i18n.locale) }) : '';
};

export const slotTexts = (slot: ReservationTimeSlot, i18n: Lookup) => {
  const ranges = {
    morning: i18n.t('inputs.morning_time_range'),
    noon: '11:00-13:00',
    afternoon: '13:00-15:00',
    evening: i18n.t('inputs.evening_time_range'),
  };
  return { text: i18n.t(`inputs.${slot}`), subtext: ranges[slot] };
};

/** "14 Mar Morning | 15 Mar Evening". */
export const formatPreferredDates = (dates: PreferredDates, i18n: Lookup) =>
  [
    { day: dates.start_date, slot: dates.start_date_time },
    { day: dates.end_date, slot: dates.end_date_time },
  ]
    .filter(({ day }) => day !== '')
    .map(({ day, slot }) => `${formatPreferredDay(day, i18n)} ${slotTexts(slot, i18n).text}`)
    .join(' | ');
