import { text } from '../LocalText';
import type { CategoryTag, Scene, ShoppingPage } from './types';

export const HEALTH = 10;
export const DENTAL = 11;
export const BEAUTY = 12;
export const AESTHETICS = 13;
/** The app knows the surgery page by this id. */
export const SURGERY = 14;

const tag = (
  id: number,
  pageId: number,
  color: string,
  scene: Scene,
  en: string,
  th: string,
  id_: string,
): CategoryTag => ({
  id,
  pageId,
  color,
  scene,
  name: text(en, th, id_),
});

export const categoryTags: CategoryTag[] = [
  tag(101, DENTAL, '#2E9BD6', 'tooth', 'Scaling & polishing', 'ขูดหินปูน', 'Scaling gigi'),
  tag(102, DENTAL, '#3F7FC4', 'tooth', 'Fillings', 'อุดฟัน', 'Tambal gigi'),
  tag(103, DENTAL, '#5A6FC0', 'tooth', 'Wisdom teeth', 'ถอนและผ่าฟันคุด', 'Gigi bungsu'),
  tag(104, DENTAL, '#7B68B5', 'tooth', 'Root canals', 'รักษารากฟัน', 'Perawatan saluran akar'),
  tag(105, DENTAL, '#1FA9A4', 'smile', 'Whitening', 'ฟอกสีฟัน', 'Pemutihan gigi'),
  tag(106, DENTAL, '#E0729B', 'smile', 'Braces & aligners', 'จัดฟัน', 'Behel & aligner'),
  tag(107, DENTAL, '#D98A3D', 'smile', 'Retainers', 'รีเทนเนอร์', 'Retainer'),
  tag(108, DENTAL, '#4BA36B', 'smile', 'Veneers', 'วีเนียร์', 'Veneer'),
  tag(109, DENTAL, '#67788A', 'tooth', 'Implants', 'รากฟันเทียม', 'Implan gigi'),

  tag(201, BEAUTY, '#E58FB0', 'face', 'Facials', 'ทรีตเมนต์หน้าใส', 'Facial'),
  tag(202, BEAUTY, '#D9735B', 'face', 'Acne & scars', 'รักษาสิวและรอยสิว', 'Jerawat & bekasnya'),
  tag(203, BEAUTY, '#B071C9', 'laser', 'Hair removal', 'เลเซอร์กำจัดขน', 'Hilangkan bulu'),
  tag(204, BEAUTY, '#6FA66A', 'leaf', 'Spa & massage', 'สปาและนวด', 'Spa & pijat'),

  tag(211, AESTHETICS, '#B98B4E', 'face', 'Lifting', 'ยกกระชับ', 'Pengencangan wajah'),
  tag(212, AESTHETICS, '#C9657A', 'face', 'Fillers', 'ฟิลเลอร์', 'Filler'),
  tag(213, AESTHETICS, '#8A7BC8', 'face', 'Smoother lines', 'ลดริ้วรอย', 'Anti kerut'),
  tag(214, AESTHETICS, '#4AA7C0', 'bottle', 'Skin boosters', 'เติมความชุ่มชื้นผิว', 'Skin booster'),
  tag(215, AESTHETICS, '#5E9E8C', 'waist', 'Body shaping', 'ลดสัดส่วน', 'Pembentukan tubuh'),

  tag(301, HEALTH, '#2F8FDD', 'heart', 'General check-ups', 'ตรวจสุขภาพทั่วไป', 'Medical check-up'),
  tag(302, HEALTH, '#D9534F', 'heart', 'Heart', 'หัวใจ', 'Jantung'),
  tag(303, HEALTH, '#7C6CC4', 'hospital', 'Cancer screening', 'ตรวจคัดกรองมะเร็ง', 'Skrining kanker'),
  tag(304, HEALTH, '#E07BA5', 'heart', 'Before marriage', 'ตรวจก่อนแต่งงาน', 'Pranikah'),
  tag(305, HEALTH, '#C79A2B', 'leaf', 'Allergy tests', 'ตรวจภูมิแพ้', 'Tes alergi'),
  tag(306, HEALTH, '#CF6DB0', 'hospital', "Women's health", 'สุขภาพผู้หญิง', 'Kesehatan wanita'),
  tag(311, HEALTH, '#2BA38B', 'shield', 'Flu vaccine', 'วัคซีนไข้หวัดใหญ่', 'Vaksin flu'),
  tag(312, HEALTH, '#4C9F4F', 'shield', 'HPV vaccine', 'วัคซีน HPV', 'Vaksin HPV'),
  tag(313, HEALTH, '#5587B8', 'shield', 'Other vaccines', 'วัคซีนอื่น ๆ', 'Vaksin lainnya'),
  tag(321, HEALTH, '#DB8347', 'body', 'Physiotherapy', 'กายภาพบำบัด', 'Fisioterapi'),
  tag(322, HEALTH, '#3C79B4', 'eye', 'Eyes', 'ตาและเลสิก', 'Mata & LASIK'),

  tag(401, SURGERY, '#2D5E9E', 'hospital', 'Gallstones', 'นิ่วในถุงน้ำดี', 'Batu empedu'),
  tag(402, SURGERY, '#3A6EA8', 'hospital', 'Hernias', 'ไส้เลื่อน', 'Hernia'),
  tag(403, SURGERY, '#4E7DB0', 'hospital', 'Haemorrhoids', 'ริดสีดวงทวาร', 'Wasir'),
  tag(404, SURGERY, '#5C6EB0', 'hospital', 'Thyroid', 'ไทรอยด์', 'Tiroid'),
  tag(405, SURGERY, '#3B8CA8', 'eye', 'Cataracts', 'ต้อกระจก', 'Katarak'),
  tag(406, SURGERY, '#8C6BA8', 'face', 'Eyelids & nose', 'ตาสองชั้นและจมูก', 'Kelopak mata & hidung'),
];

