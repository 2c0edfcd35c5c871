import { addSection, type TextsOf } from '@/base/texts/table';

const texts = addSection('period_tracker', {
  'examples.day2_heavier_flow': {
    en: 'Day 2 - Heavier flow. Taking it easy today.',
    th: 'วันที่สอง - ประจำเดือนมามากขึ้น วันนี้ขอพักสบาย ๆ',
    id: 'Hari ke-2 - Darah lebih banyak. Hari ini santai saja.',
  },
  'examples.period_started_cramps': {
    en: 'Period started! Light cramps, using heating pad.',
    th: 'ประจำเดือนมาแล้ว! ปวดท้องเล็กน้อย ใช้ถุงน้ำร้อนประคบ',
    id: 'Haid mulai! Sedikit kram, pakai bantal pemanas.',
  },
  'examples.bloated_craving_chocolate': {
    en: 'Bloated and craving chocolate. Period soon!',
    th: 'ท้องอืดและอยากกินช็อกโกแลต ประจำเดือนใกล้มาแล้ว!',
    id: 'Kembung dan ingin cokelat. Sebentar lagi haid!',
  },
  'examples.great_energy_walk': {
    en: 'Great energy today! Went for a long walk.',
    th: 'วันนี้สดชื่นมาก! ออกไปเดินเล่นนาน ๆ',
    id: 'Hari ini penuh energi! Jalan kaki cukup jauh.',
  },
  'examples.sex_protection': {
    en: 'Used protection. Tracking for family planning.',
    th: 'ป้องกันแล้ว จดไว้เพื่อวางแผนครอบครัว',
    id: 'Pakai pengaman. Dicatat untuk merencanakan keluarga.',
  },
  'examples.ovulation_twinge': {
    en: 'Mild twinge on left side - ovulation day!',
    th: 'เจ็บแปลบเบา ๆ ด้านซ้าย - วันไข่ตก!',
    id: 'Sedikit nyeri di sisi kiri - hari ovulasi!',
  },
  'examples.fertile_discharge': {
    en: 'Clear, stretchy discharge. Feeling energetic!',
    th: 'ตกขาวใสและยืดได้ รู้สึกกระปรี้กระเปร่า!',
    id: 'Keputihan bening dan elastis. Terasa bersemangat!',
  },
});

declare module '@/base/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
