import '@/app/texts';
import { createLookup } from '@/base/texts/lookup';
import { HistoryDataSchema } from '../api/historySchemas';
import { type HistoryEntry, sectionsOf } from './entries';
import { formatLongDate, formatShortDate } from './storedTime';
import { subtitleOf } from './subtitleOf';

const i18n = createLookup('en');
const createdAt = '2025-01-05T15:07:00';
const stored = { id: '1', createdAt };
const face = (overallScore: number) => ({
  overallScore,
  skinAge: { min: 20, max: 25, display: '20-25' },
  highlights: [],
  lowlights: [],
});

test('groups results by kind in a fixed order, and leaves out empty kinds', () => {
  const data = HistoryDataSchema.parse({
    hairstyles: [stored],
    passportPhotos: [stored, stored],
    petTwin: [],
    babies: [stored],
    items: [stored],
  });
  expect(sectionsOf(data).map(({ type, entries }) => [type, entries.length])).toEqual([
    ['baby', 1],
    ['passportPhoto', 2],
    ['hairstyle', 1],
  ]);
});

const entries: [entry: HistoryEntry, subtitle: string][] = [
  [{ type: 'scan', item: { ...stored, ...face(77) } }, 'Score: 77/100 • Skin Age: 20-25'],
  [{ type: 'scan', item: { ...stored, overallScore: 77 } }, 'Score: 77/100'],
  [{ type: 'scan', item: { ...stored, overallScore: 0 } }, 'Skin Analysis'],
  [
    { type: 'comparison', item: { ...stored, winner: 'B', faceA: face(64), faceB: face(80) } },
    '64 vs 80 • Winner: Face B',
  ],
  [{ type: 'comparison', item: { ...stored, winner: 'A', faceA: face(80), faceB: face(0) } }, 'Winner: Face A'],
  [{ type: 'comparison', item: stored }, 'Winner: Tie'],
  [{ type: 'futureSelf', item: { ...stored, choice: 70 } }, 'Age: 70 years'],
  [{ type: 'genderSwap', item: { ...stored, choice: 'female' } }, 'Target: Female'],
  [{ type: 'petTwin', item: { ...stored, choice: 'rabbit' } }, 'Pet: Cat'],
  [{ type: 'kpopTransform', item: { ...stored, choice: 'fierce' } }, 'Style: Fierce'],
  [{ type: 'passportPhoto', item: { ...stored, choice: 'us_visa' } }, 'US Visa'],
  [{ type: 'bridalTransform', item: { ...stored, choice: 'korean' } }, 'Korean'],
  [{ type: 'hairstyle', item: { ...stored, choice: 'Long Bob' } }, 'Style: Long Bob'],
  [{ type: 'thaiEraTransform', item: { ...stored, choice: '' } }, 'Thai era transformation'],
];

test.each(entries.map(([entry, subtitle]) => [entry.type, subtitle, entry] as const))(
  'the subtitle of a %s is "%s"',
  (_, subtitle, entry) => {
    expect(subtitleOf(entry, i18n)).toBe(subtitle);
  },
);

test('formats both kinds of timestamps, and omits invalid ones', () => {
  const today = new Date('2025-01-06T10:00:00');
  const seconds = new Date('2025-01-04T15:07:00').getTime() / 1000;
  const times = ['2025-01-06T00:01:00', createdAt, { _seconds: seconds, _nanoseconds: 5 }, 'soon', '', undefined];
  expect(times.map((time) => formatShortDate(time, today, i18n))).toEqual([
    'Today • 12:01 AM',
    'Yesterday • 3:07 PM',
    'Jan 4, 2025 • 3:07 PM',
    '',
    '',
    '',
  ]);
  expect(formatLongDate(createdAt)).toBe('January 5, 2025 • 3:07 PM');
});
