import { addSection, type TextsOf } from '@/base/texts/table';

/** Texts that several of the tracker's windows share. */
const texts = addSection('period_tracker', {
  title: { en: 'Period Tracker', th: 'บันทึกรอบเดือน', id: 'Kalender Haid' },
  tomorrow: { en: 'Tomorrow', th: 'พรุ่งนี้', id: 'Besok' },
  save: { en: 'Save', th: 'บันทึก', id: 'Simpan' },
  saving: { en: 'Saving...', th: 'กำลังบันทึก...', id: 'Menyimpan...' },
  have_questions: {
    en: 'Have Female & Sexual Health Questions?',
    th: 'มีคำถามเรื่องสุขภาพผู้หญิงและสุขภาพทางเพศไหม',
    id: 'Ada pertanyaan soal kesehatan wanita & seksual?',
  },
  ask_assistant: {
    en: 'Ask Ruvo AI Health Assistant for Free',
    th: 'ถาม Ruvo AI ผู้ช่วยสุขภาพ ฟรี',
    id: 'Tanya Asisten Kesehatan Ruvo AI Gratis',
  },
  success: { en: 'Success', th: 'สำเร็จ', id: 'Berhasil' },
  'errors.generic': {
    en: 'Something went wrong. Please try again.',
    th: 'เกิดข้อผิดพลาด กรุณาลองอีกครั้ง',
    id: 'Terjadi kesalahan. Silakan coba lagi.',
  },

  'entry_types.period': { en: 'Period Day', th: 'วันมีประจำเดือน', id: 'Hari Haid' },
  'entry_types.sex': { en: 'Sex Activity', th: 'มีเพศสัมพันธ์', id: 'Aktivitas Seksual' },
  'entry_types.mood': { en: 'Mood', th: 'อารมณ์', id: 'Suasana Hati' },
  'entry_types.diary': { en: 'Diary Entry', th: 'ไดอารี', id: 'Catatan Harian' },
  'entry_types.ovulation': { en: 'Ovulation', th: 'วันไข่ตก', id: 'Ovulasi' },
  'entry_types.fertile': { en: 'Fertile', th: 'ช่วงตั้งครรภ์ง่าย', id: 'Masa Subur' },
  'entry_types.pms': { en: 'PMS', th: 'อาการก่อนมีประจำเดือน (PMS)', id: 'PMS' },
  'entry_types.discharge_analysis': { en: 'Discharge Analysis', th: 'ผลวิเคราะห์ตกขาว', id: 'Analisis Keputihan' },

  'entry_details.prediction_badge': { en: 'Prediction', th: 'คาดการณ์', id: 'Prediksi' },
  'entry_details.prediction_notice': {
    en: 'Click to confirm or add details.',
    th: 'แตะเพื่อยืนยันหรือเพิ่มรายละเอียด',
    id: 'Ketuk untuk mengonfirmasi atau menambah detail.',
  },
  'entry_details.delete_confirm_title': { en: 'Delete Log', th: 'ลบบันทึก', id: 'Hapus Catatan' },
  'entry_details.delete_confirm_message': {
    en: 'Are you sure you want to delete this entry? This action cannot be undone.',
    th: 'ต้องการลบบันทึกนี้ใช่ไหม ลบแล้วจะเรียกคืนไม่ได้',
    id: 'Yakin ingin menghapus catatan ini? Tindakan ini tidak bisa dibatalkan.',
  },
  'entry_details.no': { en: 'No', th: 'ไม่', id: 'Tidak' },
  'entry_details.yes': { en: 'Yes', th: 'ใช่', id: 'Ya' },
  'day_details.example_badge': { en: 'Example', th: 'ตัวอย่าง', id: 'Contoh' },
  'day_details.add_entry': { en: 'Log Another Entry', th: 'เพิ่มบันทึกอีก', id: 'Tambah Catatan Lain' },
  'settings.title': { en: 'Settings', th: 'การตั้งค่า', id: 'Pengaturan' },
});

declare module '@/base/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
