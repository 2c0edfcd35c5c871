import { formatBirthday, parseIsoDay, toIsoDay } from './days';

test.each([
  ['en', '14 Aug, 1992'],
  ['th', '14 ส.ค. 1992'],
  ['id', '14 Agt 1992'],
])('formats a birthday in "%s" as %s', (lang, text) => {
  const day = parseIsoDay('1992-08-14') as Date;
  expect(formatBirthday(day, lang)).toBe(text);
  expect(toIsoDay(day)).toBe('1992-08-14');
});
