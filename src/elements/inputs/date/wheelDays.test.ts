import { dayOf, toDate } from './wheelDays';

const day = (text: string) => new Date(`${text}T00:00`);

test.each([
  ['turns 29 February into the 28th in a common year', { year: 2001, month: 1, day: 29 }, '2001-02-28'],
  ['turns the 31st into the 30th in a shorter month', { year: 2000, month: 3, day: 31 }, '2000-04-30'],
  ['replaces a date that is too late with the latest allowed one', { year: 2020, month: 0, day: 1 }, '2014-12-22'],
  ['replaces a date that is too early with the earliest allowed one', { year: 1900, month: 0, day: 1 }, '1926-12-22'],
])('%s', (_, chosen, expected) => {
  expect(dayOf(toDate(chosen, day('1926-12-22'), day('2014-12-22')))).toEqual(dayOf(day(expected)));
});
