import { applyText } from './editedComments';

test.each([
  ['another text', 'Tired', ['Rested'], true],
  ['the same text, confirmed', 'Tired', ['Tired'], true],
  ['back to what is stored', 'Tired', ['Rested', 'Tired'], false],
  ['a blank more', 'Tired', ['Tired '], true],
  ['written and removed again', '', ['Tired', ''], false],
])('%s', (_, stored, applied, canSave) => {
  const edited = applied.reduce((before, text) => applyText(before, text, stored), { text: stored, canSave: false });
  expect(edited).toEqual({ text: applied.at(-1), canSave });
});
