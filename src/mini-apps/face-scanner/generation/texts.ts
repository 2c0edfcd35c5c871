/*
 * Adds the scanner's shared texts to the app's text table, each in English, Thai and Indonesian.
 * Components read them by their short key through `useI18n('face_skin_scanner')`, while the
 * notices in `useGeneration` use the full key, such as `face_skin_scanner.kept_in_history`. A
 * renamed key must therefore be changed in both forms.
 */
import { addSection, type TextsOf } from '@/base/texts/table';

const texts = addSection('face_skin_scanner', {
  error_no_credits: { en: 'Analysis Failed', th: 'วิเคราะห์ไม่สำเร็จ', id: 'Analisis Gagal' },
  error_no_credits_message: {
    en: "You don't have enough credits to complete this analysis. Please check the Settings menu for more details.",
    th: 'เครดิตของคุณไม่พอสำหรับการวิเคราะห์นี้ ดูรายละเอียดได้ที่เมนูตั้งค่า',
    id: 'Kredit Anda tidak cukup untuk analisis ini. Lihat rinciannya di menu Pengaturan.',
  },
  kept_in_history: { en: 'Your Result Is Ready', th: 'ผลลัพธ์ของคุณพร้อมแล้ว', id: 'Hasil Anda Sudah Siap' },
  kept_in_history_message: {
    en: 'It didn’t reach this page, but it is kept for you: open Settings, then History. You need no further credit.',
    th: 'ผลลัพธ์มาไม่ถึงหน้านี้ แต่เก็บไว้ให้คุณแล้ว เปิดการตั้งค่า แล้วเลือกประวัติ โดยไม่ต้องใช้เครดิตเพิ่ม',
    id: 'Hasilnya tidak sampai ke halaman ini, tetapi tersimpan untuk Anda: buka Pengaturan, lalu Riwayat. Tidak perlu kredit lagi.',
  },
  single_scan_take_photo: { en: 'Take a Photo', th: 'ถ่ายรูป', id: 'Ambil Foto' },
  single_scan_choose_gallery: { en: 'Choose from Gallery', th: 'เลือกจากคลังภาพ', id: 'Pilih dari Galeri' },
  photo_failed: {
    en: 'This photo can’t be opened. Please choose another one.',
    th: 'เปิดรูปนี้ไม่ได้ กรุณาเลือกรูปอื่น',
    id: 'Foto ini tidak bisa dibuka. Silakan pilih foto lain.',
  },
  save_button: { en: 'Save', th: 'บันทึก', id: 'Simpan' },
  saving: { en: 'Saving...', th: 'กำลังบันทึก...', id: 'Menyimpan...' },
  share_button: { en: 'Share', th: 'แชร์', id: 'Bagikan' },
  sharing: { en: 'Sharing...', th: 'กำลังแชร์...', id: 'Membagikan...' },
});

/**
 * Merges the type of the texts above into `TextTable`, so a new text needs no second declaration.
 * This exists for the type checker alone: at run time it is the call of `addSection`, made when
 * this module loads, that adds the texts.
 */
declare module '@/base/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
