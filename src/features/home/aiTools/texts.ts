import { addTexts, type TextsOf } from '@/base/texts/table';

const texts = addTexts({
  'texts.ai_health_prevention': {
    en: 'Free AI Health Tools',
    th: 'เครื่องมือสุขภาพ AI ใช้ฟรี',
    id: 'Alat kesehatan AI gratis',
  },
  'texts.calorie_tracker': { en: 'Calorie Tracker', th: 'นับแคลอรี', id: 'Penghitung Kalori' },
  'texts.drink_water_reminder': { en: 'Water Reminder', th: 'เตือนดื่มน้ำ', id: 'Pengingat Minum' },
  'texts.spiritual_wellness': { en: 'Spiritual Wellness', th: 'ดูดวงเสริมใจ', id: 'Ketenangan Batin' },
  'texts.air_quality_tracker': { en: 'PM 2.5 Tracker', th: 'เช็กฝุ่น PM\u00a02.5', id: 'Pantau PM 2.5' },
  'texts.baby_cry_analyzer': { en: 'Baby Cry Analyzer', th: 'ทำไมลูกร้อง', id: 'Tangisan Bayi' },
  'texts.period_tracker': { en: 'Period Tracker', th: 'บันทึกรอบเดือน', id: 'Kalender Haid' },
  'texts.health_report_insights': {
    en: 'Health Report\nInsights',
    th: 'อ่านผล\nตรวจสุขภาพ',
    id: 'Baca\nHasil Tes',
  },
  'texts.face_skin_scanner': { en: 'Face Skin Scanner', th: 'สแกนผิวหน้า', id: 'Pemindai Kulit Wajah' },
  'texts.ruvo_chat_welcome_message': {
    en: 'Ask Ruvo AI Health Assistant – 24/7 & Free',
    th: 'ถาม Ruvo AI ผู้ช่วยสุขภาพ ได้ฟรี 24 ชม.',
    id: 'Tanya Ruvo, asisten kesehatan AI – gratis 24 jam',
  },
});

declare module '@/base/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
