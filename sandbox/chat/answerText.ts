import { searchPackages } from '../marketplace/search';
import { brandOf } from '../world/catalogue/lookup';
import { type LocalText, text } from '../world/LocalText';
import type { World } from '../world/world';

type Language = keyof LocalText;

const INDONESIAN = /\b(apa|apakah|bagaimana|saya|anak|yang|sakit|kenapa|berapa|dan|untuk|tolong)\b/i;

const languageOf = (question: string): Language =>
  /[\u0E00-\u0E7F]/.test(question) ? 'th' : INDONESIAN.test(question) ? 'id' : 'en';

/** The assistant's answers, by the words in a question that lead to them. */
const KNOWN: [RegExp, LocalText][] = [
  [
    /root canal|รากฟัน|saluran akar/i,
    text(
      'A root canal treatment saves a tooth whose nerve is inflamed or dead. The dentist numbs the tooth, cleans the canals inside the root, fills them and closes the tooth, often with a crown. It takes one to three visits, and most people are surprised how little it hurts.',
      'การรักษารากฟันช่วยเก็บฟันที่เส้นประสาทอักเสบหรือตายไว้ได้ ทันตแพทย์จะฉีดยาชา ทำความสะอาดคลองรากฟัน อุดให้แน่น แล้วมักทำครอบฟันต่อ ใช้เวลาราว 1 ถึง 3 ครั้ง และส่วนใหญ่เจ็บน้อยกว่าที่คิด',
      'Perawatan saluran akar menyelamatkan gigi yang sarafnya meradang atau mati. Dokter gigi membius gigi, membersihkan saluran di dalam akar, mengisinya, lalu menutupnya, sering kali dengan mahkota. Biasanya perlu satu sampai tiga kunjungan.',
    ),
  ],
  [
    /fever|ไข้|demam/i,
    text(
      'Rest, drink plenty, and take paracetamol as the packet says if the fever bothers you. See a doctor if it stays above 39 °C, lasts longer than three days, or comes with a stiff neck, a rash or trouble breathing.',
      'พักผ่อน ดื่มน้ำมาก ๆ และกินพาราเซตามอลตามฉลากถ้ารู้สึกไม่สบายตัว ควรพบแพทย์ถ้าไข้สูงเกิน 39 องศา เป็นนานเกิน 3 วัน หรือมีคอแข็ง ผื่น หรือหายใจลำบาก',
      'Istirahat, minum yang banyak, dan minum parasetamol sesuai petunjuk bila demam mengganggu. Periksa ke dokter bila suhu tetap di atas 39 °C, lebih dari tiga hari, atau disertai leher kaku, ruam, atau sesak napas.',
    ),
  ],
  [
    /sleep|insomnia|นอน|tidur/i,
    text(
      'Go to bed and get up at the same time each day, keep the room dark and cool, and put the phone away an hour before. If you lie awake more than three nights a week for a month, talk to a doctor.',
      'เข้านอนและตื่นเวลาเดิมทุกวัน ทำห้องให้มืดและเย็น วางมือถือก่อนนอนสัก 1 ชั่วโมง ถ้านอนไม่หลับเกินสัปดาห์ละ 3 คืนติดกันเป็นเดือน ควรปรึกษาแพทย์',
      'Tidur dan bangun pada jam yang sama setiap hari, buat kamar gelap dan sejuk, dan jauhkan ponsel satu jam sebelumnya. Bila lebih dari tiga malam seminggu sulit tidur selama sebulan, bicaralah dengan dokter.',
    ),
  ],
];

