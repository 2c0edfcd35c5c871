/*
 * Builds the tarot deck as a map from file names to functions that return a whole card as SVG
 * text. Major cards take their picture from `majorScenes`; minor ones lay a court figure or the
 * signs of the suit over a landscape. `card` then adds the edge, the frame and the engraved texts,
 * and clips the picture to 186 by 234 units, so scenes may draw past their borders. Numerals,
 * names and scenes are matched by their position in lists, which therefore have to keep the same
 * order.
 */
import { court, type Rank } from './court';
import { engraveText } from './engraveText';
import { majorScenes } from './majorScenes';
import { star, times } from './shapes';
import { PLACES, type Suit, suitLandscapes, symbols } from './suits';

const INK = '#4a3524';

/** A card with its number above the picture and its name below. It is seven units wide and ten high. */
const card = (numeral: string, name: string, edge: string, scene: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="420" height="600" viewBox="0 0 210 300"><defs><clipPath id="scene"><rect width="186" height="234" rx="6"/></clipPath></defs>
<rect width="210" height="300" fill="${edge}"/><rect x="5" y="5" width="200" height="290" rx="9" fill="#fff8e6"/><g transform="translate(12 30)"><g clip-path="url(#scene)">${scene}</g><rect width="186" height="234" rx="6" fill="none" stroke="${INK}" stroke-width="1.5"/></g>
${engraveText(numeral === '0' ? 'O' : numeral, 105, 12, 120, 12, INK)}${engraveText(name, 105, 272, 172, 13, INK)}</svg>`;

/**
 * One numeral for each major scene, by position. The zero stays a digit in the file name but is
 * engraved as the letter O, because the engraved alphabet has no digits and would leave a space.
 */
const MAJOR_NUMERALS = '0 I II III IV V VI VII VIII IX X XI XII XIII XIV XV XVI XVII XVIII XIX XX XXI'.split(' ');

const VALUES = 'Ace Two Three Four Five Six Seven Eight Nine Ten Page Knight Queen King'.split(' ');
/**
 * Parallel to `VALUES`. Nine is VIIII here but IX among the major arcana, and since the numeral is
 * part of the file name the card is found as 'VIIII - Nine of Cups.png'.
 */
const VALUE_NUMERALS = 'I II III IV V VI VII VIII VIIII X XI XII XIII XIV'.split(' ');
/**
 * `undefined` is part of the type because `minor` also reads outside the list on purpose, for the
 * cards from ace to ten.
 */
const RANKS: (Rank | undefined)[] = ['Page', 'Knight', 'Queen', 'King'];
const EDGES: Record<Suit, string> = { Cups: '#2f7fb5', Pentacles: '#5f9455', Swords: '#6b7699', Wands: '#d0703a' };
/**
 * The order in which the suits follow the major arcana in the map. `as const` keeps the names as
 * literal types, so that they can serve as keys of the records by suit.
 */
const SUITS = ['Cups', 'Pentacles', 'Swords', 'Wands'] as const;

/**
 * The scale of the signs by their number on the card, matched to the places in `PLACES`. The ace
 * is missing because it has a drawing of its own; another value added there needs a size here as
 * well.
 */
const SIZES: Record<number, number> = { 2: 1.25, 3: 1.1, 4: 1.1, 5: 0.95, 6: 0.95, 7: 0.8, 8: 0.72, 9: 0.78, 10: 0.74 };

/**
 * Draws the signs for values from 1 to 10. A value without places gives an empty string, and the
 * card then shows its landscape alone.
 */
const signs = (suit: Suit, value: number) => {
  // The ace shows one large sign at 93 117, the middle of the picture of 186 by 234. Its sixteen
  // rays stand 22.5 degrees apart, which makes a full turn, and are painted first so that they
  // seem to come from behind the sign.
  if (value === 1)
    return `${times(16, (index) => `<path d="M93 117l-5-96h10z" fill="#fff" opacity=".55" transform="rotate(${index * 22.5} 93 117)"/>`)}<g transform="translate(93 117) scale(2.1)">${symbols[suit]}</g>${star(30, 44, 8, '#fff', 4, 0.3)}${star(158, 186, 8, '#fff', 4, 0.3)}`;
  return (PLACES[value] ?? [])
    .map(([x, y]) => `<g transform="translate(${x} ${y}) scale(${SIZES[value]})">${symbols[suit]}</g>`)
    .join('');
};

/**
 * `index` counts from 0 and the values on the cards from 1, hence the added 1 in both calls.
 */
const minor = (suit: Suit, index: number) => {
  // Index 10 gives the page and 13 the king. Below 10 the position is negative, which in an array
  // gives `undefined`: the ace reads position -10 and so goes on to `signs`.
  const rank = RANKS[index - 10];
  // The landscape comes first in the string and so lies behind the figure or the signs.
  return suitLandscapes[suit](index + 1) + (rank ? court(rank, suit) : signs(suit, index + 1));
};

/** All 78 cards by file name. Each is only drawn when it is requested. */
export const deck = new Map<string, () => string>([
  ...majorScenes.map(([name, draw], index): [string, () => string] => {
    // The position in `majorScenes` decides the number, so swapping two scenes there changes their
    // numerals and file names: the first is found as '0 - The Fool.png'.
    const numeral = MAJOR_NUMERALS[index] ?? '';
    return [`${numeral} - ${name}.png`, () => card(numeral, name, '#5b3f8f', draw())];
  }),
  ...SUITS.flatMap((suit) =>
    VALUES.map((value, index): [string, () => string] => {
      // For the first value of Cups this gives 'I - Ace of Cups.png'. The name ends in .png
      // although the drawing is SVG text, so the type of the content can't be read from it.
      const [numeral, name] = [VALUE_NUMERALS[index] ?? '', `${value} of ${suit}`];
      return [`${numeral} - ${name}.png`, () => card(numeral, name, EDGES[suit], minor(suit, index))];
    }),
  ),
]);
