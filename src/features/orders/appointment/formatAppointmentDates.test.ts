import '@/app/texts';
import { createLookup } from '@/base/texts/lookup';
import { formatAppointmentDates } from './formatAppointmentDates';

const requested = { primary_date: '2027-01-12 8:00', secondary_date: '2027-01-13T15:00:00+07:00' };

test.each([
  ['pending', requested, '12 Jan Morning | 13 Jan Evening'],
  ['cancelled', requested, '12 Jan Morning | 13 Jan Evening'],
  ['confirmed', { ...requested, start_date: '2027-01-13T15:30:00+07:00' }, '13 Jan 03:30 pm'],
  ['confirmed', { ...requested, start_date: '2027-01-13T00:00:00+07:00' }, '13 Jan'],
  ['confirmed', requested, '–'],
])('a %s appointment %j is shown as “%s” in the clinic’s time zone', (status, dates, shown) => {
  expect(formatAppointmentDates({ status, ...dates }, createLookup('en'))).toBe(shown);
});
