import { addTexts, type TextsOf } from '@/base/texts/table';

/** Days as the tools' lists name them. */
const texts = addTexts({
  'texts.today': { en: 'Today', th: 'วันนี้', id: 'Hari ini' },
  'texts.yesterday': { en: 'Yesterday', th: 'เมื่อวาน', id: 'Kemarin' },
});

declare module '@/base/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
