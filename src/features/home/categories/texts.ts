import { addTexts, type TextsOf } from '@/base/texts/table';

const texts = addTexts({
  'texts.all_hospitals_and_clinics': {
    en: 'All Hospitals & Clinics',
    th: 'โรงพยาบาลและคลินิกทั้งหมด',
    id: 'Semua RS & Klinik',
  },
  'prompts.ask_for_categories': {
    en: 'Ask for information about various categories.',
    th: 'อยากทราบข้อมูลเกี่ยวกับหมวดหมู่ต่าง ๆ',
    id: 'Saya ingin tahu tentang berbagai kategori.',
  },
});

declare module '@/base/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
