import { addTexts, type TextsOf } from '@/base/texts/table';

const texts = addTexts({
  'prompts.ask_for_brand': {
    en: 'I’d like to ask about brand %{name}',
    th: 'อยากสอบถามเกี่ยวกับแบรนด์ %{name}',
    id: 'Saya ingin bertanya tentang brand %{name}',
  },
  'texts.about_brand': { en: 'About brand', th: 'เกี่ยวกับแบรนด์', id: 'Tentang brand' },
});

declare module '@/base/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
