import { addSection, type TextsOf } from '@/base/texts/table';

const texts = addSection('drink_water_reminder', {
  'log_modal.title': { en: 'Log Water Intake', th: 'บันทึกการดื่มน้ำ', id: 'Catat Asupan Air' },
  'log_modal.subtitle': { en: 'How much did you drink?', th: 'คุณดื่มน้ำไปเท่าไร', id: 'Berapa banyak yang Anda minum?' },
  'log_modal.unit_ml': { en: 'ml', th: 'มล.', id: 'ml' },
  'log_modal.quick_add_title': { en: 'Quick Add', th: 'เพิ่มด่วน', id: 'Tambah Cepat' },
  'log_modal.quick_add_subtitle': {
    en: 'Tap to log, long press to delete',
    th: 'แตะเพื่อบันทึก กดค้างเพื่อลบ',
    id: 'Ketuk untuk mencatat, tekan lama untuk menghapus',
  },
  'log_modal.default_ruvo_cup_name': { en: "Ruvo's Mug", th: 'แก้วของ Ruvo', id: 'Mug Ruvo' },
  'log_modal.cup_emoji': { en: '🥤', th: '🥤', id: '🥤' },
  'log_modal.add_cup': { en: 'Add cup', th: 'เพิ่มแก้ว', id: 'Tambah gelas' },
  'log_modal.popular_sizes_title': { en: 'Popular Sizes', th: 'ขนาดยอดนิยม', id: 'Ukuran Populer' },
  'log_modal.custom_amount_title': { en: 'Custom Amount', th: 'กำหนดปริมาณเอง', id: 'Jumlah Lain' },
  'log_modal.custom_amount_placeholder': { en: 'Enter amount', th: 'ใส่ปริมาณ', id: 'Masukkan jumlah' },
  'log_modal.log_water_button': { en: 'Log Water', th: 'บันทึกน้ำ', id: 'Catat Air' },
  'log_modal.confirm_title': {
    en: "Add to Today's Intake?",
    th: 'เพิ่มในปริมาณน้ำของวันนี้ไหม',
    id: 'Tambahkan ke asupan hari ini?',
  },
  'log_modal.confirm_add': { en: 'Add', th: 'เพิ่ม', id: 'Tambah' },
  'log_modal.invalid_amount_title': { en: 'Invalid Amount', th: 'ปริมาณไม่ถูกต้อง', id: 'Jumlah Tidak Valid' },
  'log_modal.invalid_amount_message': {
    en: 'Please enter a valid amount greater than 0.',
    th: 'กรุณาใส่ปริมาณที่มากกว่า 0',
    id: 'Masukkan jumlah yang lebih besar dari 0.',
  },
  'log_modal.error_log_title': { en: 'Error', th: 'เกิดข้อผิดพลาด', id: 'Terjadi Kesalahan' },
  'log_modal.error_log_message': {
    en: 'Failed to log water intake. Please try again.',
    th: 'บันทึกการดื่มน้ำไม่สำเร็จ กรุณาลองอีกครั้ง',
    id: 'Asupan air gagal dicatat. Silakan coba lagi.',
  },
  'log_modal.delete_cup_title': { en: 'Delete Cup', th: 'ลบแก้ว', id: 'Hapus Gelas' },
  'log_modal.delete_cup_message': {
    en: 'Are you sure you want to delete "%{cupName}"?',
    th: 'ต้องการลบ "%{cupName}" ใช่ไหม',
    id: 'Yakin ingin menghapus "%{cupName}"?',
  },
  'log_modal.error_delete_cup': {
    en: 'Failed to delete cup. Please try again.',
    th: 'ลบแก้วไม่สำเร็จ กรุณาลองอีกครั้ง',
    id: 'Gelas gagal dihapus. Silakan coba lagi.',
  },
});

declare module '@/base/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
