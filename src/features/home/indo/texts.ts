import { addTexts, type TextsOf } from '@/base/texts/table';

const texts = addTexts({
  'texts.start_taking_care_about_yourself': {
    en: 'Start taking care of\nyour health with',
    th: 'เริ่มดูแลสุขภาพ\nของคุณไปกับ',
    id: 'Mulai jaga kesehatan\nAnda dengan',
  },
  'texts.ai_health_protection': { en: 'AI Health Protection', th: 'ดูแลสุขภาพด้วย AI', id: 'Penjaga Kesehatan AI' },
  'texts.air_quality': { en: 'Air Quality', th: 'คุณภาพอากาศ', id: 'Kualitas Udara' },
});

declare module '@/base/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
