import { formatBirthday, parseIsoDay, toIsoDay } from './days';

test('formats a birthday', () => {
  const day = parseIsoDay('1992-08-14') as Date;
  expect(formatBirthday(day)).toBe('14 Aug, 1992');
  expect(toIsoDay(day)).toBe('1992-08-14');
});
