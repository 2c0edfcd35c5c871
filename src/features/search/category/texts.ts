import { addTexts, type TextsOf } from '@/base/texts/table';

const texts = addTexts({
  'buttons.all_tags': { en: 'All treatments', th: 'บริการทั้งหมด', id: 'Semua perawatan' },
  'buttons.click_collapse': { en: 'Collapse', th: 'ย่อ', id: 'Tutup' },
  'buttons.collect_all': { en: 'Collect all', th: 'เก็บคูปองทั้งหมด', id: 'Ambil semua' },
  'prompts.ask_for_category': {
    en: 'I’m looking for %{name}. What would you recommend?',
    th: 'กำลังสนใจ %{name} มีอะไรแนะนำบ้าง',
    id: 'Saya sedang mencari %{name}. Apa rekomendasinya?',
  },
  'texts.coupon_for_new_customers': {
    en: 'New customer coupons',
    th: 'คูปองสำหรับลูกค้าใหม่',
    id: 'Kupon pelanggan baru',
  },
  'texts.quiz_banner_subtitle': {
    en: 'Quick survey, AI matches your needs',
    th: 'ตอบคำถามสั้น ๆ ให้ AI เลือกให้ตรงใจ',
    id: 'Survei singkat, AI mencarikan yang cocok',
  },
  'texts.quiz_banner_title': {
    en: 'Find Products Just for You',
    th: 'หาแพ็กเกจที่ใช่สำหรับคุณ',
    id: 'Cari paket yang pas',
  },
  'texts.recommend': { en: 'Recommended', th: 'แนะนำ', id: 'Pilihan' },
  'texts.selected_brands': { en: 'Selected Brands', th: 'แบรนด์แนะนำ', id: 'Brand pilihan' },
});

declare module '@/base/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
