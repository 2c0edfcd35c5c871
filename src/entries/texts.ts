import { addTexts, type TextsOf } from '@/base/texts/table';

const texts = addTexts({
  'texts.all_categories': { en: 'All Categories', th: 'หมวดหมู่ทั้งหมด', id: 'Semua Kategori' },
  'buttons.map': { en: 'Map', th: 'แผนที่', id: 'Peta' },
  'buttons.list': { en: 'List', th: 'รายการ', id: 'Daftar' },
  'buttons.ask_ai': { en: 'Ask the AI assistant', th: 'ถามผู้ช่วย AI', id: 'Tanya asisten AI' },
  'buttons.ask_ai_unread': {
    en: 'Ask the AI assistant, %{count} unread',
    th: 'ถามผู้ช่วย AI มี %{count} ข้อความที่ยังไม่ได้อ่าน',
    id: 'Tanya asisten AI, %{count} belum dibaca',
  },
  'texts.sign_in_to_go_on': {
    en: 'Log in to continue',
    th: 'เข้าสู่ระบบเพื่อดำเนินการต่อ',
    id: 'Masuk untuk melanjutkan',
  },
});

declare module '@/base/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
