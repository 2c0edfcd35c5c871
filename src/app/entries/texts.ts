import { addTexts, type TextsOf } from '@/app/texts/table';

const texts = addTexts({
  'buttons.ask_ai': { en: 'Ask the AI assistant', th: 'ถามผู้ช่วย AI', id: 'Tanya asisten AI' },
});

declare module '@/app/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
