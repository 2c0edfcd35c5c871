/*
 * Passes the time in by hand, so the five seconds need no timers.
 */
import { createRepeatCheck } from './repeatedFiles';

test('the same file is sent once in five seconds', () => {
  const isRepeated = createRepeatCheck();
  const file = (uri: string, size = 9) => ({ uri, name: 'blood.pdf', mimeType: 'application/pdf', size });
  expect(isRepeated(file('a'), 0)).toBe(false);
  expect(isRepeated(file('b'), 4999)).toBe(true);
  expect(isRepeated(file('c', 10), 4999)).toBe(false);
  // The repeat at 4999 didn't restart the period: it still counts from 0.
  expect(isRepeated(file('d'), 5000)).toBe(false);
});
