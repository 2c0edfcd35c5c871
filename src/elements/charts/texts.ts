import { addTexts, type TextsOf } from '@/base/texts/table';

const texts = addTexts({
  'charts.nothing_known': { en: 'no data', th: 'ไม่มีข้อมูล', id: 'tidak ada data' },
  'charts.target': { en: 'target %{value}', th: 'เป้าหมาย %{value}', id: 'target %{value}' },
});

declare module '@/base/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
