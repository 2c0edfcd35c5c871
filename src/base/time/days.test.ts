import { formatBirthday, formatDay, parseIsoDay, toIsoDay } from './days';

test.each([
  ['en', '14 Aug, 1992'],
  ['th', '14 ส.ค. 1992'],
  ['id', '14 Agt 1992'],
])('formats a birthday in "%s" as %s', (lang, text) => {
  const day = parseIsoDay('1992-08-14') as Date;
  expect(formatBirthday(day, lang)).toBe(text);
  expect(toIsoDay(day)).toBe('1992-08-14');
});

test.each([
  ['en', 'Friday, January 17, 2025 • 3:07 PM'],
  ['th', 'ศุกร์, 17 มกราคม 2025 • 15:07'],
  ['id', 'Jumat, 17 Januari 2025 • 15:07'],
])('formats a date with its time in "%s" as %s', (lang, text) => {
  expect(formatDay(new Date(2025, 0, 17, 15, 7), lang, 'EEEE, MMMM d, yyyy • h:mm a')).toBe(text);
});
