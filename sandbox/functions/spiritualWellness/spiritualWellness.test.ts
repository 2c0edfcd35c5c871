/*
 * Checks the tarot deck, the borders between sun signs and the escaping of shared readings.
 */
import { TAROT_CARD_FILENAMES } from '@/mini-apps/spiritual-wellness/cards';
import { deck } from '../../pictures/tarot/deck';
import { drawReading } from './drawReading';
import { readingPage } from './readingPage';
import { signs, sunSignIndex } from './signs';

test('each of the 78 cards has its own picture, and a spread contains no card twice', () => {
  expect([...deck.keys()].sort()).toEqual([...TAROT_CARD_FILENAMES.values()].sort());
  expect(new Set([...deck.values()].map((draw) => draw())).size).toBe(78);
  const { cards } = drawReading({ spreadType: 'celtic-cross', language: 'th', addressOf: String });
  expect(new Set(cards.map(({ name }) => name)).size).toBe(10);
});

// The pairs sit on the borders: a sign includes its first day, the day before still belongs to the
// previous sign, and early January goes back to the sign that began in December.
test.each([
  ['2000-01-01', 'Sagittarius'],
  ['1990-06-06', 'Taurus'],
  ['1990-04-12', 'Pisces'],
  ['1990-04-13', 'Aries'],
  ['1990-12-31', 'Sagittarius'],
])('the sun sign for %s is %s', (date, sign) => {
  expect(signs[sunSignIndex(date)]?.key).toBe(sign);
});

// The picture address parses as a URL whose path is "><i>, so it reaches the escaping of the src
// attribute.
test('escapes HTML in a shared reading', async () => {
  const data = { cards: [{ name: '<b>Sun', imageUrl: 'javascript:"><i>' }], guidance: '<script>alert(1)</script>' };
  const shown = await readingPage({ type: 'tarot', data }, 'th').text();
  expect(shown).toContain('&#60;script&#62;');
  expect(shown).not.toMatch(/<script|<b>|<i>/);
});
