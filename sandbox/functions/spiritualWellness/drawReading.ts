/*
 * Lays out a tarot spread at random and words it in one language. The shuffled deck is matched by
 * index to the places of the chosen spread, so the order of the lists in spreads decides which
 * card falls where. Each drawn card gets a theme, an orientation and a sentence, and the themes of
 * the first and last cards then fill the sentences about the spread as a whole. Nothing is kept
 * between calls, and the caller supplies the picture addresses through addressOf.
 */
import { TAROT_CARD_FILENAMES } from '@/mini-apps/spiritual-wellness/cards';
import { type LocalText, text } from '../../world/LocalText';
import { wordsOfCard } from './cardWords';

const places = {
  message: text('Your message', 'ข้อความถึงคุณ', 'Pesan untuk Anda'),
  past: text('Past', 'อดีต', 'Masa lalu'),
  present: text('Present', 'ปัจจุบัน', 'Masa kini'),
  future: text('Future', 'อนาคต', 'Masa depan'),
  challenge: text('Challenge', 'อุปสรรค', 'Tantangan'),
  outcome: text('Outcome', 'ผลลัพธ์', 'Hasil'),
  above: text('Above', 'เบื้องบน', 'Di atas'),
  below: text('Below', 'เบื้องล่าง', 'Di bawah'),
  advice: text('Advice', 'คำแนะนำ', 'Nasihat'),
  external: text('Around you', 'สิ่งรอบตัว', 'Sekitar Anda'),
  hopes: text('Hopes and fears', 'ความหวังและความกลัว', 'Harapan dan ketakutan'),
};

type Place = keyof typeof places;

/**
 * The length of a list is the number of cards drawn. Its two ends matter beyond their labels,
 * because the overall text is built from the cards there: 'past' and 'future' in a three-card
 * spread, 'present' and 'outcome' in the celtic cross.
 */
const spreads = {
  single: ['message'],
  'three-card': ['past', 'present', 'future'],
  'five-card': ['present', 'challenge', 'past', 'future', 'outcome'],
  'celtic-cross': [
    'present',
    'challenge',
    'past',
    'future',
    'above',
    'below',
    'advice',
    'external',
    'hopes',
    'outcome',
  ],
} satisfies Record<string, Place[]>;

/**
 * Gives each item one random number and sorts by it. The number is stored rather than drawn inside
 * the comparison, so that all comparisons agree with each other. Sorting happens on the mapped
 * copy, which leaves the passed array in its order.
 */
const shuffled = <Item>(items: Item[]) =>
  items
    .map((item) => ({ item, place: Math.random() }))
    .sort((a, b) => a.place - b.place)
    .map(({ item }) => item);

/**
 * The keys upright and reversed must equal the values of orientation, which picks the sentence.
 * Those two use %card and %theme, the others %first and %last.
 */
const sentences = {
  upright: text(
    '%card speaks of %theme. Make room for it in the days to come.',
    '%cardบอกถึง%theme เปิดใจรับในวันข้างหน้า',
    '%card berbicara tentang %theme. Beri ruang untuk itu di hari-hari mendatang.',
  ),
  reversed: text(
    '%card lies upside down: %theme is held back for now. Be patient with yourself.',
    '%cardกลับหัว %themeยังไม่มาถึง ใจเย็นกับตัวเอง',
    '%card terbalik: %theme masih tertahan. Bersabarlah dengan diri sendiri.',
  ),
  overall: text(
    'Your cards begin with %first and end with %last: what you look for is closer than it seems.',
    'ไพ่ของคุณเริ่มที่%firstและจบที่%last สิ่งที่คุณตามหาอยู่ใกล้กว่าที่คิด',
    'Kartu Anda dimulai dengan %first dan berakhir dengan %last: yang Anda cari lebih dekat dari yang terlihat.',
  ),
  stars: text(
    'The moon favors %first, while Mercury asks you to read twice before you answer. Jupiter widens what you begin this week.',
    'ดวงจันทร์หนุน%first ส่วนดาวพุธเตือนให้อ่านสองครั้งก่อนตอบ ดาวพฤหัสบดีช่วยขยายสิ่งที่คุณเริ่มในสัปดาห์นี้',
    'Bulan mendukung %first, sedangkan Merkurius meminta Anda membaca dua kali sebelum menjawab. Jupiter memperluas yang Anda mulai minggu ini.',
  ),
  guidance: text(
    'Write down one thing that %last means to you, and do a small part of it today. Tell somebody whom you trust about it.',
    'เขียนหนึ่งสิ่งที่%lastหมายถึงสำหรับคุณ แล้วลงมือทำส่วนเล็ก ๆ วันนี้ เล่าให้คนที่ไว้ใจฟังด้วย',
    'Tulis satu arti %last bagi Anda, lalu kerjakan sebagian kecilnya hari ini. Ceritakan kepada orang yang Anda percaya.',
  ),
  affirmation: text('I am open to %first.', 'ฉันเปิดใจรับ%first', 'Saya terbuka untuk %first.'),
};

/**
 * Here \w matches only ASCII letters, digits and the underscore, so a Thai letter right after a
 * placeholder ends its name: "%cardบอกถึง" asks for card. A name without a value becomes an empty
 * string.
 */
const fill = (words: string, values: Record<string, string>) =>
  words.replace(/%(\w+)/g, (_, name: string) => values[name] ?? '');

type ReadingRequest = {
  spreadType: keyof typeof spreads;
  language: keyof LocalText;
  addressOf: (file: string) => string;
};

/** Draws different cards each time, some of them upside down, and interprets them together. */
export const drawReading = ({ spreadType, language, addressOf }: ReadingRequest) => {
  const deck = shuffled([...TAROT_CARD_FILENAMES]);
  // One shuffle serves the whole spread and each place reads its own index, so no entry of the
  // deck is drawn twice.
  const drawn = spreads[spreadType].map((place: Place, index) => {
    const [nameEn = '', file = ''] = deck[index] ?? [];
    const { name, theme } = wordsOfCard(nameEn);
    const orientation = Math.random() < 0.35 ? ('reversed' as const) : ('upright' as const);
    return { place, nameEn, file, orientation, name: name[language], theme: theme[language] };
  });
  // With a single card both ends are the same card, so first and last hold the same theme.
  const themes = { first: drawn[0]?.theme ?? '', last: drawn.at(-1)?.theme ?? '' };
  const say = (words: LocalText) => fill(words[language], themes);
  const meanings = drawn.map(({ orientation, name: card, theme }) =>
    fill(sentences[orientation][language], { card, theme }),
  );
  return {
    cards: drawn.map(({ place, nameEn, file, orientation, name }, index) => ({
      name,
      nameEn,
      position: places[place][language],
      positionEn: places[place].en,
      imageUrl: addressOf(file),
      meaning: meanings[index],
      orientation,
    })),
    interpretation: {
      overall: say(sentences.overall),
      cardMeanings: meanings,
      astrologicalConnections: say(sentences.stars),
      guidance: say(sentences.guidance),
      affirmation: say(sentences.affirmation),
    },
  };
};
