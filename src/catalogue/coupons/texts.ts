import { addTexts, type TextsOf } from '@/base/texts/table';

const texts = addTexts({
  'buttons.all_coupons': { en: 'All coupons', th: 'คูปองทั้งหมด', id: 'Semua kupon' },
  'buttons.off': { en: 'OFF', th: 'จากบิล', id: 'OFF' },
  'texts.claim_coupon': {
    en: 'Collect coupon with discount up to',
    th: 'เก็บคูปองส่วนลดสูงสุด',
    id: 'Klaim kupon diskon hingga',
  },
  'texts.collect_offline_discounts': {
    en: 'Collect coupon for discount at clinic',
    th: 'เก็บคูปองส่วนลดใช้ที่คลินิก',
    id: 'Klaim kupon diskon di klinik',
  },
  'texts.conditional_use': { en: 'Conditional Use', th: 'มีเงื่อนไขการใช้', id: 'Syarat berlaku' },
  'texts.log_in_to_get_a_discount': {
    en: 'Login to get a discount',
    th: 'เข้าสู่ระบบเพื่อรับส่วนลด',
    id: 'Masuk untuk mendapat diskon',
  },
  'texts.no_minimum': { en: 'No minimum spend', th: 'ไม่มีขั้นต่ำ', id: 'Tanpa minimum' },
  'texts.valid_for': { en: 'Valid for', th: 'ซื้อ', id: 'Belanja' },
});

declare module '@/base/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
