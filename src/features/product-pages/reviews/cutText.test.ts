import { cutText } from './cutText';

test.each<[string, string[], number, string | undefined]>([
  ['fits', ['Two short ', 'lines.'], 2, undefined],
  [
    'is cut ten characters before the end of its last line',
    ['Gentle hands, ', 'hardly any pain, ', 'no blood.'],
    2,
    'Gentle hands, hardly',
  ],
  ['keeps few words whole', ['Good. ', 'Very good.'], 1, 'Good.'],
  ['keeps an emoji whole', ['Thank you 😀 12345678', 'again'], 1, 'Thank you'],
  ['keeps a Thai vowel on its letter', ['หมอใจดีมาก ที่นี่ดี 12345678', 'จริง'], 1, 'หมอใจดีมาก ที่นี่'],
])('a text that %s', (_, lines, limit, cut) => {
  expect(cutText(lines.join(''), lines, limit)).toBe(cut);
});
