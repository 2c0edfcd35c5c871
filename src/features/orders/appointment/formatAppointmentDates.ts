import { format } from 'date-fns/format';
import { parseClinicTime } from '@/api/orders/parseMarketplaceTime';
import { slotOf } from '@/api/orders/slots';
import { UNKNOWN } from '@/base/numberFormatter';
import type { Lookup } from '@/base/texts/lookup';
import { toIsoDay } from '@/base/time/days';
import { formatPreferredDates, formatPreferredDay } from '@/catalogue/booking/formatPreferredDates';
import type { AppointmentRecord } from './appointmentValues';

type Dates = Pick<AppointmentRecord, 'status' | 'start_date' | 'primary_date' | 'secondary_date'>;

/** Midnight means that the clinic has confirmed the day, but not the time yet. */
const formatConfirmedDate = (start: Date, i18n: Lookup) => {
  const day = formatPreferredDay(toIsoDay(start), i18n);
  const isDayOnly = start.getHours() === 0 && start.getMinutes() === 0;
  return isDayOnly ? day : `${day} ${format(start, 'hh:mm a').toLowerCase()}`;
};

const parsePreferredDate = (text: string | undefined) => {
  const date = parseClinicTime(text);
  return { day: date ? toIsoDay(date) : '', slot: date ? slotOf(date) : ('morning' as const) };
};

/** The confirmed date, or the preferred dates until the clinic has confirmed one. */
export const formatAppointmentDates = ({ status, start_date, primary_date, secondary_date }: Dates, i18n: Lookup) => {
  const start = parseClinicTime(start_date);
  if (status === 'confirmed') return start ? formatConfirmedDate(start, i18n) : UNKNOWN;
  const [first, second] = [parsePreferredDate(primary_date), parsePreferredDate(secondary_date)];
  return formatPreferredDates(
    { start_date: first.day, start_date_time: first.slot, end_date: second.day, end_date_time: second.slot },
    i18n,
  );
};