const GENERAL = (question: string) =>
  text(
    `You asked: “${question}”. Tell me since when it has been so, how strong it is and what makes it better or worse; then I can say more. If it is sudden or severe, please go to the nearest hospital.`,
    `คุณถามว่า “${question}” ช่วยเล่าเพิ่มว่าเป็นมานานแค่ไหน เป็นมากน้อยเพียงใด และอะไรทำให้ดีขึ้นหรือแย่ลง แล้วฉันจะตอบได้ละเอียดขึ้น ถ้าเป็นเฉียบพลันหรือรุนแรง โปรดไปโรงพยาบาลที่ใกล้ที่สุด`,
    `Anda bertanya: “${question}”. Ceritakan sejak kapan, seberapa berat, dan apa yang membuatnya membaik atau memburuk, supaya saya bisa menjawab lebih lengkap. Bila mendadak atau berat, segera ke rumah sakit terdekat.`,
  );

const WANTS_TO_BUY = /price|cost|package|buy|book|ราคา|แพ็ก|ซื้อ|จอง|harga|paket|beli/i;
const SMALL_WORDS =
  /\b(what|is|a|an|the|how|much|price|prices|cost|costs|of|for|package|packages|buy|book|i|want|to|me|show|please|with|and)\b|ราคา|แพ็กเกจ|แพ็ก|ซื้อ|จอง|อยาก|เท่าไหร่|เท่าไร|[?!.,]/gi;

/** Recommends a package that fits the question, with its URL. */
const offer = (world: World, question: string, language: Language, site: string) => {
  if (world.country !== 'th' || !WANTS_TO_BUY.test(question)) return undefined;
  const words = question.replace(SMALL_WORDS, ' ').trim();
  const found = words ? searchPackages(world, words)[0] : undefined;
  if (!found) return undefined;
  const brand = brandOf(world, found).name[language];
  const introduction = { en: 'This one fits', th: 'แพ็กเกจนี้น่าจะตรงใจ', id: 'Paket ini cocok' }[language];
  return `${introduction}: ${found.name[language]}, ${brand}: ${site}/packages/${found.id}.`;
};

/** Answers "..., in 2000 words": repeats everything that the assistant knows until the text is long enough. */
const essay = (length: number, language: Language) => {
  const paragraphs: string[] = [];
  for (let words = 0, turn = 1; words < length; turn += 1) {
    const [, known] = KNOWN[turn % KNOWN.length] ?? [];
    const paragraph = `${turn}. ${known?.[language]}`;
    paragraphs.push(paragraph);
    words += paragraph.split(' ').length;
  }
  return paragraphs.join('\n\n');
};

export const answerText = (world: World, question: string, site: string): string => {
  const language = languageOf(question);
  const [, length] = /\bin (\d{2,4}) words\b/.exec(question) ?? [];
  if (length) return essay(Number(length), language);
  const [, known] = KNOWN.find(([words]) => words.test(question)) ?? [];
  const sold = offer(world, question, language, site);
  if (known) return [known[language], sold].filter(Boolean).join('\n\n');
  return sold ?? GENERAL(question.trim())[language];
};

/** Answers a report or picture, in the language of the user's messages so far (`written`). */
export const answerToFile = (
  { country }: World,
  { name, size = 0 }: { name: string; size?: number },
  written: string,
): string => {
  const kilobytes = Math.max(1, Math.round(size / 1024));
  return text(
    `I have read “${name}” (${kilobytes} KB). Nothing in it looks urgent. Values that are marked high or low are worth a talk with your doctor; ask me about any line that you would like explained.`,
    `อ่าน “${name}” (${kilobytes} KB) แล้ว ไม่พบเรื่องเร่งด่วน ค่าที่ระบุว่าสูงหรือต่ำควรปรึกษาแพทย์ หากอยากให้อธิบายบรรทัดไหน ถามได้เลย`,
    `Saya sudah membaca “${name}” (${kilobytes} KB). Tidak ada yang tampak mendesak. Nilai yang ditandai tinggi atau rendah sebaiknya dibicarakan dengan dokter; tanyakan saja baris yang ingin dijelaskan.`,
  )[written || country === 'th' ? languageOf(written) : 'id'];
};

export const thoughts = (question: string): string[] => [
  `Reading “${question.slice(0, 40)}”`,
  '<BREAK>Looking through what ',
  'is known<BREAK>Writing the answer',
];
