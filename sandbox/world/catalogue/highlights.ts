/*
 * Holds promotional highlights as fixed data: localized texts, three colours, a scene name and a
 * list of sections that point to packages by id. The section helper fills in the plain values, so
 * that an entry spells out only what differs from them. Nothing is computed or checked here:
 * package ids, prices and flags are written by hand and have to be kept in step with the offers of
 * the catalogue. The array is built once when the module loads, so importers share the same
 * objects.
 */
import { text } from '../LocalText';
import type { Highlight, HighlightSection } from './types';

/**
 * Spreads more last, so whatever it holds replaces the defaults, and even id, packageIds or name
 * if they are given there. The package ids fit the pattern of brand id times 100 plus the
 * one-based place of the offer in that brand's list: 200305 matches the fifth offer of brand 2003,
 * scalingAirflow. After offers are reordered, these lists need another look.
 */
const section = (
  id: number,
  packageIds: number[],
  name: HighlightSection['name'],
  more: Partial<HighlightSection> = {},
): HighlightSection => ({ id, packageIds, name, description: null, introduction: null, hasPicture: false, ...more });

/**
 * The price is a literal and does not follow the offers: 690 in highlight 301 equals the rebate
 * price of scaling at brand 2002, and 590 in 303 equals that of deepFacial at brand 2006. A
 * section id is the highlight's id times ten plus its place, so 3013 is the third section of 301.
 * The flag hasIntroduction is also set by hand; it is true for 301, where section 3011 carries an
 * introduction with HTML tags. Highlight 304 has a webPage and no sections, while the other
 * entries have sections and a null webPage.
 */
export const highlights: Highlight[] = [
  {
    id: 301,
    title: text('A week of smiles', 'สัปดาห์แห่งรอยยิ้ม', 'Pekan senyum'),
    webPage: null,
    subheader: text('Until Sunday', 'ถึงวันอาทิตย์นี้', 'Sampai Minggu'),
    description: text(
      'White, straight and healthy teeth at ten clinics around Bangkok.',
      'ฟันขาว เรียงสวย และแข็งแรง กับ 10 คลินิกทั่วกรุงเทพฯ',
      'Gigi putih, rapi, dan sehat di sepuluh klinik di Bangkok.',
    ),
    price: 690,
    colors: ['#5AB4E5', '#D8F0FB', '#0E4E7A'],
    scene: 'smile',
    promise: text('Good teeth, honest prices', 'ฟันดี ราคาโปร่งใส', 'Gigi sehat, harga jujur'),
    sellingPoints: [
      text(
        'Dentists with a license that you can look up',
        'ทันตแพทย์มีใบอนุญาตตรวจสอบได้',
        'Dokter gigi berizin yang bisa diperiksa',
      ),
      text(
        'The price on the screen is the price you pay',
        'ราคาในแอปคือราคาที่จ่ายจริง',
        'Harga di layar adalah harga yang dibayar',
      ),
      text('Move your appointment free of charge', 'เลื่อนนัดฟรี', 'Ubah jadwal tanpa biaya'),
    ],
    hasIntroduction: true,
    sections: [
      section(3011, [200101, 200201, 200102, 201601, 201701, 200305], text('Clean', 'ฟันสะอาด', 'Bersih'), {
        description: text('Every half year', 'ทุก 6 เดือน', 'Setiap enam bulan'),
        introduction: text(
          '<h2>Why twice a year?</h2><p>Tartar forms where the brush does not reach. A dentist removes it in <b>45 minutes</b>, before it harms the gums.</p>',
          '<h2>ทำไมต้องปีละสองครั้ง</h2><p>หินปูนเกาะในจุดที่แปรงไม่ถึง ทันตแพทย์ขจัดได้ใน <b>45 นาที</b> ก่อนเหงือกอักเสบ</p>',
          '<h2>Mengapa dua kali setahun?</h2><p>Karang gigi tumbuh di tempat yang tak terjangkau sikat. Dokter membersihkannya dalam <b>45 menit</b>.</p>',
        ),
        hasPicture: true,
      }),
      section(3012, [200105, 200303, 201605, 201703, 200106], text('White', 'ฟันขาว', 'Putih')),
      section(3013, [200107, 200301, 200209, 201504], text('Straight', 'ฟันเรียงสวย', 'Rapi'), {
        description: text('Start with a scan', 'เริ่มจากการสแกน', 'Mulai dengan pindaian'),
      }),
    ],
  },
  {
    id: 302,
    title: text('Month of care', 'เดือนแห่งการดูแลตัวเอง', 'Bulan peduli diri'),
    webPage: null,
    subheader: text('For you and your mother', 'เพื่อคุณและคุณแม่', 'Untuk Anda dan ibu'),
    description: text(
      'Screenings that take an hour and are good for years.',
      'ตรวจคัดกรองใช้เวลาไม่นาน แต่อุ่นใจไปหลายปี',
      'Pemeriksaan satu jam untuk ketenangan bertahun-tahun.',
    ),
    price: null,
    colors: ['#E58FB8', '#FCE6F0', '#8A2B5B'],
    scene: 'heart',
    promise: null,
    sellingPoints: [
      text('Women doctors on request', 'ขอแพทย์หญิงได้', 'Dokter wanita bila diminta'),
      text('Results explained, not only sent', 'อธิบายผลให้เข้าใจ ไม่ใช่แค่ส่งผล', 'Hasil dijelaskan, bukan hanya dikirim'),
    ],
    hasIntroduction: false,
    sections: [
      section(3021, [201201, 201202, 200809, 200815], text('For women', 'สำหรับผู้หญิง', 'Untuk wanita'), {
        hasPicture: true,
      }),
      section(3022, [200803, 201404, 200804, 200805, 201204], text('For parents', 'สำหรับคุณพ่อคุณแม่', 'Untuk orang tua')),
      section(3023, [200806, 200903, 200807], text('Early is better', 'รู้ก่อนดีกว่า', 'Lebih awal lebih baik')),
    ],
  },
  {
    id: 303,
    title: text('Skin after the sun', 'กู้ผิวหลังแดด', 'Kulit setelah matahari'),
    webPage: null,
    subheader: text('Back from the beach?', 'เพิ่งกลับจากทะเล?', 'Baru pulang dari pantai?'),
    description: text(
      'Facials and treatments that calm, repair and brighten.',
      'ทรีตเมนต์ปลอบประโลม ฟื้นฟู และทำให้ผิวกระจ่างใส',
      'Perawatan yang menenangkan, memperbaiki, dan mencerahkan.',
    ),
    price: 590,
    colors: ['#F0A06A', '#FDEBDD', '#8F3F14'],
    scene: 'face',
    promise: null,
    sellingPoints: [],
    hasIntroduction: false,
    sections: [
      section(3031, [200401, 200402, 200601, 200602, 200705], text('Facials', 'ทรีตเมนต์หน้า', 'Facial'), {
        hasPicture: true,
      }),
      section(3032, [200407, 200507, 200608], text('Moisture', 'เติมความชุ่มชื้น', 'Kelembapan')),
    ],
  },
  {
    id: 304,
    title: text('How Tavoro checks its clinics', 'เราเลือกคลินิกอย่างไร', 'Bagaimana Tavoro memilih klinik'),
    webPage: 'how-we-choose-clinics?from=campaign&edition=2#top',
    subheader: text(''),
    description: text(''),
    price: null,
    colors: ['#338BFF', '#E4F0FF', '#143866'],
    scene: 'shield',
    promise: null,
    sellingPoints: [],
    hasIntroduction: false,
    sections: [],
  },
];
