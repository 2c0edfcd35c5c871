import type { PeriodEntry } from '../api/endpoints';
import { dayGroupsOf } from './dayGroups';

const entry = (id: string, day: number, hour: number, fields: Partial<PeriodEntry> = {}): PeriodEntry => {
  const createdAt = new Date(2026, 2, day, hour).toISOString();
  const all = { id, userId: 'mali', date: '2026-03-01', type: 'mood', isPrediction: false } as const;
  return { ...all, createdAt, updatedAt: createdAt, ...fields };
};

test.each([
  [
    'puts predictions first, and sorts the other entries by time',
    [entry('b', 1, 14), entry('a', 1, 9), entry('later', 1, 20, { isPrediction: true })],
    ['- later', 'morning a', 'afternoon b'],
  ],
  [
    'puts entries from the next morning after those from the evening',
    [entry('c', 2, 8), entry('b', 1, 20), entry('a', 1, 9), entry('d', 2, 10)],
    ['morning a', 'evening b', 'morning c,d'],
  ],
  [
    'puts an entry without a time at the start of the day',
    [entry('a', 1, 9), entry('b', 1, 9, { createdAt: '' })],
    ['- b', 'morning a'],
  ],
])('%s', (_, entries, groups) => {
  const read = dayGroupsOf(entries).map(
    ({ period = '-', entries: own }) => `${period} ${own.map(({ id }) => id).join()}`,
  );
  expect(read).toEqual(groups);
});
