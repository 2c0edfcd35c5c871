import { applyText } from './editedComments';

test.each([
  ['can save a changed text', 'Tired', ['Rested'], true],
  ['can save an unchanged text that was confirmed', 'Tired', ['Tired'], true],
  ['can’t save after a return to the stored text', 'Tired', ['Rested', 'Tired'], false],
  ['can save an added space', 'Tired', ['Tired '], true],
  ['can’t save a new text that was removed again', '', ['Tired', ''], false],
])('%s', (_, stored, applied, canSave) => {
  const edited = applied.reduce((before, text) => applyText(before, text, stored), { text: stored, canSave: false });
  expect(edited).toEqual({ text: applied.at(-1), canSave });
});
