import { addTexts, type TextsOf } from '@/base/texts/table';

const texts = addTexts({
  'buttons.not_paid_yet': { en: 'I haven’t paid', th: 'ยังไม่ได้ชำระ', id: 'Saya belum membayar' },
  'buttons.pay_now': { en: 'Pay Now', th: 'ชำระเงิน', id: 'Bayar sekarang' },
  'buttons.reserve': { en: 'Reserve', th: 'นัดหมาย', id: 'Buat janji' },
  'buttons.see_payment': { en: 'See payment', th: 'ดูการชำระเงิน', id: 'Lihat pembayaran' },
  'buttons.try_again': { en: 'Try again', th: 'ลองอีกครั้ง', id: 'Coba lagi' },
  'texts.already_paid': { en: 'Have you already paid?', th: 'คุณชำระเงินไปแล้วหรือยัง', id: 'Apakah Anda sudah membayar?' },
  'texts.already_paid_message': {
    en: 'You have begun to pay %{amount}. If you have paid, the bank will confirm it in a moment: please don’t pay again.',
    th: 'คุณเริ่มชำระเงิน %{amount} ไว้ หากชำระแล้ว ธนาคารจะยืนยันในอีกสักครู่ กรุณาอย่าชำระซ้ำ',
    id: 'Anda sudah mulai membayar %{amount}. Jika sudah dibayar, bank akan segera mengonfirmasinya: jangan bayar lagi.',
  },
  'texts.coupon_title': { en: 'Coupon', th: 'คูปอง', id: 'Kupon' },
  'texts.fill_your_info': {
    en: 'Fill out your basic information',
    th: 'กรอกข้อมูลพื้นฐานของคุณ',
    id: 'Isi data dasar Anda',
  },
  'texts.payment': { en: 'Payment', th: 'ชำระเงิน', id: 'Pembayaran' },
  'texts.payment_failed': { en: 'Payment failed', th: 'ชำระเงินไม่สำเร็จ', id: 'Pembayaran gagal' },
  'texts.price_changed': { en: 'The price has changed', th: 'ราคาเปลี่ยนแล้ว', id: 'Harga telah berubah' },
  'texts.price_changed_message': {
    en: 'It is now %{amount}. Nothing has been paid yet.',
    th: 'ราคาใหม่คือ %{amount} ยังไม่มีการชำระเงิน',
    id: 'Sekarang %{amount}. Belum ada yang dibayar.',
  },
  'texts.secure_payment': { en: 'Secure Payment', th: 'ชำระเงินอย่างปลอดภัย', id: 'Pembayaran aman' },
});

declare module '@/base/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
