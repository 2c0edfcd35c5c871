import { addTexts, type TextsOf } from '@/base/texts/table';

const texts = addTexts({
  'texts.ruvo_ai_general_health': { en: 'General Health', th: 'สุขภาพทั่วไป', id: 'Kesehatan Umum' },
  'texts.ruvo_ai_female_sexual_health': { en: "Women's Health", th: 'สุขภาพผู้หญิง', id: 'Kesehatan Wanita' },
  'texts.ruvo_ai_skin_health': { en: 'Skin Health', th: 'ผิวพรรณ', id: 'Kesehatan Kulit' },
  'texts.ruvo_ai_mental_wellness': { en: 'Mental Wellness', th: 'สุขภาพใจ', id: 'Kesehatan Mental' },
  'texts.ruvo_ai_pediatrics': { en: 'Pediatrics', th: 'สุขภาพเด็ก', id: 'Kesehatan Anak' },
  'texts.ruvo_ai_nutrition_weight': { en: 'Nutrition & Weight', th: 'โภชนาการและน้ำหนัก', id: 'Gizi & Berat Badan' },
});

declare module '@/base/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
