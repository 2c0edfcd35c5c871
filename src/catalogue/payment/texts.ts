import { addTexts, type TextsOf } from '@/base/texts/table';

const texts = addTexts({
  'buttons.pay_now': { en: 'Pay Now', th: 'ชำระเงิน', id: 'Bayar sekarang' },
  'buttons.reserve': { en: 'Reserve', th: 'นัดหมาย', id: 'Buat janji' },
  'buttons.see_payment': { en: 'See payment', th: 'ดูการชำระเงิน', id: 'Lihat pembayaran' },
  'buttons.try_again': { en: 'Try again', th: 'ลองอีกครั้ง', id: 'Coba lagi' },
  'texts.coupon_title': { en: 'Coupon', th: 'คูปอง', id: 'Kupon' },
  'texts.fill_your_info': {
    en: 'Fill out your basic information',
    th: 'กรอกข้อมูลพื้นฐานของคุณ',
    id: 'Isi data dasar Anda',
  },
  'texts.payment': { en: 'Payment', th: 'ชำระเงิน', id: 'Pembayaran' },
  'texts.payment_failed': { en: 'Payment failed', th: 'ชำระเงินไม่สำเร็จ', id: 'Pembayaran gagal' },
  'texts.payment_failed_description': {
    en: 'Your card was rejected by the processor. Please try again.',
    th: 'ผู้ให้บริการชำระเงินปฏิเสธรายการนี้ กรุณาลองอีกครั้ง',
    id: 'Kartu Anda ditolak oleh pemroses pembayaran. Silakan coba lagi.',
  },
  'texts.payment_rejected': {
    en: 'Your payment was rejected by the processor. Please try again.',
    th: 'ผู้ให้บริการชำระเงินปฏิเสธรายการนี้ กรุณาลองอีกครั้ง',
    id: 'Pembayaran Anda ditolak oleh pemroses pembayaran. Silakan coba lagi.',
  },
  'texts.secure_payment': { en: 'Secure Payment', th: 'ชำระเงินอย่างปลอดภัย', id: 'Pembayaran aman' },
});

declare module '@/base/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
