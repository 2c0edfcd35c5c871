import { addSection, type TextsOf } from '@/base/texts/table';

const texts = addSection('drink_water_reminder', {
  title: { en: 'Water Reminder', th: 'เตือนดื่มน้ำ', id: 'Pengingat Minum' },
  settings_title: { en: 'Settings', th: 'การตั้งค่า', id: 'Pengaturan' },
  loading_data: {
    en: 'Loading your hydration data...',
    th: 'กำลังโหลดข้อมูลการดื่มน้ำของคุณ...',
    id: 'Memuat data minum Anda...',
  },
  log_drink: { en: 'Log a drink', th: 'บันทึกการดื่มน้ำ', id: 'Catat minuman' },
  ml_consumed: { en: 'ml consumed', th: 'มล. ที่ดื่มแล้ว', id: 'ml diminum' },
  ml_target: { en: 'ml target', th: 'มล. เป้าหมาย', id: 'ml target' },
  progress: { en: 'progress', th: 'ความคืบหน้า', id: 'kemajuan' },
  last_7_days: { en: 'Last 7 Days', th: '7 วันที่ผ่านมา', id: '7 Hari Terakhir' },
  daily_water_intake_ml: { en: 'Daily water intake (ml)', th: 'ปริมาณน้ำที่ดื่มต่อวัน (มล.)', id: 'Asupan air harian (ml)' },
  no_data: { en: 'No data', th: 'ยังไม่มีข้อมูล', id: 'Belum ada data' },
  start_logging: { en: 'Start logging', th: 'เริ่มบันทึกได้เลย', id: 'Mulai mencatat' },
  daily_intake: { en: 'Daily Intake', th: 'ดื่มต่อวัน', id: 'Asupan Harian' },
  target_ml: { en: 'Target: %{ml} ml', th: 'เป้าหมาย: %{ml} มล.', id: 'Target: %{ml} ml' },
  did_you_know: { en: 'Did You Know?', th: 'รู้หรือไม่', id: 'Tahukah Anda?' },

  'hydration_status.goal_achieved_description': {
    en: 'Goal reached! Your body says thank you.',
    th: 'ครบเป้าแล้ว! ร่างกายของคุณฝากขอบคุณ',
    id: 'Target tercapai! Tubuh Anda berterima kasih.',
  },
  'hydration_status.almost_there_description': {
    en: 'Almost there: one or two glasses to go!',
    th: 'ใกล้ถึงแล้ว อีกแค่แก้วสองแก้ว!',
    id: 'Hampir sampai: tinggal satu dua gelas!',
  },
  'hydration_status.halfway_description': {
    en: 'More than halfway. Keep on sipping!',
    th: 'เกินครึ่งทางแล้ว จิบต่อไปเรื่อย ๆ นะ!',
    id: 'Lebih dari separuh jalan. Terus minum!',
  },
  'hydration_status.getting_started_description': {
    en: 'A good start. Have another glass soon!',
    th: 'เริ่มต้นได้ดี อีกสักพักดื่มเพิ่มอีกแก้วนะ!',
    id: 'Awal yang baik. Segera minum segelas lagi!',
  },
  'hydration_status.need_more_water_description': {
    en: 'Your body is thirsty. Time for a glass of water!',
    th: 'ร่างกายของคุณกำลังกระหาย ดื่มน้ำสักแก้วกันเถอะ!',
    id: 'Tubuh Anda haus. Saatnya minum segelas air!',
  },
});

declare module '@/base/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
