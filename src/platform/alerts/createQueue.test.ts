import { createQueue } from './createQueue';

test('one alert at a time, in the order they came, also those that a button opens', () => {
  const shown: string[] = [];
  let close = () => {};
  const show = createQueue<string>((title, done) => {
    shown.push(title);
    close = done;
  });

  show('first');
  show('second');
  expect(shown).toEqual(['first']);

  const closeFirst = close;
  show('third');
  closeFirst();
  // The system tells of a closed alert once for its button and once more for itself.
  closeFirst();
  expect(shown).toEqual(['first', 'second']);

  close();
  close();
  show('later');
  expect(shown).toEqual(['first', 'second', 'third', 'later']);
});
