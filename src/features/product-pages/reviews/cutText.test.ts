/*
 * Checks where `cutText` cuts.
 */
import { cutText } from './cutText';

test.each<[string, string[], number, string | undefined]>([
  ['keeps a text that fits', ['Two short ', 'lines.'], 2, undefined],
  [
    'cuts ten characters before the end of the last line',
    ['Gentle hands, ', 'hardly any pain, ', 'no blood.'],
    2,
    'Gentle hands, hardly',
  ],
  ['keeps a very short line whole', ['Good. ', 'Very good.'], 1, 'Good.'],
  ['keeps an emoji whole', ['Thank you 😀 12345678', 'again'], 1, 'Thank you'],
  ['keeps a Thai vowel with its consonant', ['หมอใจดีมาก ที่นี่ดี 12345678', 'จริง'], 1, 'หมอใจดีมาก ที่นี่'],
])('%s', (_, lines, limit, cut) => {
  // Joining the lines gives the text, so the lengths agree. In the second case 14 + 17 - 10 = 21
  // characters remain, and trimming drops the last space.
  expect(cutText(lines.join(''), lines, limit)).toBe(cut);
});
