import { addTexts, type TextsOf } from '@/base/texts/table';

const texts = addTexts({
  'prompts.ask_for_highlights': {
    en: 'Ask for details about various campaigns.',
    th: 'อยากทราบรายละเอียดแคมเปญต่าง ๆ',
    id: 'Saya ingin tahu lebih lanjut tentang berbagai promo.',
  },
});

declare module '@/base/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
