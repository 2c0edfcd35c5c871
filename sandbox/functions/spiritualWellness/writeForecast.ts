/*
 * Builds a short horoscope as HTML from fixed sentences. The sign, the type and the date are
 * hashed into a seed, the seed starts a random sequence, and each sentence takes the next number
 * from it. Equal requests therefore give equal texts without anything being stored. The language
 * is no part of the seed, so translations of a forecast say the same thing.
 */
import { type LocalText, text } from '../../world/LocalText';
import { pick, seededRandom } from '../../world/random';
import type { signs } from './signs';

/**
 * Each translation holds %gift once, because writeForecast replaces only the first one it finds.
 */
const openings = [
  text('Today %gift opens a door.', 'วันนี้%giftจะเปิดประตูบานใหม่', 'Hari ini %gift membuka sebuah pintu.'),
  text('Let %gift lead the way today.', 'วันนี้ให้%giftนำทาง', 'Biarkan %gift memimpin hari ini.'),
  text('Others will notice %gift today.', 'วันนี้คนรอบข้างจะเห็น%gift', 'Hari ini orang lain akan melihat %gift.'),
  text('Today asks for %gift.', 'วันนี้ต้องใช้%gift', 'Hari ini membutuhkan %gift.'),
];

/**
 * These stand in for the daily openings in a monthly forecast, so they speak of months and weeks
 * and not of today.
 */
const monthOpenings = [
  text('This month %gift sets the pace.', 'เดือนนี้%giftจะกำหนดจังหวะ', 'Bulan ini %gift menentukan langkah.'),
  text('A month to build on %gift.', 'เดือนแห่งการต่อยอด%gift', 'Bulan untuk mengembangkan %gift.'),
  text('Week by week, %gift grows.', '%giftจะเติบโตขึ้นทุกสัปดาห์', 'Minggu demi minggu, %gift bertumbuh.'),
];

/**
 * This list, like work and health, serves both daily and monthly forecasts, so its sentences
 * shouldn't name today or this month.
 */
const love = [
  text('A kind word brings somebody closer.', 'คำพูดดี ๆ ทำให้ใครบางคนใกล้ขึ้น', 'Kata yang baik mendekatkan seseorang.'),
  text(
    'Listen first: your partner has something to say.',
    'ฟังก่อนพูด คนรักมีเรื่องอยากบอกคุณ',
    'Dengarkan dulu: pasangan Anda ingin bicara.',
  ),
  text(
    'An old friend thinks of you. Write to them.',
    'เพื่อนเก่ากำลังคิดถึงคุณ ลองทักไปหา',
    'Teman lama memikirkan Anda. Sapalah dia.',
  ),
  text(
    'Singles may meet somebody in a familiar place.',
    'คนโสดอาจพบใครบางคนในที่คุ้นเคย',
    'Yang lajang bisa bertemu seseorang di tempat yang akrab.',
  ),
  text(
    'Forgive a small mistake, yours included.',
    'ให้อภัยเรื่องเล็กน้อย รวมถึงตัวเองด้วย',
    'Maafkan kesalahan kecil, juga diri sendiri.',
  ),
];

const work = [
  text(
    'Finish one thing before you start the next.',
    'ทำงานให้เสร็จทีละอย่าง',
    'Selesaikan satu hal sebelum memulai yang lain.',
  ),
  text(
    'A colleague’s question shows you a better way.',
    'คำถามของเพื่อนร่วมงานจะพาไปสู่วิธีที่ดีกว่า',
    'Pertanyaan rekan kerja menunjukkan cara yang lebih baik.',
  ),
  text(
    'Wait a day before you buy anything large.',
    'รออีกวันก่อนซื้อของชิ้นใหญ่',
    'Tunggu sehari sebelum membeli barang besar.',
  ),
  text(
    'Say what you need: people want to help.',
    'บอกสิ่งที่คุณต้องการ มีคนอยากช่วย',
    'Katakan kebutuhan Anda: orang ingin membantu.',
  ),
  text('Good news about money is on its way.', 'ข่าวดีเรื่องเงินกำลังมา', 'Kabar baik soal uang sedang dalam perjalanan.'),
];

const health = [
  text('Sleep early, and drink enough water.', 'เข้านอนเร็วและดื่มน้ำให้พอ', 'Tidurlah lebih awal dan cukup minum.'),
  text('A short walk clears your head.', 'เดินเล่นสักพักช่วยให้หัวโล่ง', 'Jalan kaki sebentar menjernihkan pikiran.'),
  text('Your shoulders carry too much: stretch them.', 'ไหล่ของคุณล้า ลองยืดเส้นบ้าง', 'Bahu Anda lelah: regangkanlah.'),
  text('Put the phone away for an hour.', 'วางโทรศัพท์ลงสักหนึ่งชั่วโมง', 'Jauhkan ponsel selama satu jam.'),
  text('Eat something green, and eat it slowly.', 'กินผักใบเขียวและเคี้ยวช้า ๆ', 'Makanlah sayuran hijau perlahan-lahan.'),
];

/**
 * Multiplying by 31 before adding makes the order of the letters count: "A" gives 7 * 31 + 65 =
 * 282, and "AB" gives 282 * 31 + 66 = 8808. The "| 0" wraps each step to a signed 32-bit integer,
 * so a long text can't grow beyond exact numbers, but the seed may be negative.
 */
const seedOf = (words: string) => [...words].reduce((seed, letter) => (seed * 31 + letter.charCodeAt(0)) | 0, 7);

type ForecastRequest = {
  sign: (typeof signs)[number];
  type: 'daily' | 'monthly';
  date: string;
  language: keyof LocalText;
};

/** A sign's forecast is the same all day, or all month. Like the real ones, it contains an empty paragraph. */
export const writeForecast = ({ sign, type, date, language }: ForecastRequest) => {
  const chance = seededRandom(seedOf(`${sign.key} ${type} ${date}`));
  // Every call uses up one number of the sequence, so adding or reordering calls changes the
  // sentences that follow. For Leo, the second opening becomes "Let your generosity lead the way
  // today." Sentences without %gift pass through unchanged.
  const say = (words: LocalText[]) => pick(words, chance())[language].replace('%gift', sign.gift[language]);
  // Both forms make four draws in the order opening, love, work, health. The monthly one joins
  // love and work in one paragraph.
  const paragraphs =
    type === 'daily'
      ? [`${sign.name[language]}: ${say(openings)}`, say(love), '', say(work), say(health)]
      : [`${sign.name[language]}: ${say(monthOpenings)}`, `${say(love)} ${say(work)}`, '', say(health)];
  // The empty string becomes "<p></p>", the empty paragraph mentioned above.
  return paragraphs.map((paragraph) => `<p>${paragraph}</p>`).join('');
};
