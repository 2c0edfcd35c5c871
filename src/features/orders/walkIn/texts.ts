import { addTexts, type TextsOf } from '@/base/texts/table';

const texts = addTexts({
  'buttons.view_branch': { en: 'View branch', th: 'ดูสาขา', id: 'Lihat cabang' },
  'texts.price_details': { en: 'Price Details', th: 'รายละเอียดราคา', id: 'Rincian harga' },
  'texts.total_consumption': { en: 'Total consumption', th: 'ยอดค่าบริการ', id: 'Total tagihan' },
});

declare module '@/base/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
