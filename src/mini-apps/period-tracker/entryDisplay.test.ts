import '@/app/texts';
import { createLookup } from '@/base/texts/lookup';
import { LightTheme } from '@/elements/theme';
import {
  formatTimestamp,
  getDisplayDate,
  getEntryIcon,
  getEntryTypeName,
  getRiskLevelColor,
  getTimePeriod,
} from './entryDisplay';

const en = createLookup('en');
const th = createLookup('th');

const today = new Date(2025, 0, 15, 0, 30);

test.each([
  ['2025-01-14', 'Yesterday', 'เมื่อวาน'],
  ['2025-01-15', 'Today', 'วันนี้'],
  ['2025-01-16', 'Tomorrow', 'พรุ่งนี้'],
  ['2025-01-17', 'Friday, January 17, 2025', 'ศุกร์ที่ 17 มกราคม 2025'],
  ['2024-02-29', 'Thursday, February 29, 2024', 'พฤหัสบดีที่ 29 กุมภาพันธ์ 2024'],
  ['2025-02-30', '2025-02-30', '2025-02-30'],
  ['soon', 'soon', 'soon'],
])('displays the day %s as "%s"', (day, english, thai) => {
  expect(getDisplayDate(day, today, en, 'en')).toBe(english);
  expect(getDisplayDate(day, today, th, 'th')).toBe(thai);
});

test('returns the icon and the name of an entry type, even of an unknown one', () => {
  expect(getEntryIcon('mood')).toBe('🌧️');
  expect(getEntryIcon('toString')).toBe('📝');
  expect(getEntryTypeName('fertile', en)).toBe('Fertile');
  expect(getEntryTypeName('walk', en)).toBe('walk');
});

test.each([
  [11, 59, 'morning'],
  [12, 0, 'afternoon'],
  [17, 59, 'afternoon'],
  [18, 0, 'evening'],
])('the local time %i:%i is in the %s', (hour, minute, period) => {
  const createdAt = new Date(2025, 0, 15, hour, minute).toISOString();
  expect(getTimePeriod({ createdAt })).toBe(period);
  expect(getTimePeriod({ createdAt, isPrediction: true })).toBeUndefined();
});

test('formats the time of an entry, and omits an invalid one', () => {
  const createdAt = new Date(2025, 0, 15, 9, 5).toISOString();
  expect(formatTimestamp({ createdAt }, 'en')).toBe('9:05 AM Jan 15, 2025');
  expect(formatTimestamp({ createdAt }, 'th')).toContain('2025');
  for (const entry of [{}, { createdAt: 'now' }]) {
    expect(formatTimestamp(entry, 'en')).toBe('');
    expect(getTimePeriod(entry)).toBeUndefined();
  }
});

test('shows an unknown risk level in a neutral colour', () => {
  const { colors } = LightTheme;
  expect(getRiskLevelColor('HIGH')).toBe(colors.riskLevelHigh);
  expect(getRiskLevelColor('unknown')).toBe(colors.textSecondary);
});
