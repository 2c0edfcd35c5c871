import { addTexts, type TextsOf } from '@/base/texts/table';

const texts = addTexts({
  'texts.ai_powered_health_protection': {
    en: 'AI-powered health protection',
    th: 'ดูแลสุขภาพด้วย AI',
    id: 'Jaga kesehatan dengan AI',
  },
});

declare module '@/base/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
