/*
 * Checks the queue with a presenter that records each title and hands its `done` to the test as
 * `close`.
 */
import { createQueue } from './createQueue';

test('shows one alert at a time, in the order of the calls', () => {
  const shown: string[] = [];
  let close = () => {};
  const show = createQueue<string>((title, done) => {
    shown.push(title);
    close = done;
  });

  show('first');
  show('second');
  expect(shown).toEqual(['first']);

  show('third');
  close();
  expect(shown).toEqual(['first', 'second']);

  close();
  // This closes the third alert and empties the queue, so `later` has to start it anew.
  close();
  show('later');
  expect(shown).toEqual(['first', 'second', 'third', 'later']);
});
