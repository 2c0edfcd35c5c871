/*
 * Holds the operations of the catalogue, two for each tag from 401 to 406. Unlike the other
 * treatment lists, the entries don't choose their included items: they go through a local helper
 * that adds the same four to each and hands the rest to treatment. An entry is therefore just a
 * tag, a name and a description, the last two in English, Thai and Indonesian.
 */
import { type LocalText, text } from '../../LocalText';
import { included, treatment } from './treatment';

/**
 * Puts the surgeon, the room, the medicine and the coordinator in one place, so a change here
 * reaches every operation in the list. It takes no further items; an entry that needs a different
 * set has to call treatment directly. The helper must stay above surgeryTreatments, because the
 * object calls it while the module loads and a const can't be used before its own line has run.
 */
const operation = (tagId: number, name: LocalText, about: LocalText) =>
  treatment(tagId, name, about, included.surgeon, included.room, included.medicine, included.coordinator);

/**
 * The two entries of a tag are alternatives for the same complaint or area, and the description is
 * what separates them: hernia is the usual groin repair, herniaKeyhole is meant for both sides or
 * for one that came back. Since the included items are equal throughout, any difference between
 * two variants has to be said in the text. Keys are inferred and serve as names for other code, so
 * they needn't match the wording shown to customers: haemorrhoids keeps its spelling although the
 * English name is written differently.
 */
export const surgeryTreatments = {
  gallbladder: operation(
    401,
    text('Keyhole gallbladder surgery', 'ผ่าตัดถุงน้ำดีผ่านกล้อง', 'Operasi kantong empedu laparoskopi'),
    text(
      'Four cuts smaller than a fingernail. Home the next day.',
      'แผลเล็ก 4 จุด กลับบ้านได้ในวันถัดไป',
      'Empat sayatan lebih kecil dari kuku. Pulang keesokan harinya.',
    ),
  ),
  gallbladderSingle: operation(
    401,
    text('Gallbladder surgery through one cut', 'ผ่าตัดถุงน้ำดีแผลเดียว', 'Operasi kantong empedu satu sayatan'),
    text(
      'One cut hidden in the navel, for patients without earlier operations.',
      'แผลเดียวซ่อนในสะดือ สำหรับผู้ที่ไม่เคยผ่าตัดช่องท้อง',
      'Satu sayatan tersembunyi di pusar.',
    ),
  ),
  hernia: operation(
    402,
    text('Groin hernia repair', 'ผ่าตัดไส้เลื่อนขาหนีบ', 'Operasi hernia selangkangan'),
    text(
      'A light mesh closes the gap for good. Walking the same day, lifting after six weeks.',
      'ใส่ตาข่ายปิดช่องถาวร เดินได้วันเดียวกัน ยกของได้หลัง 6 สัปดาห์',
      'Jaring ringan menutup celah. Berjalan di hari yang sama.',
    ),
  ),
  herniaKeyhole: operation(
    402,
    text('Keyhole hernia repair', 'ผ่าตัดไส้เลื่อนผ่านกล้อง', 'Operasi hernia laparoskopi'),
    text(
      'For hernias on both sides or that came back.',
      'สำหรับไส้เลื่อนสองข้างหรือเป็นซ้ำ',
      'Untuk hernia di dua sisi atau yang kambuh.',
    ),
  ),
  haemorrhoids: operation(
    403,
    text('Hemorrhoid surgery', 'ผ่าตัดริดสีดวงทวาร', 'Operasi wasir'),
    text(
      'Removes what creams cannot. Two weeks until sitting is easy again.',
      'รักษาริดสีดวงที่ยาไม่ได้ผล พักฟื้น 2 สัปดาห์',
      'Mengatasi yang tak bisa diobati krim. Dua minggu pemulihan.',
    ),
  ),
  haemorrhoidsLaser: operation(
    403,
    text('Laser for hemorrhoids', 'เลเซอร์ริดสีดวง', 'Laser wasir'),
    text(
      'Less pain and no open wound, for stage two and three.',
      'เจ็บน้อย ไม่มีแผลเปิด สำหรับระยะ 2-3',
      'Lebih sedikit nyeri tanpa luka terbuka, untuk stadium dua dan tiga.',
    ),
  ),
  thyroid: operation(
    404,
    text('Scarless thyroid surgery', 'ผ่าตัดไทรอยด์ไร้แผลที่คอ', 'Operasi tiroid tanpa bekas di leher'),
    text(
      'Through the mouth, so that nothing shows on the neck.',
      'ผ่าตัดผ่านช่องปาก ไม่มีแผลเป็นที่คอ',
      'Melalui mulut, sehingga leher tetap mulus.',
    ),
  ),
  thyroidNodule: operation(
    404,
    text('Thyroid nodule ablation', 'จี้ก้อนไทรอยด์ด้วยคลื่นวิทยุ', 'Ablasi nodul tiroid'),
    text(
      'Shrinks a harmless nodule with heat, without an operation.',
      'ใช้ความร้อนลดขนาดก้อนที่ไม่ใช่มะเร็ง ไม่ต้องผ่าตัด',
      'Mengecilkan nodul jinak dengan panas tanpa operasi.',
    ),
  ),
  cataract: operation(
    405,
    text('Cataract surgery, one eye', 'ผ่าตัดต้อกระจก 1 ข้าง', 'Operasi katarak, satu mata'),
    text(
      'A new clear lens in twenty minutes. Colours are back the next morning.',
      'เปลี่ยนเลนส์ใสใน 20 นาที เห็นสีสดชัดเช้าวันถัดไป',
      'Lensa baru yang jernih dalam dua puluh menit.',
    ),
  ),
  cataractMultifocal: operation(
    405,
    text(
      'Cataract surgery with multifocal lens',
      'ผ่าตัดต้อกระจก เลนส์หลายระยะ',
      'Operasi katarak dengan lensa multifokal',
    ),
    text('Near and far without glasses.', 'มองชัดทั้งใกล้และไกลโดยไม่ต้องใช้แว่น', 'Melihat dekat dan jauh tanpa kacamata.'),
  ),
  eyelids: operation(
    406,
    text('Double eyelid surgery', 'ทำตาสองชั้น', 'Operasi kelopak mata ganda'),
    text(
      'A fold that suits the eyes you have. Stitches out after a week.',
      'ชั้นตาที่เหมาะกับรูปตาของคุณ ตัดไหมใน 7 วัน',
      'Lipatan yang cocok dengan mata Anda. Jahitan dilepas setelah seminggu.',
    ),
  ),
  nose: operation(
    406,
    text('Open nose surgery', 'เสริมจมูกแบบโอเพ่น', 'Operasi hidung terbuka'),
    text(
      'Shapes tip and bridge with your own cartilage.',
      'ปรับทรงปลายและสันจมูกด้วยกระดูกอ่อนของตัวเอง',
      'Membentuk ujung dan batang hidung dengan tulang rawan sendiri.',
    ),
  ),
};
