import { addTexts, type TextsOf } from '@/base/texts/table';

const texts = addTexts({
  'texts.choose_your_payment_method': {
    en: 'Choose your payment method',
    th: 'เลือกวิธีชำระเงิน',
    id: 'Pilih metode pembayaran',
  },
  'texts.other_payments': { en: 'Credit/debit card', th: 'บัตรเครดิต/เดบิต', id: 'Kartu kredit/debit' },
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
  'texts.qr_code_payment': { en: 'PromptPay Payment', th: 'ชำระด้วยพร้อมเพย์', id: 'Bayar PromptPay' },
});

declare module '@/base/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
