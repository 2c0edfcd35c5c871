import { type LogForm, toEntry } from './logEntry';

const day = new Date(2026, 2, 9, 23, 30);

test.each<[string, Partial<LogForm>, unknown]>([
  [
    'creates an entry for the first day of a period',
    { type: 'period', isPeriodStart: true },
    { isPeriodStart: true, periodDay: 1 },
  ],
  ['creates an entry for a later day of a period', { type: 'period', isPeriodStart: false }, { isPeriodStart: false }],
  ['creates an entry for a mood', { type: 'mood' }, {}],
])('%s', (_, part, metadata) => {
  const common = { date: '2026-03-09', type: part.type, comments: undefined, isPrediction: false };
  expect(toEntry({ day, comments: '', ...part })).toStrictEqual({ ...common, metadata });
});

test('creates no entry without a type, or for a period without "isPeriodStart"', () => {
  expect(toEntry({ day, comments: 'Tired' })).toBeUndefined();
  expect(toEntry({ day, comments: '', type: 'period' })).toBeUndefined();
});

test('trims comments, and omits empty ones', () => {
  const commentOf = (comments: string) => toEntry({ day, comments, type: 'diary' })?.comments;
  expect(commentOf('\n Tired \n but fine ')).toBe('Tired \n but fine');
  expect(commentOf(' \n ')).toBeUndefined();
});
