/*
 * Registers the words for choosing and comparing two photos in English, Thai and Indonesian. They
 * join the scanner's section, which other text files extend too, so a key here must not clash with
 * one of theirs.
 */
import { addSection, type TextsOf } from '@/base/texts/table';

const texts = addSection('face_skin_scanner', {
  pk_select_photo: { en: 'Select Photo', th: 'เลือกรูป', id: 'Pilih Foto' },
  pk_select_photo_message: {
    en: 'How would you like to add a photo?',
    th: 'อยากเพิ่มรูปอย่างไร',
    id: 'Bagaimana Anda ingin menambahkan foto?',
  },
  tap_to_add: { en: 'Tap to add', th: 'แตะเพื่อเพิ่ม', id: 'Ketuk untuk menambah' },

  pk_subtitle: {
    en: 'Compare skin conditions side by side with AI-powered analysis',
    th: 'เทียบสภาพผิวของสองคนทีละด้านด้วย AI',
    id: 'Bandingkan kondisi kulit berdampingan dengan analisis AI',
  },
  pk_detailed_comparison: { en: 'Detailed Comparison', th: 'ผลเปรียบเทียบละเอียด', id: 'Perbandingan Rinci' },
  pk_start_comparison: { en: 'Start Comparison', th: 'เริ่มเปรียบเทียบ', id: 'Mulai Perbandingan' },
  pk_comparison_failed: { en: 'Comparison Failed', th: 'เปรียบเทียบไม่สำเร็จ', id: 'Perbandingan Gagal' },
  pk_comparison_failed_message: {
    en: 'Unable to compare the images. Please try again.',
    th: 'เทียบรูปไม่สำเร็จ กรุณาลองอีกครั้ง',
    id: 'Gambar belum bisa dibandingkan. Silakan coba lagi.',
  },
});

/**
 * Merges the keys above into the shared table's type. A new text needs no second entry here to be
 * accepted as a key.
 */
declare module '@/base/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
