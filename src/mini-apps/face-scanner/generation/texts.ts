import { addTexts, type TextsOf } from '@/base/texts/table';

const texts = addTexts({
  'face_skin_scanner.error_no_credits': { en: 'Analysis Failed', th: 'วิเคราะห์ไม่สำเร็จ', id: 'Analisis Gagal' },
  'face_skin_scanner.error_no_credits_message': {
    en: "You don't have enough credits to complete this analysis. Please check the Settings menu for more details.",
    th: 'เครดิตของคุณไม่พอสำหรับการวิเคราะห์นี้ ดูรายละเอียดได้ที่เมนูตั้งค่า',
    id: 'Kredit Anda tidak cukup untuk analisis ini. Lihat rinciannya di menu Pengaturan.',
  },
});

declare module '@/base/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
