import { addDays } from 'date-fns/addDays';
import { set } from 'date-fns/set';
import { UNKNOWN } from '@/base/numberFormatter';
import type { Lookup } from '@/base/texts/lookup';
import type { SalonDeal } from '../api/normalizeDeal';

const DAYS = ['monday', 'tuesday', 'wednesday', 'thursday', 'friday', 'saturday', 'sunday'] as const;

type Given = Pick<SalonDeal, 'openingHours' | 'isOpen' | 'fullOpeningHours'>;

/** Says whether the salon is open, or when it opens next. `isOpen` tells the state at `foundAt`, which may have changed since. */
export const hoursToday = (deal: Given, now: Date, foundAt: Date, i18n: Lookup) => {
  const { openingHours, isOpen } = deal;
  if (!openingHours) return UNKNOWN;
  const [openTime = '', closeTime] = openingHours.split(' - ');
  // Hours without a closing time, such as "24 hours", are shown as they are.
  if (isOpen) return closeTime ? i18n.t('salon.deal_found.open_now_until', { closeTime }) : openingHours;
  const [hours = 0, minutes = 0] = openTime.split(':').map(Number);
  const isLater = foundAt < set(now, { hours, minutes });
  const next = hoursOfWeek(deal, isLater ? now : addDays(now, 1), i18n).find(({ isToday }) => isToday);
  if (next?.isClosed) return next.hours;
  const text = isLater ? 'salon.deal_found.opening_today_at' : 'salon.deal_found.closed_opens_tomorrow';
  return i18n.t(text, { openTime: next?.hours.split(' - ')[0] });
};

/** Monday first. */
export const hoursOfWeek = ({ openingHours, fullOpeningHours }: Given, now: Date, i18n: Lookup) =>
  DAYS.map((day, index) => {
    const own = fullOpeningHours?.[day];
    const isClosed = own?.closed === true;
    const hours = own?.open && own.close ? `${own.open} - ${own.close}` : openingHours || UNKNOWN;
    return {
      day: i18n.t(`salon.deal_found.days.${day}`),
      hours: isClosed ? i18n.t('salon.deal_found.closed') : hours,
      isToday: (now.getDay() + 6) % 7 === index,
      isClosed,
    };
  });
