import { addTexts, type TextsOf } from '@/base/texts/table';

const texts = addTexts({
  'buttons.cancel_no': { en: 'No', th: 'ไม่', id: 'Tidak' },
  'buttons.delete_now': { en: 'Delete Now', th: 'ลบเลย', id: 'Hapus sekarang' },
  'texts.action_can_not_be_undone': {
    en: 'This action cannot be undone',
    th: 'ลบแล้วเรียกคืนไม่ได้',
    id: 'Tindakan ini tidak bisa dibatalkan',
  },
  'texts.choose_health_report_upload_method': {
    en: 'Choose health report upload method',
    th: 'เลือกวิธีส่งผลตรวจสุขภาพ',
    id: 'Pilih cara mengunggah hasil tes',
  },
  'texts.delete_chat': { en: 'Delete this chatroom?', th: 'ลบห้องแชทนี้ไหม', id: 'Hapus ruang chat ini?' },
  'texts.error_failed_delete_chat': {
    en: 'Failed to delete chat. Please try again.',
    th: 'ลบแชทไม่สำเร็จ กรุณาลองอีกครั้ง',
    id: 'Gagal menghapus chat. Silakan coba lagi.',
  },
  'texts.reading_tests_results': { en: 'Reading the test results', th: 'กำลังอ่านผลตรวจ', id: 'Membaca hasil tes' },
  'texts.reading_tests_results_description': {
    en: 'Reading may take about 15 seconds. Please do not close the app or lock your screen.',
    th: 'ใช้เวลาประมาณ 15 วินาที กรุณาอย่าปิดแอปหรือล็อกหน้าจอ',
    id: 'Perlu sekitar 15 detik. Jangan tutup aplikasi atau kunci layar Anda.',
  },
  'texts.welcome_ruvo_ehr_analyser': {
    en: 'Welcome to Ruvo AI health report analysis mini app.',
    th: 'ยินดีต้อนรับสู่ Ruvo AI ผู้ช่วยอ่านผลตรวจสุขภาพ',
    id: 'Selamat datang di Ruvo AI, pembaca hasil tes kesehatan Anda.',
  },
  'texts.welcome_ruvo_ehr_analyser_description': {
    en: 'Please photograph each page of the document one at a time in a well-lit area so that Ruvo AI can read the results accurately.',
    th: 'ถ่ายเอกสารทีละหน้าในที่สว่าง เพื่อให้ Ruvo AI อ่านผลได้แม่นยำ',
    id: 'Foto setiap halaman satu per satu di tempat terang agar Ruvo AI dapat membaca hasilnya dengan tepat.',
  },
});

declare module '@/base/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
