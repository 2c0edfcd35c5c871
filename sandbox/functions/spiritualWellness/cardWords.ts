import { type LocalText, text } from '../../world/LocalText';

type Words = { name: LocalText; theme: LocalText };

const major = (en: string, th: string, id: string, theme: LocalText): [string, Words] => [
  en,
  { name: text(en, th, id), theme },
];

const majors = new Map([
  major('The Fool', 'คนโง่', 'Si Bodoh', text('a fresh start', 'การเริ่มต้นใหม่', 'awal yang baru')),
  major(
    'The Magician',
    'นักมายากล',
    'Sang Pesulap',
    text('skill and will', 'ความสามารถและความตั้งใจ', 'keterampilan dan kemauan'),
  ),
  major('The High Priestess', 'นักบวชหญิง', 'Pendeta Wanita', text('your inner voice', 'เสียงภายในใจ', 'suara hati')),
  major(
    'The Empress',
    'จักรพรรดินี',
    'Permaisuri',
    text('care and plenty', 'ความเอาใจใส่และความอุดมสมบูรณ์', 'kasih sayang dan kelimpahan'),
  ),
  major(
    'The Emperor',
    'จักรพรรดิ',
    'Kaisar',
    text('order and firm ground', 'ระเบียบและความมั่นคง', 'keteraturan dan kemantapan'),
  ),
  major('The Hierophant', 'พระสังฆราช', 'Pemimpin Agama', text('a good teacher', 'ครูที่ดี', 'guru yang baik')),
  major('The Lovers', 'คู่รัก', 'Sepasang Kekasih', text('a choice of the heart', 'การเลือกด้วยหัวใจ', 'pilihan hati')),
  major('The Chariot', 'รถศึก', 'Kereta Perang', text('a clear direction', 'ทิศทางที่ชัดเจน', 'arah yang jelas')),
  major('Strength', 'พละกำลัง', 'Kekuatan', text('gentle strength', 'ความเข้มแข็งที่อ่อนโยน', 'kekuatan yang lembut')),
  major('The Hermit', 'ฤๅษี', 'Pertapa', text('time to think', 'เวลาได้ไตร่ตรอง', 'waktu untuk merenung')),
  major(
    'Wheel of Fortune',
    'กงล้อแห่งโชคชะตา',
    'Roda Keberuntungan',
    text('a lucky turn', 'โชคที่พลิกผัน', 'perubahan nasib'),
  ),
  major('Justice', 'ความยุติธรรม', 'Keadilan', text('a fair answer', 'คำตอบที่เป็นธรรม', 'jawaban yang adil')),
  major(
    'The Hanged Man',
    'คนถูกแขวน',
    'Orang Tergantung',
    text('another point of view', 'มุมมองใหม่', 'sudut pandang lain'),
  ),
  major('Death', 'ความตาย', 'Kematian', text('an end that makes room', 'จุดจบที่เปิดทางใหม่', 'akhir yang memberi ruang')),
  major('Temperance', 'ความพอดี', 'Kesederhanaan', text('the right measure', 'ความพอดี', 'takaran yang pas')),
  major('The Devil', 'ปีศาจ', 'Iblis', text('a habit that binds you', 'นิสัยที่ผูกมัดคุณ', 'kebiasaan yang mengikat')),
  major('The Tower', 'หอคอย', 'Menara', text('a sudden change', 'ความเปลี่ยนแปลงฉับพลัน', 'perubahan mendadak')),
  major('The Star', 'ดวงดาว', 'Bintang', text('hope and calm', 'ความหวังและความสงบ', 'harapan dan ketenangan')),
  major('The Moon', 'พระจันทร์', 'Bulan', text('dreams and doubts', 'ความฝันและความลังเล', 'mimpi dan keraguan')),
  major(
    'The Sun',
    'พระอาทิตย์',
    'Matahari',
    text('joy and success', 'ความสุขและความสำเร็จ', 'kegembiraan dan keberhasilan'),
  ),
  major('Judgement', 'การตัดสิน', 'Penghakiman', text('a call to wake up', 'เสียงเรียกให้ตื่น', 'panggilan untuk bangkit')),
  major('The World', 'โลก', 'Dunia', text('a journey’s happy end', 'การเดินทางที่สมบูรณ์', 'akhir perjalanan yang indah')),
]);

const suits: Record<string, { name: LocalText; about: LocalText }> = {
  Cups: { name: text('Cups', 'ถ้วย', 'Cawan'), about: text('love', 'ความรัก', 'cinta') },
  Pentacles: {
    name: text('Pentacles', 'เหรียญ', 'Koin'),
    about: text('money and work', 'การเงินและการงาน', 'uang dan pekerjaan'),
  },
  Swords: { name: text('Swords', 'ดาบ', 'Pedang'), about: text('your thoughts', 'ความคิด', 'pikiran') },
  Wands: { name: text('Wands', 'ไม้เท้า', 'Tongkat'), about: text('your plans', 'แผนการ', 'rencana Anda') },
};

const values: Record<string, { name: LocalText; theme: LocalText }> = {
  Ace: { name: text('Ace', 'เอซ', 'As'), theme: text('a beginning', 'จุดเริ่มต้น', 'awal') },
  2: { name: text('2'), theme: text('a meeting', 'การพบกัน', 'pertemuan') },
  3: { name: text('3'), theme: text('growth', 'การเติบโต', 'pertumbuhan') },
  4: { name: text('4'), theme: text('a pause', 'การหยุดพัก', 'jeda') },
  5: { name: text('5'), theme: text('a small quarrel', 'ความขัดแย้งเล็ก ๆ', 'perselisihan kecil') },
  6: { name: text('6'), theme: text('help', 'ความช่วยเหลือ', 'bantuan') },
  7: { name: text('7'), theme: text('a test', 'บททดสอบ', 'ujian') },
  8: { name: text('8'), theme: text('quick steps', 'ความก้าวหน้าที่รวดเร็ว', 'langkah cepat') },
  9: { name: text('9'), theme: text('a wish', 'ความปรารถนา', 'keinginan') },
  10: { name: text('10'), theme: text('completion', 'ความสมบูรณ์', 'penyelesaian') },
  Page: { name: text('Page', 'มหาดเล็ก', 'Pelayan'), theme: text('news', 'ข่าวสาร', 'kabar') },
  Knight: { name: text('Knight', 'อัศวิน', 'Ksatria'), theme: text('movement', 'การเคลื่อนไหว', 'gerak maju') },
  Queen: { name: text('Queen', 'ราชินี', 'Ratu'), theme: text('understanding', 'ความเข้าใจ', 'pengertian') },
  King: { name: text('King', 'ราชา', 'Raja'), theme: text('mastery', 'ความเชี่ยวชาญ', 'penguasaan') },
};

/** The name and meaning of a card, by its English name: "2 of Cups". */
export const wordsOfCard = (card: string): Words => {
  const known = majors.get(card);
  if (known) return known;
  const [valueName = '', suitName = ''] = card.split(' of ');
  const [value, suit] = [values[valueName], suits[suitName]];
  if (!value || !suit) throw new Error(`There is no card "${card}"`);
  return {
    name: {
      en: card,
      th: `${value.name.th} ${suit.name.th}`,
      id: `${value.name.id} ${suit.name.id}`,
    },
    theme: {
      en: `${value.theme.en} in ${suit.about.en}`,
      th: `${value.theme.th}เรื่อง${suit.about.th}`,
      id: `${value.theme.id} dalam ${suit.about.id}`,
    },
  };
};
