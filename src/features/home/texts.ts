import { addTexts, type TextsOf } from '@/base/texts/table';

const texts = addTexts({
  'buttons.walk_in_payment': { en: 'Pay at a branch', th: 'จ่ายที่คลินิก', id: 'Bayar di cabang' },
  // The shop names this card in Thai only.
  'salon.homepage_category_name': { en: 'เสริมสวยตามงบ', th: 'เสริมสวยตามงบ', id: 'เสริมสวยตามงบ' },
  'buttons.offline': { en: 'Offline', th: 'ลด', id: 'Di tempat' },
});

declare module '@/base/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
