import { type LocalText, text } from '../LocalText';
import { AESTHETICS, BEAUTY, DENTAL, HEALTH, SURGERY } from './categories';
import type { Banner, Scene, Target } from './types';

const banner = (
  id: number,
  scene: Scene,
  color: string,
  opens: Target | string,
  title: LocalText,
  note: LocalText,
): Banner => ({ id, scene, color, opens, title, note });

export const homeBanners: Banner[] = [
  banner(
    1,
    'smile',
    '#1C7FBF',
    { type: 'MobileWidget', id: 301 },
    text('A week of smiles', 'สัปดาห์แห่งรอยยิ้ม', 'Pekan senyum'),
    text('Scaling from 690 baht', 'ขูดหินปูนเริ่ม 690 บาท', 'Scaling mulai 690 baht'),
  ),
  banner(
    2,
    'heart',
    '#C24E86',
    { type: 'MobileWidget', id: 302 },
    text('Month of care', 'เดือนแห่งการดูแลตัวเอง', 'Bulan peduli diri'),
    text('Screenings for the whole family', 'ตรวจคัดกรองทั้งครอบครัว', 'Pemeriksaan untuk keluarga'),
  ),
  banner(
    3,
    'shield',
    '#2B8C6B',
    { type: 'CategoryTag', id: 311 },
    text('Ready for the rains', 'พร้อมรับหน้าฝน', 'Siap musim hujan'),
    text('Flu vaccine without a queue', 'วัคซีนไข้หวัดใหญ่ ไม่ต้องรอคิว', 'Vaksin flu tanpa antre'),
  ),
  banner(
    4,
    'hospital',
    '#143866',
    { type: 'ShoppingPage', id: SURGERY },
    text('Surgery with VUduza', 'ผ่าตัดกับ VUduza', 'Operasi bersama VUduza'),
    text('A nurse at your side', 'มีพยาบาลเคียงข้าง', 'Perawat di sisi Anda'),
  ),
  banner(
    5,
    'leaf',
    '#4E7F48',
    'welcome',
    text('New at Tavoro?', 'เพิ่งรู้จัก Tavoro?', 'Baru di Tavoro?'),
    text('How it works, in one minute', 'รู้จักเราใน 1 นาที', 'Cara kerjanya dalam satu menit'),
  ),
];

/** The banners above and between the brands of a category page. */
export const categoryBanners: Record<number, { carousel: Banner[]; product_feed: Banner[] }> = {
  [DENTAL]: {
    carousel: [
      banner(
        11,
        'tooth',
        '#2E9BD6',
        { type: 'MobileWidget', id: 301 },
        text('A week of smiles', 'สัปดาห์แห่งรอยยิ้ม', 'Pekan senyum'),
        text('Ten clinics, one price', '10 คลินิก ราคาเดียว', 'Sepuluh klinik, satu harga'),
      ),
      banner(
        12,
        'smile',
        '#7B68B5',
        { type: 'CategoryTag', id: 106 },
        text('Straight teeth', 'ฟันเรียงสวย', 'Gigi rapi'),
        text('Start with nothing down', 'เริ่มจัดฟัน มัดจำ 0 บาท', 'Mulai tanpa uang muka'),
      ),
    ],
    product_feed: [
      banner(
        13,
        'tooth',
        '#4BA36B',
        { type: 'CategoryTag', id: 103 },
        text('Wisdom tooth hurting?', 'ปวดฟันคุด?', 'Gigi bungsu sakit?'),
        text('See a dentist today', 'พบทันตแพทย์ได้วันนี้', 'Temui dokter gigi hari ini'),
      ),
    ],
  },
  [BEAUTY]: {
    carousel: [
      banner(
        21,
        'face',
        '#D9735B',
        { type: 'MobileWidget', id: 303 },
        text('Skin after the sun', 'กู้ผิวหลังแดด', 'Kulit setelah matahari'),
        text('Facials from 590 baht', 'ทรีตเมนต์เริ่ม 590 บาท', 'Facial mulai 590 baht'),
      ),
    ],
    product_feed: [],
  },
  [AESTHETICS]: {
    carousel: [
      banner(
        31,
        'bottle',
        '#8A6A3A',
        { type: 'Brand', id: 2005 },
        text('Velluna Aesthetics', 'เวลลูน่า เอสเธติกส์'),
        text('Doctors who also say no', 'แพทย์ที่กล้าบอกว่าไม่จำเป็น', 'Dokter yang juga berani menolak'),
      ),
    ],
    product_feed: [],
  },
  [HEALTH]: {
    carousel: [
      banner(
        41,
        'heart',
        '#2F6FB8',
        { type: 'Package', id: 200801 },
        text('The full check-up', 'ตรวจสุขภาพแบบครบ', 'Check-up lengkap'),
        text('Thirty tests in one morning', '30 รายการในเช้าเดียว', 'Tiga puluh tes dalam satu pagi'),
      ),
      banner(
        42,
        'shield',
        '#2B8C6B',
        { type: 'CategoryTag', id: 312 },
        text('HPV vaccine', 'วัคซีน HPV'),
        text('For women and men', 'สำหรับผู้หญิงและผู้ชาย', 'Untuk wanita dan pria'),
      ),
    ],
    product_feed: [
      banner(
        43,
        'body',
        '#B96A2E',
        { type: 'CategoryTag', id: 321 },
        text('Stiff neck?', 'ปวดคอบ่าไหล่?', 'Leher kaku?'),
        text('Physiotherapy near your office', 'กายภาพใกล้ที่ทำงาน', 'Fisioterapi dekat kantor'),
      ),
    ],
  },
  [SURGERY]: {
    carousel: [],
    product_feed: [
      banner(
        51,
        'hospital',
        '#143866',
        'surgery-insurance',
        text('Insured?', 'มีประกันไหม', 'Punya asuransi?'),
        text('We ask your insurer for you', 'เราตรวจสิทธิ์ประกันให้', 'Kami tanyakan asuransi Anda'),
      ),
    ],
  },
};

