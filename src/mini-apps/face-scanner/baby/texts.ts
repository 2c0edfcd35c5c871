/*
 * Adds the baby generator's texts in English, Thai and Indonesian to the shared table, and extends
 * the table's type to match. The module has to be imported for its texts to be added, as
 * `addSection` runs when it loads.
 */
import { addSection, type TextsOf } from '@/base/texts/table';

/**
 * The section name comes before each key elsewhere, as in "face_skin_scanner.baby_saved_message".
 * The `%{gender}` in that text is filled from `savedMessageFacts`, so the name must stay the same
 * in all three languages.
 */
const texts = addSection('face_skin_scanner', {
  baby_generate: { en: 'Generate Baby', th: 'สร้างภาพลูก', id: 'Buat Bayi' },
  baby_generation_failed: { en: 'Generation Failed', th: 'สร้างภาพไม่สำเร็จ', id: 'Gambar Belum Jadi' },
  baby_generation_failed_message: {
    en: 'Unable to generate the baby image. Please try again.',
    th: 'สร้างภาพจากรูปทั้งสองไม่สำเร็จ กรุณาลองอีกครั้ง',
    id: 'Kedua foto belum bisa dijadikan gambar. Silakan coba lagi.',
  },
  baby_result_ready: { en: 'Baby Prediction Ready', th: 'ภาพทำนายหน้าลูกพร้อมแล้ว', id: 'Prediksi Bayi Siap' },
  baby_result_subtitle: {
    en: "Here's what your little one might look like at 1-2 years old!",
    th: 'ลูกน้อยของคุณอาจหน้าตาแบบนี้ตอนอายุ 1-2 ขวบ!',
    id: 'Beginilah kira-kira si kecil di usia 1-2 tahun!',
  },
  baby_boy_short: { en: 'Boy', th: 'ชาย', id: 'Laki-laki' },
  baby_girl_short: { en: 'Girl', th: 'หญิง', id: 'Perempuan' },
  baby_generation_failed_short: { en: 'Generation failed', th: 'สร้างภาพไม่สำเร็จ', id: 'Gagal dibuat' },
  error_no_image: { en: 'No image available.', th: 'ไม่มีภาพ', id: 'Gambar tidak tersedia.' },
  baby_try_another: { en: 'Try Another', th: 'ลองอีกคู่', id: 'Coba Lagi' },
  baby_saved_message: {
    en: 'Your AI %{gender} image has been saved to your photo gallery.',
    th: 'บันทึกภาพลูก (%{gender}) ไว้ในคลังภาพแล้ว',
    id: 'Gambar bayi (%{gender}) sudah ada di galeri.',
  },
});

/**
 * Interfaces of the same name merge, so this adds the keys above to `TextTable` without a change
 * to the table's own module.
 */
declare module '@/base/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
