import { addSection, type TextsOf } from '@/base/texts/table';

const texts = addSection('drink_water_reminder', {
  'log_modal.add_cup_title': { en: 'Add Your Cup', th: 'เพิ่มแก้วของคุณ', id: 'Tambah Gelas Anda' },
  'log_modal.add_cup_subtitle': {
    en: 'Log it with one tap from now on',
    th: 'ครั้งต่อไปบันทึกได้ด้วยการแตะครั้งเดียว',
    id: 'Selanjutnya cukup sekali ketuk untuk mencatat',
  },
  'log_modal.add_cup_photo_placeholder': {
    en: 'Add Photo (Optional)',
    th: 'เพิ่มรูป (ไม่บังคับ)',
    id: 'Tambah Foto (Opsional)',
  },
  'log_modal.add_cup_size_placeholder': { en: 'Cup size', th: 'ขนาดแก้ว', id: 'Ukuran gelas' },
  'log_modal.add_cup_name_placeholder': {
    en: 'Cup name (optional)',
    th: 'ชื่อแก้ว (ไม่บังคับ)',
    id: 'Nama gelas (opsional)',
  },
  'log_modal.add_cup_save': { en: 'Save Cup', th: 'บันทึกแก้ว', id: 'Simpan Gelas' },
  'log_modal.default_cup_name': { en: 'Glass', th: 'แก้วน้ำ', id: 'Gelas' },
  'log_modal.invalid_size_title': { en: 'Invalid Size', th: 'ขนาดไม่ถูกต้อง', id: 'Ukuran Tidak Valid' },
  'log_modal.invalid_size_message': {
    en: 'Please enter a valid cup size greater than 0.',
    th: 'กรุณาใส่ขนาดแก้วที่มากกว่า 0',
    id: 'Masukkan ukuran gelas yang lebih besar dari 0.',
  },
  'log_modal.error_save_cup': {
    en: 'Failed to save cup. Please try again.',
    th: 'บันทึกแก้วไม่สำเร็จ กรุณาลองอีกครั้ง',
    id: 'Gelas gagal disimpan. Silakan coba lagi.',
  },

  'log_modal.photo_options_title': { en: 'Add Photo', th: 'เพิ่มรูป', id: 'Tambah Foto' },
  'log_modal.photo_option_camera': { en: 'Take Photo', th: 'ถ่ายรูป', id: 'Ambil Foto' },
  'log_modal.photo_option_gallery': { en: 'Choose from Gallery', th: 'เลือกจากคลังภาพ', id: 'Pilih dari Galeri' },
  'log_modal.camera_permission_title': { en: 'Camera Permission', th: 'สิทธิ์ใช้กล้อง', id: 'Izin Kamera' },
  'log_modal.camera_permission_denied': {
    en: 'Camera permission is required to take photos of your cups.',
    th: 'ต้องอนุญาตให้ใช้กล้องก่อน จึงจะถ่ายรูปแก้วของคุณได้',
    id: 'Izin kamera diperlukan untuk memotret gelas Anda.',
  },
  'log_modal.camera_permission_open_settings': { en: 'Open Settings', th: 'เปิดการตั้งค่า', id: 'Buka Pengaturan' },
  'log_modal.camera_requesting': {
    en: 'Requesting camera access...',
    th: 'กำลังขอใช้กล้อง...',
    id: 'Meminta akses kamera...',
  },
  'log_modal.camera_no_access': { en: 'Camera access denied', th: 'ใช้กล้องไม่ได้', id: 'Akses kamera ditolak' },
  'log_modal.error_camera': { en: 'Camera error', th: 'กล้องมีปัญหา', id: 'Kesalahan kamera' },
  'log_modal.error_camera_capture': {
    en: 'Failed to capture photo. Please try again.',
    th: 'ถ่ายรูปไม่สำเร็จ กรุณาลองอีกครั้ง',
    id: 'Foto gagal diambil. Silakan coba lagi.',
  },
});

declare module '@/base/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
