import type { SkinAttribute } from '@/mini-apps/face-scanner/api/types';
import { type LocalText, text } from '../../world/LocalText';

/** What the analysis can say about one attribute of the skin. */
type Words = { name: LocalText; good: LocalText; weak: LocalText; advice: LocalText };

export const attributes: Record<SkinAttribute, Words> = {
  texture: {
    name: text('Texture', 'ความเรียบเนียน', 'Tekstur'),
    good: text('The surface is smooth and even.', 'ผิวเรียบเนียนสม่ำเสมอ', 'Permukaan kulit halus dan rata.'),
    weak: text('Some rough patches can be seen.', 'เห็นผิวสากเป็นบางจุด', 'Ada beberapa bagian yang terasa kasar.'),
    advice: text(
      'Exfoliate gently once or twice a week.',
      'ผลัดเซลล์ผิวอย่างอ่อนโยนสัปดาห์ละ 1-2 ครั้ง',
      'Lakukan eksfoliasi lembut satu atau dua kali seminggu.',
    ),
  },
  pores: {
    name: text('Pores', 'รูขุมขน', 'Pori-pori'),
    good: text(
      'Pores are fine and hardly visible.',
      'รูขุมขนเล็ก แทบมองไม่เห็น',
      'Pori-pori kecil dan hampir tidak terlihat.',
    ),
    weak: text(
      'Pores on nose and cheeks are visible.',
      'เห็นรูขุมขนบริเวณจมูกและแก้ม',
      'Pori-pori di hidung dan pipi terlihat.',
    ),
    advice: text(
      'Use a toner with niacinamide in the evening.',
      'ใช้โทนเนอร์ที่มีไนอะซินาไมด์ตอนเย็น',
      'Pakai toner dengan niacinamide pada malam hari.',
    ),
  },
  pigmentation: {
    name: text('Skin tone', 'สีผิว', 'Warna kulit'),
    good: text('The tone is even across the face.', 'สีผิวสม่ำเสมอทั่วใบหน้า', 'Warna kulit merata di seluruh wajah.'),
    weak: text('There are a few darker spots.', 'มีจุดด่างดำเล็กน้อย', 'Ada beberapa noda yang lebih gelap.'),
    advice: text(
      'Try a vitamin C serum in the morning.',
      'ลองใช้เซรั่มวิตามินซีตอนเช้า',
      'Coba serum vitamin C pada pagi hari.',
    ),
  },
  wrinkles: {
    name: text('Fine lines', 'ริ้วรอย', 'Garis halus'),
    good: text('Hardly any lines at rest.', 'แทบไม่มีริ้วรอยเมื่อหน้านิ่ง', 'Hampir tidak ada garis saat wajah rileks.'),
    weak: text('Fine lines show around the eyes.', 'มีริ้วรอยเล็ก ๆ รอบดวงตา', 'Garis halus terlihat di sekitar mata.'),
    advice: text(
      'Start with a mild retinol, two nights a week.',
      'เริ่มใช้เรตินอลอ่อน ๆ สัปดาห์ละ 2 คืน',
      'Mulailah dengan retinol ringan, dua malam seminggu.',
    ),
  },
  redness: {
    name: text('Redness', 'รอยแดง', 'Kemerahan'),
    good: text('The skin looks calm.', 'ผิวดูสงบ ไม่แดง', 'Kulit tampak tenang.'),
    weak: text('Cheeks look slightly irritated.', 'แก้มดูระคายเคืองเล็กน้อย', 'Pipi tampak sedikit iritasi.'),
    advice: text('Choose products without fragrance.', 'เลือกผลิตภัณฑ์ที่ไม่มีน้ำหอม', 'Pilih produk tanpa pewangi.'),
  },
  hydration: {
    name: text('Hydration', 'ความชุ่มชื้น', 'Kelembapan'),
    good: text('The skin looks well hydrated.', 'ผิวดูชุ่มชื้นดี', 'Kulit tampak terhidrasi dengan baik.'),
    weak: text('The skin looks a little dry.', 'ผิวดูแห้งเล็กน้อย', 'Kulit tampak agak kering.'),
    advice: text(
      'Apply a hyaluronic acid serum to damp skin.',
      'ทาเซรั่มไฮยาลูรอนิกตอนผิวยังหมาด',
      'Oleskan serum asam hialuronat pada kulit lembap.',
    ),
  },
  radiance: {
    name: text('Radiance', 'ความกระจ่างใส', 'Kecerahan'),
    good: text('The face has a healthy glow.', 'ใบหน้าดูมีออร่าสุขภาพดี', 'Wajah tampak bercahaya sehat.'),
    weak: text('The skin looks a bit tired.', 'ผิวดูหมองเล็กน้อย', 'Kulit tampak agak kusam.'),
    advice: text('Sleep seven to eight hours.', 'นอนให้ได้ 7-8 ชั่วโมง', 'Tidurlah tujuh sampai delapan jam.'),
  },
  firmness: {
    name: text('Firmness', 'ความกระชับ', 'Kekencangan'),
    good: text('The contours are firm.', 'กรอบหน้ากระชับ', 'Kontur wajah kencang.'),
    weak: text('The contours could be firmer.', 'กรอบหน้ายังกระชับได้อีก', 'Kontur wajah bisa lebih kencang.'),
    advice: text('Massage your face with upward strokes.', 'นวดหน้าโดยลูบขึ้นเบา ๆ', 'Pijat wajah dengan gerakan ke atas.'),
  },
  acne: {
    name: text('Blemishes', 'สิว', 'Jerawat'),
    good: text('The skin is clear.', 'ผิวใส ไม่มีสิว', 'Kulit bersih dari jerawat.'),
    weak: text('A few blemishes can be seen.', 'เห็นสิวเล็กน้อย', 'Terlihat beberapa jerawat.'),
    advice: text(
      'Cleanse twice a day and keep your hands off your face.',
      'ล้างหน้าวันละ 2 ครั้ง และไม่จับหน้าบ่อย',
      'Bersihkan wajah dua kali sehari dan jangan sering menyentuhnya.',
    ),
  },
  underEye: {
    name: text('Under-eye area', 'ผิวใต้ตา', 'Bawah mata'),
    good: text('The area under the eyes is bright.', 'ผิวใต้ตาสดใส', 'Area bawah mata tampak cerah.'),
    weak: text('There are light shadows under the eyes.', 'มีรอยคล้ำใต้ตาเล็กน้อย', 'Ada bayangan tipis di bawah mata.'),
    advice: text(
      'Pat on a cool eye cream in the morning.',
      'แตะครีมบำรุงรอบดวงตาเย็น ๆ ตอนเช้า',
      'Tepuk-tepukkan krim mata dingin pada pagi hari.',
    ),
  },
  oilBalance: {
    name: text('Oil balance', 'สมดุลความมัน', 'Keseimbangan minyak'),
    good: text('Oil is well balanced.', 'ความมันสมดุลดี', 'Kadar minyak seimbang.'),
    weak: text('Forehead and nose shine a little.', 'หน้าผากและจมูกมันเล็กน้อย', 'Dahi dan hidung agak berminyak.'),
    advice: text(
      'Use a light, oil-free moisturizer.',
      'ใช้มอยส์เจอไรเซอร์เนื้อบางเบาที่ไม่มีน้ำมัน',
      'Pakai pelembap ringan tanpa minyak.',
    ),
  },
};

