import { type LogForm, toEntry } from './logEntry';

const day = new Date(2026, 2, 9, 23, 30);

test.each<[string, Partial<LogForm>, unknown]>([
  ['a first day', { type: 'period', isPeriodStart: true }, { isPeriodStart: true, periodDay: 1 }],
  ['an ongoing day', { type: 'period', isPeriodStart: false }, { isPeriodStart: false }],
  ['a mood', { type: 'mood' }, {}],
])('%s', (_, part, metadata) => {
  const common = { date: '2026-03-09', type: part.type, comments: undefined, isPrediction: false };
  expect(toEntry({ day, comments: '', ...part })).toStrictEqual({ ...common, metadata });
});

test('nothing is logged without a type, nor a period that nobody has told more of', () => {
  expect(toEntry({ day, comments: 'Tired' })).toBeUndefined();
  expect(toEntry({ day, comments: '', type: 'period' })).toBeUndefined();
});

test('a comment goes without the blanks around it', () => {
  const commentOf = (comments: string) => toEntry({ day, comments, type: 'diary' })?.comments;
  expect(commentOf('\n Tired \n but fine ')).toBe('Tired \n but fine');
  expect(commentOf(' \n ')).toBeUndefined();
});
