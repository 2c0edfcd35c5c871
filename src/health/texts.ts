import { addTexts, type TextsOf } from '@/base/texts/table';

const texts = addTexts({
  'buttons.delete': { en: 'Delete', th: 'ลบ', id: 'Hapus' },
  'buttons.update': { en: 'Update', th: 'อัปเดต', id: 'Perbarui' },

  // Days as the tools' lists name them
  'texts.today': { en: 'Today', th: 'วันนี้', id: 'Hari ini' },
  'texts.yesterday': { en: 'Yesterday', th: 'เมื่อวาน', id: 'Kemarin' },
});

declare module '@/base/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
