/*
 * Turns a shared reading of unknown shape into an HTML page. The data is narrowed step by step:
 * whatever is not a record, a list or a string where one is expected drops out, so a damaged
 * reading gives a shorter page instead of an error. The language is guessed from the whole reading
 * first, because the title and the chapter headings depend on it. Cards come before the chapters
 * in the body.
 */
import { isRecord } from '@/platform/json/isRecord';
import { page } from '../../http/page';
import { type LocalText, text } from '../../world/LocalText';
import type { Country } from '../../world/world';

/**
 * Writes the five characters as decimal references, so "<" becomes "&#60;". Quotes are included
 * because the result also goes into attributes.
 */
const escaped = (text: unknown) => String(text).replace(/[&<>"']/g, (letter) => `&#${letter.charCodeAt(0)};`);

/** Keeps only the path, so that the page loads no pictures from other hosts. */
const pathOf = (address: string) => (URL.canParse(address) ? new URL(address).pathname.replace(/^\/+/, '/') : '');

/**
 * The path is taken first and escaped afterwards, since a path can still hold quotes and angle
 * brackets. The orientation is only compared, never printed.
 */
const cardPicture = ({ imageUrl, name, orientation }: Record<string, unknown>) =>
  `<img src="${escaped(pathOf(String(imageUrl)))}" alt="${escaped(name)}"${orientation === 'reversed' ? ' class="reversed"' : ''}>`;

/**
 * Without a list of cards this is an empty string, so the page can call it for both types of
 * reading.
 */
const cards = (data: Record<string, unknown>) => {
  const drawn = Array.isArray(data.cards) ? data.cards.filter(isRecord) : [];
  return drawn
    .map(
      (card) =>
        `<section>${cardPicture(card)}<div><small>${escaped(card.position)}</small><h2>${escaped(card.name)}</h2><p>${escaped(card.meaning)}</p></div></section>`,
    )
    .join('');
};

/** All strings in a value, in their order. */
const textsIn = (value: unknown): string[] => {
  // Empty strings are left out here, so they make no empty paragraphs.
  if (typeof value === 'string') return value ? [value] : [];
  // Object.values works for arrays and objects alike, which flattens nested sections. Numbers,
  // booleans and null add nothing.
  return typeof value === 'object' && value !== null ? Object.values(value).flatMap(textsIn) : [];
};

/**
 * A chapter without any text disappears together with its heading. The title is not escaped, so it
 * must come from WORDS and not from the reading.
 */
const chapter = (title: string, value: unknown) => {
  const texts = textsIn(value).map((words) => `<p>${escaped(words)}</p>`);
  return texts.length > 0 ? `<article><h2>${title}</h2>${texts.join('')}</article>` : '';
};

type Language = keyof LocalText;

/** The app doesn't send the language of a reading, so it is recognised by the text. */
const languageOf = (reading: object, country: Country): Language => {
  const words = JSON.stringify(reading);
  // Thai letters are tested before the country, so a Thai reading stays Thai in a world set to
  // 'id'. A reading without them in the 'th' world becomes English, unless it contains the word
  // "Anda".
  if (/[ก-๛]/.test(words)) return 'th';
  return country === 'id' || /\bAnda\b/.test(words) ? 'id' : 'en';
};

const WORDS = {
  tarot: text('A tarot reading', 'คำทำนายจากไพ่ทาโรต์', 'Ramalan tarot'),
  personal: text('A personal reading', 'คำทำนายดวงชะตาส่วนตัว', 'Ramalan pribadi'),
  overallMessage: text('Overall message', 'ภาพรวมคำทำนาย', 'Pesan utama'),
  astrologicalConnections: text('Astrological connections', 'ความเชื่อมโยงกับดวงดาว', 'Kaitan dengan bintang'),
  guidance: text('Guidance', 'คำแนะนำ', 'Petunjuk'),
  affirmation: text('Affirmation', 'ถ้อยคำให้พลัง', 'Afirmasi'),
  corePersonality: text('Core personality', 'ตัวตนของคุณ', 'Kepribadian inti'),
  emotionalDynamics: text('Emotions and relationships', 'อารมณ์และความสัมพันธ์', 'Emosi dan hubungan'),
  careerPurpose: text('Career and goals', 'การงานและเป้าหมาย', 'Karier dan tujuan'),
  currentTransits: text('This phase of life', 'ช่วงชีวิตตอนนี้', 'Fase hidup saat ini'),
  innerPatterns: text('Inner patterns', 'สิ่งที่อยู่ภายใน', 'Pola batin'),
  summary: text('Summary', 'สรุป', 'Ringkasan'),
};

/**
 * Each name is used twice, as a key of WORDS for the heading and as a key of the reading for the
 * content. The order here is the order on the page.
 */
const CHAPTERS = {
  tarot: ['overallMessage', 'astrologicalConnections', 'guidance', 'affirmation'],
  personal: ['corePersonality', 'emotionalDynamics', 'careerPurpose', 'currentTransits', 'innerPatterns', 'summary'],
} as const;

const style = `
  body { max-width: 560px; margin: 0 auto; padding: 24px 20px 48px }
  h1 { margin-bottom: 20px; font-size: 24px; text-align: center }
  h2 { margin: 2px 0 6px; font-size: 18px }
  section { display: flex; gap: 16px; margin-bottom: 20px }
  section > div { flex: 1 }
  img { width: 96px; border-radius: 8px }
  .reversed { transform: rotate(180deg) }
  article { margin-top: 28px }
  small { color: #6b7785 }
  p { margin-bottom: 10px }`;

/** The page of a shared reading. The reading comes from a phone, so everything in it is escaped. */
export const readingPage = ({ type, data }: { type: 'personal' | 'tarot'; data: unknown }, country: Country) => {
  const reading = isRecord(data) ? data : {};
  const language = languageOf(reading, country);
  // Tarot chapters are looked up at the top level of the data, personal ones inside its report.
  const content = type === 'tarot' ? reading : isRecord(reading.report) ? reading.report : {};
  const chapters = CHAPTERS[type].map((name) => chapter(WORDS[name][language], content[name]));
  const title = WORDS[type][language];
  return page({
    title: `${title} - Tavoro`,
    language,
    style,
    body: `<h1>${title}</h1>${cards(reading)}${chapters.join('')}`,
  });
};
