import { isComplete, type LogForm, type LogType, toEntry } from './logEntry';

const selectedDate = new Date(2026, 2, 9, 23, 30);

test.each<[string, Partial<LogForm>, boolean, unknown]>([
  ['a first day', { selectedType: 'period', isPeriodStart: true }, true, { isPeriodStart: true, periodDay: 1 }],
  ['an ongoing day', { selectedType: 'period', isPeriodStart: false }, true, { isPeriodStart: false }],
  ['a period that nobody has told more of', { selectedType: 'period' }, false, { isPeriodStart: undefined }],
  ['a mood', { selectedType: 'mood' }, true, {}],
])('%s', (_, part, mayBeSaved, metadata) => {
  const form = { selectedDate, comments: '', ...part };
  expect(isComplete(form)).toBe(mayBeSaved);
  expect(toEntry(form, form.selectedType as LogType)).toStrictEqual({
    date: '2026-03-09',
    type: form.selectedType,
    comments: undefined,
    isPrediction: false,
    metadata,
  });
});

test('nothing is logged without a type, and a comment goes without the blanks around it', () => {
  expect(isComplete({ selectedDate, comments: 'Tired' })).toBe(false);
  expect(toEntry({ selectedDate, comments: '\n Tired \n but fine ' }, 'diary').comments).toBe('Tired \n but fine');
  expect(toEntry({ selectedDate, comments: ' \n ' }, 'diary').comments).toBeUndefined();
});
