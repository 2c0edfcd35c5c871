import { addTexts, type TextsOf } from '@/base/texts/table';

const texts = addTexts({
  'texts.now_launching': { en: 'Now launching', th: 'กำลังเปิด', id: 'Sedang membuka' },
  'texts.skip_in': { en: 'Skip in %{value} sec', th: 'ข้ามใน %{value} วิ', id: 'Lewati dalam %{value} dtk' },
});

declare module '@/base/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
