import { addSection, type TextsOf } from '@/base/texts/table';

const texts = addSection('spiritual_wellness', {
  'tarot.generating.title': {
    en: 'Searching spiritual destiny...',
    th: 'กำลังค้นหาชะตาของคุณ...',
    id: 'Menelusuri takdir Anda...',
  },
  'tarot.generating.message': {
    en: 'Generating your personalized reading may take about 30 seconds. Please do not close this page or lock your device',
    th: 'การเขียนคำทำนายเฉพาะคุณอาจใช้เวลาราว 30 วินาที กรุณาอย่าปิดหน้านี้หรือล็อกหน้าจอ',
    id: 'Menulis ramalan khusus untuk Anda bisa memakan waktu sekitar 30 detik. Mohon jangan tutup halaman ini atau kunci layar',
  },
});

declare module '@/base/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
