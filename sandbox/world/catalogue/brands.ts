import { type LocalText, text } from '../LocalText';
import type { Brand } from './types';

const brand = (
  id: number,
  slug: string,
  color: string,
  optionIds: number[],
  name: LocalText,
  about: LocalText,
  more: Partial<Brand> = {},
): Brand => ({ id, slug, color, optionIds, name, about, topSeller: null, isPartner: false, ...more });

/** The app shows this brand's packages as its surgery page. */
export const VUDUZA = 2092;

export const brands: Brand[] = [
  brand(
    2001,
    'siripha-dental-studio',
    '#2E9BD6',
    [1, 3, 6, 12],
    text('Siripha Dental Studio', 'สิริภา เดนทัล สตูดิโอ'),
    text(
      'Dentists who explain first and drill later. Every room has a screen on which you see what they see.',
      'ทันตแพทย์ที่อธิบายก่อนลงมือ ทุกห้องมีจอให้คุณเห็นสิ่งเดียวกับหมอ',
      'Dokter gigi yang menjelaskan dulu. Setiap ruang punya layar agar Anda melihat yang mereka lihat.',
    ),
    { topSeller: 1, isPartner: true },
  ),
  brand(
    2002,
    'phumjai-family-dental',
    '#4BA36B',
    [2, 5, 6],
    text('Phumjai Family Dental', 'ภูมิใจ ทันตกรรมครอบครัว'),
    text(
      'Three generations in one waiting room. Saturdays belong to children.',
      'ดูแลฟันทั้งครอบครัวตั้งแต่หลานถึงคุณยาย วันเสาร์เป็นวันของเด็ก ๆ',
      'Tiga generasi dalam satu ruang tunggu. Sabtu khusus anak-anak.',
    ),
    { topSeller: 4 },
  ),
  brand(
    2003,
    'lotus-lane-dental',
    '#7B68B5',
    [1, 4, 7, 9],
    text('Lotus Lane Dental', 'โลตัสเลน เดนทัล'),
    text(
      'Aligners, veneers and implants, planned on a scan of your own teeth.',
      'จัดฟันใส วีเนียร์ และรากเทียม วางแผนจากภาพสแกนฟันจริงของคุณ',
      'Aligner, veneer, dan implan yang direncanakan dari pindaian gigi Anda.',
    ),
  ),
  brand(
    2004,
    'nalinda-skin',
    '#E58FB0',
    [1, 5, 6, 12],
    text('Nalinda Skin Clinic', 'นลินดา สกิน คลินิก'),
    text(
      'Dermatologists for acne, scars and sun damage. Nobody sells you a cream at the door.',
      'แพทย์ผิวหนังดูแลสิว รอยแผล และผิวเสียจากแดด ไม่มีการขายครีมหน้าประตู',
      'Dokter kulit untuk jerawat, bekas luka, dan kerusakan matahari.',
    ),
    { topSeller: 2 },
  ),
  brand(
    2005,
    'velluna-aesthetics',
    '#B98B4E',
    [4, 7, 9],
    text('Velluna Aesthetics', 'เวลลูน่า เอสเธติกส์'),
    text(
      'Small changes by doctors who also say no.',
      'ปรับเล็กน้อยอย่างพอดี โดยแพทย์ที่กล้าบอกว่าไม่จำเป็น',
      'Perubahan kecil oleh dokter yang juga berani berkata tidak.',
    ),
    { isPartner: true },
  ),
  brand(
    2006,
    'glow-republic',
    '#D9735B',
    [1, 3, 11],
    text('Glow Republic', 'โกลว์ รีพับลิก'),
    text(
      'Facials and laser in your lunch break, opposite the station.',
      'ทรีตเมนต์และเลเซอร์ในช่วงพักเที่ยง ตรงข้ามสถานีรถไฟฟ้า',
      'Facial dan laser saat istirahat makan siang, di seberang stasiun.',
    ),
  ),
  brand(
    2007,
    'ban-lom-spa',
    '#6FA66A',
    [2, 9],
    text('Ban Lom Spa', 'บ้านลม สปา'),
    text(
      'A wooden house with a garden, where the city goes quiet.',
      'บ้านไม้กลางสวนที่เสียงเมืองเงียบลง',
      'Rumah kayu dengan taman, tempat kota menjadi sunyi.',
    ),
  ),
  brand(
    2008,
    'arunvej-hospital',
    '#2F6FB8',
    [2, 4, 7, 10],
    text('Arunvej Hospital', 'โรงพยาบาลอรุณเวช'),
    text(
      'Two hundred beds, and check-ups on a floor of their own: nobody waits among the sick.',
      'โรงพยาบาล 200 เตียง มีชั้นตรวจสุขภาพแยกเฉพาะ ไม่ต้องรอร่วมกับผู้ป่วย',
      'Dua ratus tempat tidur, dengan lantai khusus pemeriksaan kesehatan.',
    ),
    { topSeller: 3 },
  ),
  brand(
    2009,
    'metta-health-lab',
    '#1FA9A4',
    [1, 3, 10],
    text('Metta Health Lab', 'เมตตา เฮลท์ แล็บ'),
    text(
      'Blood tests from seven in the morning, results on your phone the same evening.',
      'เจาะเลือดตั้งแต่ 7 โมงเช้า รู้ผลผ่านมือถือในเย็นวันเดียวกัน',
      'Tes darah sejak pukul tujuh pagi, hasil di ponsel malam itu juga.',
    ),
  ),
  brand(
    2010,
    'kaewta-eye-centre',
    '#3C79B4',
    [4, 7],
    text('Kaewta Eye Centre', 'ศูนย์ตาแก้วตา'),
    text(
      'Eye doctors only, from the first pair of glasses to the last cataract.',
      'จักษุแพทย์เฉพาะทาง ตั้งแต่แว่นอันแรกจนถึงต้อกระจก',
      'Khusus dokter mata, dari kacamata pertama sampai katarak terakhir.',
    ),
  ),
  brand(
    2011,
    'moving-well-physio',
    '#DB8347',
    [3, 6, 12],
    text('Moving Well Physio', 'มูฟวิ่งเวล กายภาพบำบัด'),
    text(
      'Physiotherapists who want you not to need them any more.',
      'นักกายภาพที่อยากให้คุณหายจนไม่ต้องกลับมา',
      'Fisioterapis yang ingin Anda tidak lagi membutuhkan mereka.',
    ),
    { topSeller: 5 },
  ),
  brand(
    2012,
    'orasa-womens-clinic',
    '#CF6DB0',
    [5, 9, 10],
    text("Orasa Women's Clinic", 'อรสา คลินิกสุขภาพหญิง'),
    text(
      'Women doctors, closed doors and time for questions.',
      'แพทย์หญิง ห้องส่วนตัว และเวลาสำหรับทุกคำถาม',
      'Dokter wanita, ruang tertutup, dan waktu untuk bertanya.',
    ),
  ),
  brand(
    2013,
    'vaccine-corner',
    '#4C9F4F',
    [1, 3, 8],
    text('Vaccine Corner', 'วัคซีนคอร์เนอร์'),
    text(
      'Vaccines on the way to work. No appointment.',
      'ฉีดวัคซีนระหว่างทางไปทำงาน ไม่ต้องนัด',
      'Vaksin di jalan ke kantor. Tanpa janji.',
    ),
  ),
  brand(
    2014,
    'khun-nurse-at-home',
    '#5E9E8C',
    [5, 11],
    text('Khun Nurse at Home', 'คุณพยาบาลถึงบ้าน'),
    text(
      'A nurse comes to your home, anywhere in Bangkok.',
      'พยาบาลไปดูแลถึงบ้านทั่วกรุงเทพฯ',
      'Perawat datang ke rumah Anda di seluruh Bangkok.',
    ),
  ),
  brand(
    VUDUZA,
    'vuduza',
    '#143866',
    [4, 7, 9, 10],
    text('VUduza'),
    text(
      'Surgery with a nurse at your side: we find the surgeon, the hospital and the date, and stay until the stitches are out.',
      'ผ่าตัดโดยมีพยาบาลเคียงข้าง เราหาแพทย์ โรงพยาบาล และวันนัดให้ และดูแลจนตัดไหม',
      'Operasi dengan perawat di sisi Anda: kami carikan dokter, rumah sakit, dan tanggalnya.',
    ),
    { isPartner: true },
  ),
];
