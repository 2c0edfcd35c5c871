import { type LocalText, text } from '../../world/LocalText';

export type Element = 'fire' | 'earth' | 'air' | 'water';

type Sign = {
  key: string;
  /** The sign's first day, as month and day. */
  start: string;
  element: Element;
  name: LocalText;
  /** A strength of people with this sign. */
  gift: LocalText;
};

/** In the order of the zodiac. The first sign begins in April. */
export const signs: Sign[] = [
  {
    key: 'Aries',
    start: '04-13',
    element: 'fire',
    name: text('Aries', 'ราศีเมษ'),
    gift: text('your courage', 'ความกล้าของคุณ', 'keberanian Anda'),
  },
  {
    key: 'Taurus',
    start: '05-15',
    element: 'earth',
    name: text('Taurus', 'ราศีพฤษภ'),
    gift: text('your patience', 'ความอดทนของคุณ', 'kesabaran Anda'),
  },
  {
    key: 'Gemini',
    start: '06-15',
    element: 'air',
    name: text('Gemini', 'ราศีเมถุน'),
    gift: text('your curiosity', 'ความช่างสงสัยของคุณ', 'rasa ingin tahu Anda'),
  },
  {
    key: 'Cancer',
    start: '07-15',
    element: 'water',
    name: text('Cancer', 'ราศีกรกฎ'),
    gift: text('your warm heart', 'ความอบอุ่นของคุณ', 'kehangatan hati Anda'),
  },
  {
    key: 'Leo',
    start: '08-16',
    element: 'fire',
    name: text('Leo', 'ราศีสิงห์'),
    gift: text('your generosity', 'ความใจกว้างของคุณ', 'kemurahan hati Anda'),
  },
  {
    key: 'Virgo',
    start: '09-17',
    element: 'earth',
    name: text('Virgo', 'ราศีกันย์'),
    gift: text('your eye for detail', 'ความละเอียดของคุณ', 'ketelitian Anda'),
  },
  {
    key: 'Libra',
    start: '10-17',
    element: 'air',
    name: text('Libra', 'ราศีตุล'),
    gift: text('your sense of balance', 'ความสมดุลของคุณ', 'rasa keseimbangan Anda'),
  },
  {
    key: 'Scorpio',
    start: '11-16',
    element: 'water',
    name: text('Scorpio', 'ราศีพิจิก'),
    gift: text('your determination', 'ความมุ่งมั่นของคุณ', 'tekad Anda'),
  },
  {
    key: 'Sagittarius',
    start: '12-16',
    element: 'fire',
    name: text('Sagittarius', 'ราศีธนู', 'Sagitarius'),
    gift: text('your optimism', 'การมองโลกในแง่ดีของคุณ', 'optimisme Anda'),
  },
  {
    key: 'Capricorn',
    start: '01-15',
    element: 'earth',
    name: text('Capricorn', 'ราศีมังกร'),
    gift: text('your discipline', 'วินัยของคุณ', 'kedisiplinan Anda'),
  },
  {
    key: 'Aquarius',
    start: '02-13',
    element: 'air',
    name: text('Aquarius', 'ราศีกุมภ์'),
    gift: text('your original mind', 'ความคิดไม่เหมือนใครของคุณ', 'pikiran orisinal Anda'),
  },
  {
    key: 'Pisces',
    start: '03-15',
    element: 'water',
    name: text('Pisces', 'ราศีมีน'),
    gift: text('your imagination', 'จินตนาการของคุณ', 'imajinasi Anda'),
  },
];

/** The sign at a position in the zodiac, which starts over after the last one. */
export const signAt = (place: number): Sign => signs.at(place % signs.length) ?? (signs[0] as Sign);

/** The position of the sun sign for a date such as "1990-06-06". */
export const sunSignIndex = (date: string) => {
  const day = date.slice(5, 10);
  const begun = signs.map(({ start }, place) => ({ start, place })).filter(({ start }) => start <= day);
  // The first days of January belong to the sign that begins in December.
  const [newest] = begun.sort((a, b) => (a.start < b.start ? 1 : -1));
  return newest?.place ?? signs.findIndex(({ start }) => start === '12-16');
};