/** The best first. `from` is the lowest score of the level. */
export const levels = [
  { from: 85, label: text('Excellent', 'ดีเยี่ยม', 'Sangat baik') },
  { from: 75, label: text('Good', 'ดี', 'Baik') },
  { from: 60, label: text('Fair', 'พอใช้', 'Cukup') },
  { from: 45, label: text('Needs attention', 'ควรดูแล', 'Perlu perhatian') },
  { from: 0, label: text('Requires care', 'ต้องดูแลเป็นพิเศษ', 'Perlu perawatan') },
] as const;

export const lifestyle = [
  text('Drink water through the day.', 'ดื่มน้ำให้พอตลอดวัน', 'Minum air sepanjang hari.'),
  text('Wear sunscreen, also on cloudy days.', 'ทากันแดดแม้วันฟ้าครึ้ม', 'Pakai tabir surya, juga saat mendung.'),
  text('Eat vegetables of many colors.', 'กินผักหลากสี', 'Makan sayuran aneka warna.'),
];

export const summaryOf = (score: number, best: LocalText, weakest: LocalText): LocalText =>
  text(
    `Your skin scores ${score} out of 100. Its strong side is ${best.en.toLowerCase()}; give ${weakest.en.toLowerCase()} a little more care.`,
    `ผิวของคุณได้ ${score} จาก 100 คะแนน จุดเด่นคือ${best.th} ส่วน${weakest.th}ควรดูแลเพิ่มอีกนิด`,
    `Kulit Anda mendapat ${score} dari 100. Kelebihannya ${best.id.toLowerCase()}; beri perhatian lebih pada ${weakest.id.toLowerCase()}.`,
  );

export const seeDoctor = text(
  'A dermatologist can help with the weakest points.',
  'แพทย์ผิวหนังช่วยดูแลจุดที่กังวลได้',
  'Dokter kulit bisa membantu untuk bagian yang paling lemah.',
);

export const skinDisclaimer = text(
  'This is a cosmetic reading, not a medical diagnosis.',
  'ผลนี้เป็นการประเมินด้านความงาม ไม่ใช่การวินิจฉัยทางการแพทย์',
  'Ini penilaian kosmetik, bukan diagnosis medis.',
);

export const comparisonWords = {
  summary: (letter: string, lead: number) =>
    text(
      `Face ${letter} is ahead by ${lead} points.`,
      `ใบหน้า ${letter} นำอยู่ ${lead} คะแนน`,
      `Wajah ${letter} unggul ${lead} poin.`,
    ),
  even: text('Both faces score the same.', 'ทั้งสองใบหน้าได้คะแนนเท่ากัน', 'Kedua wajah mendapat skor yang sama.'),
  conclusion: text(
    'Both will gain most from sunscreen and enough sleep.',
    'ทั้งคู่จะดีขึ้นมากที่สุดจากกันแดดและการนอนให้พอ',
    'Keduanya paling terbantu oleh tabir surya dan tidur cukup.',
  ),
};
