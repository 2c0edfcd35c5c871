import { addTexts, type TextsOf } from '@/base/texts/table';

const texts = addTexts({
  'buttons.about_assistant': { en: 'About this service', th: 'เกี่ยวกับบริการนี้', id: 'Tentang layanan ini' },
  'texts.always_consult_your_doctor': {
    en: 'Always consult your doctor for medical advice',
    th: 'ปรึกษาแพทย์ทุกครั้งเพื่อคำแนะนำทางการแพทย์',
    id: 'Selalu konsultasikan dengan dokter untuk saran medis',
  },
  'texts.for_mental_health_support_call': {
    en: 'or the mental health hotline at',
    th: 'หรือสายด่วนสุขภาพจิต โทร.',
    id: 'atau layanan kesehatan jiwa di',
  },
  'texts.in_case_of_emergency_in_thailand_call': {
    en: 'Ruvo is an AI that helps answer general health questions; it is not a real doctor. Therefore, if you have any abnormal symptoms, don’t forget to consult your doctor. \n\nIn case of emergency or if you need immediate help, please contact the National Institute for Emergency Medicine at',
    th: 'Ruvo เป็น AI ที่ช่วยตอบคำถามสุขภาพทั่วไป ไม่ใช่แพทย์จริง ถ้ามีอาการผิดปกติ อย่าลืมปรึกษาแพทย์\n\nกรณีฉุกเฉินหรือต้องการความช่วยเหลือทันที ติดต่อสถาบันการแพทย์ฉุกเฉินแห่งชาติ โทร.',
    id: 'Ruvo adalah AI yang membantu menjawab pertanyaan kesehatan umum, bukan dokter sungguhan. Bila ada gejala yang tidak biasa, jangan lupa periksa ke dokter.\n\nDalam keadaan darurat atau bila butuh bantuan segera, hubungi ambulans di nomor',
  },
});

declare module '@/base/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
