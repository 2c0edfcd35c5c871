import { addTexts, type TextsOf } from '@/base/texts/table';

const texts = addTexts({
  'inputs.enter_product_name': { en: 'Enter product name', th: 'พิมพ์ชื่อแพ็กเกจ', id: 'Ketik nama paket' },
  'texts.all_products': { en: 'All products', th: 'แพ็กเกจทั้งหมด', id: 'Semua paket' },
});

declare module '@/base/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
