import { addTexts, type TextsOf } from '@/base/texts/table';

const texts = addTexts({
  'texts.chat_with_ruvo': { en: 'Chat with Ruvo', th: 'คุยกับ Ruvo', id: 'Chat dengan Ruvo' },
  'texts.ehr_chat': { en: 'Health Report Insights', th: 'ผลตรวจสุขภาพของคุณ', id: 'Penjelasan Hasil Tes' },
  'texts.ehr_chat_description': {
    en: 'Understand your reports with Ruvo AI',
    th: 'เข้าใจผลตรวจไปกับ Ruvo AI',
    id: 'Pahami hasil tes Anda bersama Ruvo AI',
  },
  'texts.ruvo_ai_female_sexual_health_description': {
    en: 'Ruvo AI Women’s Health Assistant',
    th: 'Ruvo AI ผู้ช่วยสุขภาพผู้หญิง',
    id: 'Ruvo AI, asisten kesehatan wanita',
  },
  'texts.ruvo_ai_general_health_description': {
    en: 'Ruvo AI Health Assistant',
    th: 'Ruvo AI ผู้ช่วยสุขภาพ',
    id: 'Ruvo AI, asisten kesehatan',
  },
  'texts.ruvo_ai_mental_wellness_description': {
    en: 'Ruvo AI Mental Wellness Assistant',
    th: 'Ruvo AI ผู้ช่วยดูแลใจ',
    id: 'Ruvo AI, asisten kesehatan mental',
  },
  'texts.ruvo_ai_nutrition_weight_description': {
    en: 'Ruvo AI Nutrition & Weight Assistant',
    th: 'Ruvo AI ผู้ช่วยโภชนาการและน้ำหนัก',
    id: 'Ruvo AI, asisten nutrisi & berat badan',
  },
  'texts.ruvo_ai_pediatrics_description': {
    en: 'Ruvo AI Pediatric Health Assistant',
    th: 'Ruvo AI ผู้ช่วยสุขภาพเด็ก',
    id: 'Ruvo AI, asisten kesehatan anak',
  },
  'texts.ruvo_ai_skin_health_description': {
    en: 'Ruvo AI Skin Health Assistant',
    th: 'Ruvo AI ผู้ช่วยสุขภาพผิว',
    id: 'Ruvo AI, asisten kesehatan kulit',
  },
});

declare module '@/base/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
