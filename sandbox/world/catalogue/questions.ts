/*
 * Makes up answered questions for a package from a fixed list of texts. The random draws are
 * seeded with the package's id, so its questions need not be stored, and the dates are counted
 * back from the time that the caller passes.
 */
import { type LocalText, text } from '../LocalText';
import { seededRandom } from '../random';
import type { Package, Question } from './types';

/**
 * Order matters: a package gets the first few entries, so later ones turn up less often.
 */
const asked: [question: LocalText, answer: LocalText][] = [
  [
    text('Do I need an appointment?', 'ต้องนัดล่วงหน้าไหม', 'Apakah perlu janji?'),
    text(
      'Yes. After the payment you choose day and time in the app; the branch confirms within a day.',
      'ต้องนัดค่ะ หลังชำระเงินเลือกวันเวลาในแอปได้เลย สาขาจะยืนยันภายใน 1 วัน',
      'Ya. Setelah membayar, pilih hari dan jam di aplikasi; cabang mengonfirmasi dalam sehari.',
    ),
  ],
  [
    text('How long is it valid?', 'ใช้ได้ถึงเมื่อไหร่', 'Berlaku sampai kapan?'),
    text('Six months from the day you buy it.', '6 เดือนนับจากวันที่ซื้อค่ะ', 'Enam bulan sejak tanggal pembelian.'),
  ],
  [
    text('Can I pay by instalments?', 'ผ่อนได้ไหม', 'Bisa dicicil?'),
    text(
      'From 3,000 baht with most credit cards. The plans are shown under the price.',
      'ยอดตั้งแต่ 3,000 บาท ผ่อนได้ด้วยบัตรเครดิตส่วนใหญ่ ดูแผนได้ใต้ราคาค่ะ',
      'Bisa, mulai dari 3.000 baht dengan kebanyakan kartu kredit. Lihat pilihannya di bawah harga.',
    ),
  ],
  [
    text('Is there anything to pay at the branch?', 'ต้องจ่ายเพิ่มที่สาขาไหม', 'Ada biaya lagi di cabang?'),
    text(
      'Not for what the package includes. If the doctor suggests more, you decide.',
      'ไม่มีสำหรับรายการในแพ็กเกจ หากแพทย์แนะนำเพิ่มคุณเป็นผู้ตัดสินใจค่ะ',
      'Tidak untuk yang termasuk paket. Bila dokter menyarankan tambahan, Anda yang memutuskan.',
    ),
  ],
  [
    text('Can I give it to somebody else?', 'ให้คนอื่นใช้แทนได้ไหม', 'Bisa dipakai orang lain?'),
    text(
      'Yes, write their name when you book the appointment.',
      'ได้ค่ะ ระบุชื่อผู้ใช้บริการตอนนัดหมาย',
      'Bisa, tulis namanya saat membuat janji.',
    ),
  ],
  [
    text('Do the doctors speak English?', 'หมอพูดภาษาอังกฤษไหม', 'Dokternya bisa bahasa Inggris?'),
    text(
      'At every branch at least one does. Tell us when you book.',
      'ทุกสาขามีอย่างน้อยหนึ่งท่าน แจ้งได้ตอนจองค่ะ',
      'Setiap cabang punya minimal satu. Beri tahu kami saat memesan.',
    ),
  ],
  [
    text('What if I have to cancel?', 'ถ้าต้องยกเลิกทำอย่างไร', 'Bagaimana kalau harus batal?'),
    text(
      'Move the appointment free of charge until the day before.',
      'เลื่อนนัดได้ฟรีจนถึงหนึ่งวันก่อนนัด',
      'Pindahkan jadwal tanpa biaya sampai sehari sebelumnya.',
    ),
  ],
];

/**
 * One day in milliseconds, 24 hours of 3,600,000 each.
 */
const DAY = 86_400_000;

export const questionsOf = ({ id }: Package, now: Date): Question[] => {
  // The draws share one sequence: first the count, then user and age for each question. An extra
  // draw in between would change all values after it.
  const chance = seededRandom(id + 7);
  // The added 1 makes the full list possible: with seven entries, a draw of 0.5 gives 4, and one
  // of 0.9 gives 7.
  const count = Math.floor(chance() * (asked.length + 1));
  return asked.slice(0, count).map(([question, answer], index) => {
    const user = chance() < 0.4 ? null : 'Ploy';
    // Rounding up turns a draw of 0.5 into 100 days, and any draw above 0 into at least one, so
    // the question lies in the past.
    const createdAt = new Date(now.getTime() - Math.ceil(chance() * 200) * DAY);
    // Ids stay unique across packages only while asked has at most ten entries, since index must
    // fit in one digit.
    return { id: id * 10 + index, packageId: id, text: question, answer, user, createdAt, answeredAt: createdAt };
  });
};