const part = (id: number, tagIds: number[], en: string, th: string, id_: string) => ({
  id,
  tagIds,
  name: text(en, th, id_),
});

export const shoppingPages: ShoppingPage[] = [
  {
    id: DENTAL,
    slug: 'dental-clinics',
    name: text('Dental care', 'แพ็กเกจทำฟัน', 'Perawatan gigi'),
    groups: [
      {
        id: 1,
        name: text('Healthy teeth', 'ดูแลฟัน', 'Gigi sehat'),
        parts: [
          part(11, [101, 102], 'Every half year', 'ดูแลทุก 6 เดือน', 'Setiap enam bulan'),
          part(12, [103, 104, 109], 'Treatment', 'รักษาฟัน', 'Perawatan'),
        ],
      },
      {
        id: 2,
        name: text('A new smile', 'ยิ้มใหม่', 'Senyum baru'),
        parts: [
          part(21, [106, 107], 'Straight teeth', 'ฟันเรียงสวย', 'Gigi rapi'),
          part(22, [105, 108], 'White teeth', 'ฟันขาว', 'Gigi putih'),
        ],
      },
    ],
  },
  {
    id: BEAUTY,
    slug: 'beauty',
    name: text('Beauty', 'แพ็กเกจความงาม', 'Kecantikan'),
    groups: [
      {
        id: 3,
        name: text('Skin', 'ผิวหน้าและผิวกาย', 'Kulit'),
        parts: [part(31, [201, 202], 'Face', 'ผิวหน้า', 'Wajah'), part(32, [203, 204], 'Body', 'ผิวกาย', 'Tubuh')],
      },
    ],
  },
  {
    id: AESTHETICS,
    slug: 'medical-aesthetics',
    name: text('Medical aesthetics', 'หัตถการความงาม', 'Estetika medis'),
    groups: [
      {
        id: 4,
        name: text('By a doctor', 'หัตถการโดยแพทย์', 'Oleh dokter'),
        parts: [part(41, [211, 212, 213, 214], 'Face', 'ใบหน้า', 'Wajah'), part(42, [215], 'Body', 'รูปร่าง', 'Tubuh')],
      },
    ],
  },
  {
    id: HEALTH,
    slug: 'health-checkup',
    name: text('Health', 'แพ็กเกจสุขภาพ', 'Kesehatan'),
    groups: [
      {
        id: 5,
        name: text('Check-ups', 'ตรวจสุขภาพ', 'Pemeriksaan'),
        parts: [
          part(51, [301, 302, 303], 'For everybody', 'สำหรับทุกคน', 'Untuk semua'),
          part(52, [304, 305, 306], 'For a reason', 'ตรวจเฉพาะด้าน', 'Khusus'),
        ],
      },
      {
        id: 6,
        name: text('Vaccines', 'วัคซีน', 'Vaksin'),
        parts: [part(61, [311, 312, 313], 'All vaccines', 'วัคซีนทั้งหมด', 'Semua vaksin')],
      },
      {
        id: 7,
        name: text('Treatment', 'รักษาและฟื้นฟู', 'Perawatan'),
        parts: [part(71, [321, 322], 'Back, joints and eyes', 'กระดูก ข้อ และดวงตา', 'Punggung, sendi & mata')],
      },
    ],
  },
  {
    id: SURGERY,
    slug: 'surgeries',
    name: text('Surgery with VUduza', 'ผ่าตัดกับ VUduza', 'Operasi bersama VUduza'),
    groups: [
      {
        id: 8,
        name: text('Surgery', 'ผ่าตัด', 'Operasi'),
        parts: [
          part(81, [401, 402, 403, 404], 'General surgery', 'ศัลยกรรมทั่วไป', 'Bedah umum'),
          part(82, [405, 406], 'Eyes and face', 'ตาและใบหน้า', 'Mata & wajah'),
        ],
      },
    ],
  },
];