/** The small cards on the home page, in three rows. */
export const homeCards: Record<'health' | 'beauty' | 'dental', Banner[]> = {
  health: [
    banner(
      61,
      'heart',
      '#2F8FDD',
      { type: 'CategoryTag', id: 301 },
      text('Check-ups', 'ตรวจสุขภาพ', 'Check-up'),
      text(''),
    ),
    banner(62, 'shield', '#2BA38B', { type: 'CategoryTag', id: 311 }, text('Vaccines', 'วัคซีน', 'Vaksin'), text('')),
    banner(63, 'eye', '#3C79B4', { type: 'CategoryTag', id: 322 }, text('Eyes', 'ดวงตา', 'Mata'), text('')),
    banner(
      64,
      'body',
      '#DB8347',
      { type: 'CategoryTag', id: 321 },
      text('Back & neck', 'คอบ่าไหล่', 'Punggung'),
      text(''),
    ),
  ],
  beauty: [
    banner(71, 'face', '#E58FB0', { type: 'CategoryTag', id: 201 }, text('Facials', 'ทรีตเมนต์', 'Facial'), text('')),
    banner(
      72,
      'laser',
      '#B071C9',
      { type: 'CategoryTag', id: 203 },
      text('Smooth skin', 'ผิวเรียบเนียน', 'Kulit halus'),
      text(''),
    ),
    banner(73, 'leaf', '#6FA66A', { type: 'CategoryTag', id: 204 }, text('Spa', 'สปา'), text('')),
  ],
  dental: [
    banner(81, 'tooth', '#2E9BD6', { type: 'CategoryTag', id: 101 }, text('Clean', 'ขูดหินปูน', 'Bersih'), text('')),
    banner(82, 'smile', '#1FA9A4', { type: 'CategoryTag', id: 105 }, text('White', 'ฟอกสีฟัน', 'Putih'), text('')),
    banner(83, 'smile', '#E0729B', { type: 'CategoryTag', id: 106 }, text('Straight', 'จัดฟัน', 'Rapi'), text('')),
  ],
};

/** The slides of the surgery block on the home. */
export const surgerySlides: Banner[] = [
  banner(
    91,
    'hospital',
    '#1B4A85',
    { type: 'Package', id: 209201 },
    text('Gallstones?', 'นิ่วในถุงน้ำดี?', 'Batu empedu?'),
    text('Home the next day', 'กลับบ้านวันถัดไป', 'Pulang esok hari'),
  ),
  banner(
    92,
    'eye',
    '#256D8C',
    { type: 'Package', id: 209209 },
    text('See colors again', 'เห็นสีสดใสอีกครั้ง', 'Lihat warna lagi'),
    text('Cataract surgery', 'ผ่าตัดต้อกระจก', 'Operasi katarak'),
  ),
  banner(
    93,
    'hospital',
    '#3C4F8F',
    'surgery-insurance',
    text('Insured?', 'มีประกันไหม', 'Punya asuransi?'),
    text('We ask your insurer', 'เราตรวจสิทธิ์ให้', 'Kami tanyakan asuransi Anda'),
  ),
];
