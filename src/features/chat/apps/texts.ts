import { addTexts, type TextsOf } from '@/base/texts/table';

const texts = addTexts({
  'texts.chat_with_ruvo': { en: 'Chat with Ruvo', th: 'คุยกับ Ruvo', id: 'Chat dengan Ruvo' },
  'texts.ehr_chat': { en: 'Health Report Insights', th: 'ผลตรวจสุขภาพของคุณ', id: 'Penjelasan Hasil Tes' },
  'texts.ehr_chat_description': {
    en: 'Understand your reports with Ruvo AI',
    th: 'เข้าใจผลตรวจไปกับ Ruvo AI',
    id: 'Pahami hasil tes Anda bersama Ruvo AI',
  },
});

declare module '@/base/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
