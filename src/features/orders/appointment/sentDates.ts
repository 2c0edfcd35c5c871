import { format } from 'date-fns/format';
import { readClinicTime } from '@/api/orders/readDate';
import { slotOf } from '@/api/orders/slots';
import type { Lookup } from '@/base/texts/lookup';
import { writeDay } from '@/base/time/days';
import { UNKNOWN } from '@/base/written';
import { showWishedDay, showWishes } from '@/catalogue/booking/wishTexts';
import type { AppointmentRecord } from './appointmentValues';

type Dates = Pick<AppointmentRecord, 'status' | 'start_date' | 'primary_date' | 'secondary_date'>;

/** A clinic that names midnight has agreed to the day, and will tell the hour. */
const confirmedDate = (start: Date, i18n: Lookup) => {
  const day = showWishedDay(writeDay(start), i18n);
  const isDayOnly = start.getHours() === 0 && start.getMinutes() === 0;
  return isDayOnly ? day : `${day} ${format(start, 'hh:mm a').toLowerCase()}`;
};

const wishOf = (text: string | undefined) => {
  const date = readClinicTime(text);
  return { day: date ? writeDay(date) : '', slot: date ? slotOf(date) : ('morning' as const) };
};

/** When the appointment is, or what was wished for as long as the clinic hasn't agreed. */
export const sentDates = ({ status, start_date, primary_date, secondary_date }: Dates, i18n: Lookup) => {
  const start = readClinicTime(start_date);
  if (status === 'confirmed') return start ? confirmedDate(start, i18n) : UNKNOWN;
  const [first, second] = [wishOf(primary_date), wishOf(secondary_date)];
  return showWishes(
    { start_date: first.day, start_date_time: first.slot, end_date: second.day, end_date_time: second.slot },
    i18n,
  );
};
