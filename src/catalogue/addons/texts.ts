import { addTexts, type TextsOf } from '@/app/texts/table';

const texts = addTexts({
  'texts.about_option': { en: 'About', th: 'เกี่ยวกับ', id: 'Tentang' },
  'texts.optional': { en: 'Choose the desired one', th: 'เลือกได้ตามต้องการ', id: 'Pilih sesuai keinginan' },
  'texts.required': { en: 'Required', th: 'จำเป็น', id: 'Wajib' },
  'texts.select_at_least': {
    en: 'Select at least %{number} option',
    th: 'เลือกอย่างน้อย %{number} รายการ',
    id: 'Pilih minimal %{number} pilihan',
  },
});

declare module '@/app/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
