import { addTexts, type TextsOf } from '@/base/texts/table';

const texts = addTexts({
  'texts.days': { en: 'days', th: 'วัน', id: 'hari' },
  'texts.ends_in': { en: 'Ends in', th: 'สิ้นสุดใน', id: 'Berakhir dalam' },
});

declare module '@/base/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
