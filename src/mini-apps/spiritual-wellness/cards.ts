const MAJOR_ARCANA = [
  'The Fool',
  'The Magician',
  'The High Priestess',
  'The Empress',
  'The Emperor',
  'The Hierophant',
  'The Lovers',
  'The Chariot',
  'Strength',
  'The Hermit',
  'Wheel of Fortune',
  'Justice',
  'The Hanged Man',
  'Death',
  'Temperance',
  'The Devil',
  'The Tower',
  'The Star',
  'The Moon',
  'The Sun',
  'Judgement',
  'The World',
];

const MAJOR_NUMERALS = '0 I II III IV V VI VII VIII IX X XI XII XIII XIV XV XVI XVII XVIII XIX XX XXI'.split(' ');

const SUITS = ['Cups', 'Pentacles', 'Swords', 'Wands'];

/**
 * How a value is written in a card's name and in its file's name, and the numeral that the file's name starts with. Nine is
 * "VIIII" there.
 */
const VALUES = [
  ['Ace', 'Ace', 'I'],
  ['2', 'Two', 'II'],
  ['3', 'Three', 'III'],
  ['4', 'Four', 'IV'],
  ['5', 'Five', 'V'],
  ['6', 'Six', 'VI'],
  ['7', 'Seven', 'VII'],
  ['8', 'Eight', 'VIII'],
  ['9', 'Nine', 'VIIII'],
  ['10', 'Ten', 'X'],
  ['Page', 'Page', 'XI'],
  ['Knight', 'Knight', 'XII'],
  ['Queen', 'Queen', 'XIII'],
  ['King', 'King', 'XIV'],
];

/** The picture files of the 78 cards, by the card's English name. */
export const TAROT_CARD_FILENAMES: ReadonlyMap<string, string> = new Map([
  ...MAJOR_ARCANA.map((name, index) => [name, `${MAJOR_NUMERALS[index]} - ${name}.png`] as const),
  ...SUITS.flatMap((suit) =>
    VALUES.map(([value, word, numeral]) => [`${value} of ${suit}`, `${numeral} - ${word} of ${suit}.png`] as const),
  ),
]);
