import { defaultForm, fillForm, parseWeight } from './settingsForm';

test.each([
  ['70.5 kg', 70.5],
  ['62,5', 62.5],
  ['1e2', 100],
  ['0', undefined],
  ['-3', undefined],
  ['abc', undefined],
  ['', undefined],
  ['1e999', undefined],
])('parses the weight "%s"', (text, weight) => {
  expect(parseWeight(text)).toBe(weight);
});

test('keeps the typed values of settings that were never saved', () => {
  const typed = { ...defaultForm, weight: '80', workEnvironment: 'outdoor' as const };
  const settings = { userId: 'mali', gender: 'female' as const, activityLevel: 'high' as const };
  expect(fillForm(typed, { ...settings, weightKg: 0, notificationEnabled: false })).toEqual({
    gender: 'female',
    weight: '80',
    activityLevel: 'high',
    workEnvironment: 'outdoor',
    isReminded: false,
  });
});
