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
    id: 'Asisten Kesehatan Wanita Ruvo AI',
  },
  'texts.ruvo_ai_general_health_description': {
    en: 'Ruvo AI Health Assistant',
    th: 'Ruvo AI ผู้ช่วยสุขภาพ',
    id: 'Asisten Kesehatan Ruvo AI',
  },
  'texts.ruvo_ai_mental_wellness_description': {
    en: 'Ruvo AI Mental Wellness Assistant',
    th: 'Ruvo AI ผู้ช่วยดูแลใจ',
    id: 'Asisten Kesehatan Mental Ruvo AI',
  },
  'texts.ruvo_ai_nutrition_weight_description': {
    en: 'Ruvo AI Nutrition & Weight Assistant',
    th: 'Ruvo AI ผู้ช่วยโภชนาการและน้ำหนัก',
    id: 'Asisten Nutrisi & Berat Badan Ruvo AI',
  },
  'texts.ruvo_ai_pediatrics_description': {
    en: 'Ruvo AI Pediatric Health Assistant',
    th: 'Ruvo AI ผู้ช่วยสุขภาพเด็ก',
    id: 'Asisten Kesehatan Anak Ruvo AI',
  },
  'texts.ruvo_ai_skin_health_description': {
    en: 'Ruvo AI Skin Health Assistant',
    th: 'Ruvo AI ผู้ช่วยสุขภาพผิว',
    id: 'Asisten Kesehatan Kulit Ruvo AI',
  },
});

declare module '@/base/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
