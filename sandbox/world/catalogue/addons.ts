import { type LocalText, text } from '../LocalText';
import type { Addon, AddonGroup } from './types';

const addon = (
  id: number,
  name: LocalText,
  prices: Omit<Addon, 'id' | 'name' | 'description'>,
  description?: LocalText,
) => ({
  id,
  name,
  description: description ?? null,
  ...prices,
});

const group = (
  id: number,
  title: LocalText,
  selection: AddonGroup['selection'],
  isRequired: boolean,
  ...addons: Addon[]
): AddonGroup => ({ id, title, selection, isRequired, addons });

/** The add-ons of each kind of package. */
export const addonGroups = {
  wisdomTooth: [
    group(
      1,
      text('Anaesthetic', 'ยาชาและยาสลบ', 'Pembiusan'),
      'single',
      true,
      addon(11, text('Local anaesthetic', 'ยาชาเฉพาะที่', 'Bius lokal'), { price: 0 }),
      addon(
        12,
        text('Sleep through it', 'หลับระหว่างผ่าตัด', 'Tidur selama operasi'),
        { price: 4500, discountedPrice: 3900 },
        text(
          'An anaesthetist stays with you. Come with somebody who takes you home.',
          'มีวิสัญญีแพทย์ดูแลตลอด กรุณามาพร้อมผู้ติดตาม',
          'Dokter anestesi menemani Anda. Datanglah bersama pengantar.',
        ),
      ),
    ),
    group(
      2,
      text('Extras', 'บริการเสริม', 'Tambahan'),
      'multiple',
      false,
      addon(
        21,
        text('3D X-ray', 'เอกซเรย์ 3 มิติ', 'Rontgen 3D'),
        { price: 1500, promoPrice: 990 },
        text(
          'Shows how close the root is to the nerve.',
          'เห็นระยะห่างระหว่างรากฟันกับเส้นประสาท',
          'Menunjukkan jarak akar gigi ke saraf.',
        ),
      ),
      addon(22, text('Ice pack and soup set', 'เซตประคบเย็นและซุป', 'Paket kompres es dan sup'), { price: 250 }),
    ),
  ],
  braces: [
    group(
      3,
      text('For the end of the course', 'สำหรับตอนจบการรักษา', 'Untuk akhir perawatan'),
      'multiple',
      false,
      addon(31, text('Two clear retainers', 'รีเทนเนอร์ใส 2 ชิ้น', 'Dua retainer bening'), {
        price: 7000,
        discountedPrice: 5500,
      }),
      addon(32, text('Whitening with cool light', 'ฟอกสีฟันด้วยแสงเย็น', 'Pemutihan cahaya dingin'), {
        price: 9900,
        discountedPrice: 5900,
        cashDiscountedPrice: 5500,
      }),
    ),
  ],
  checkup: [
    group(
      4,
      text('More tests from the same sample', 'ตรวจเพิ่มจากเลือดครั้งเดียวกัน', 'Tes tambahan dari sampel yang sama'),
      'multiple',
      false,
      addon(
        41,
        text('Thyroid function', 'การทำงานของไทรอยด์', 'Fungsi tiroid'),
        { price: 900, discountedPrice: 650 },
        text(
          'For people who are always tired, cold or nervous.',
          'สำหรับผู้ที่อ่อนเพลีย ขี้หนาว หรือใจสั่นบ่อย',
          'Untuk yang selalu lelah, kedinginan, atau gelisah.',
        ),
      ),
      addon(42, text('Vitamin D', 'วิตามินดี', 'Vitamin D'), { price: 1200 }),
      addon(43, text('Hepatitis B and C', 'ไวรัสตับอักเสบบีและซี', 'Hepatitis B dan C'), { price: 1100, promoPrice: 790 }),
    ),
  ],
  ownCheckup: [
    group(
      5,
      text('Your tests', 'รายการตรวจของคุณ', 'Tes pilihan Anda'),
      'multiple',
      true,
      addon(51, text('Blood sugar', 'น้ำตาลในเลือด', 'Gula darah'), { price: 120 }),
      addon(52, text('Cholesterol and fats', 'ไขมันในเลือด', 'Kolesterol dan lemak'), {
        price: 320,
        discountedPrice: 250,
      }),
      addon(53, text('Liver', 'การทำงานของตับ', 'Hati'), { price: 280 }),
      addon(54, text('Kidneys', 'การทำงานของไต', 'Ginjal'), { price: 260 }),
      addon(55, text('Uric acid', 'กรดยูริก', 'Asam urat'), { price: 140 }),
    ),
  ],
  lift: [
    group(
      6,
      text('Area', 'บริเวณที่ทำ', 'Area'),
      'single',
      true,
      addon(61, text('Cheeks and jaw', 'แก้มและกรอบหน้า', 'Pipi dan rahang'), { price: 0 }),
      addon(62, text('Whole face', 'ทั่วใบหน้า', 'Seluruh wajah'), { price: 9000, discountedPrice: 7000 }),
      addon(63, text('Face and neck', 'ใบหน้าและลำคอ', 'Wajah dan leher'), { price: 15000, discountedPrice: 11900 }),
    ),
  ],
  massage: [
    group(
      7,
      text('Make it longer', 'เพิ่มเวลาและบริการ', 'Perpanjang'),
      'multiple',
      false,
      addon(71, text('Another 30 minutes', 'เพิ่ม 30 นาที', 'Tambah 30 menit'), { price: 400 }),
      addon(72, text('Hot stones', 'หินร้อน', 'Batu panas'), { price: 350, promoPrice: 290 }),
    ),
  ],
} satisfies Record<string, AddonGroup[]>;
