/*
 * Describes packages that take more than one visit or payment as ordered lists of steps. Two small
 * builders give both kinds of step the same four fields, with null for whatever a kind doesn't
 * use, and the lists alternate between them: a visit, a first payment, the main visit, then the
 * remaining payment. The satisfies check tests each list against ServiceStep while keeping the
 * exact keys, so a misspelt key fails to compile.
 */
import { type LocalText, text } from '../LocalText';
import type { ServiceStep } from './types';

/**
 * The price is fixed at null because money appears only in payment steps. The description is
 * optional and holds HTML paragraphs, unlike the label, which is plain text. Leaving it out stores
 * null rather than undefined, so the field is present on every step.
 */
const appointment = (label: LocalText, description: LocalText | null = null): ServiceStep => ({
  kind: 'appointment',
  label,
  description,
  price: null,
});

/** A payment without a price is made at the branch. */
const payment = (label: LocalText, price: number | null = null): ServiceStep => ({
  kind: 'payment',
  label,
  description: null,
  price,
});

/** The steps of packages with several appointments or payments. */
export const serviceSteps = {
  braces: [
    appointment(
      text('Scan and plan', 'สแกนฟันและวางแผน', 'Pindai dan rencana'),
      text(
        '<p>You see the result on the screen before you decide.</p>',
        '<p>ดูผลลัพธ์บนจอก่อนตัดสินใจ</p>',
        '<p>Anda melihat hasilnya di layar sebelum memutuskan.</p>',
      ),
    ),
    payment(text('First payment', 'ชำระงวดแรก', 'Pembayaran pertama'), 5000),
    appointment(text('Braces on', 'ติดเครื่องมือ', 'Pemasangan behel')),
    payment(text('Monthly, at the clinic', 'ชำระรายเดือนที่คลินิก', 'Bulanan, di klinik')),
  ],
  surgery: [
    appointment(
      text('Meet the surgeon', 'พบแพทย์ผ่าตัด', 'Bertemu dokter bedah'),
      text(
        '<p>Bring earlier results. The talk costs nothing if you decide against surgery.</p>',
        '<p>กรุณานำผลตรวจเดิมมาด้วย หากไม่ผ่าตัดไม่มีค่าใช้จ่าย</p>',
        '<p>Bawa hasil pemeriksaan sebelumnya. Gratis bila Anda tidak jadi operasi.</p>',
      ),
    ),
    payment(text('Reserve the date', 'จองวันผ่าตัด', 'Pesan tanggal'), 3000),
    appointment(text('Surgery', 'วันผ่าตัด', 'Operasi')),
    payment(text('The rest, at the hospital', 'ชำระส่วนที่เหลือที่โรงพยาบาล', 'Sisanya di rumah sakit')),
  ],
} satisfies Record<string, ServiceStep[]>;
