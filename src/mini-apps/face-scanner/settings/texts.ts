import { addSection, type TextsOf } from '@/base/texts/table';

const texts = addSection('face_skin_scanner', {
  settings_title: { en: 'Settings', th: 'การตั้งค่า', id: 'Pengaturan' },
  settings_tab_general: { en: 'General', th: 'ทั่วไป', id: 'Umum' },
  settings_tab_history: { en: 'History', th: 'ประวัติ', id: 'Riwayat' },

  settings_credits: { en: 'Credits', th: 'เครดิต', id: 'Kredit' },
  settings_available_credits: { en: 'Available Credits', th: 'เครดิตที่ใช้ได้', id: 'Kredit Tersedia' },
  settings_test_user: { en: 'Test User', th: 'ผู้ใช้ทดสอบ', id: 'Pengguna Uji' },
  settings_unlimited: { en: 'Unlimited', th: 'ไม่จำกัด', id: 'Tanpa Batas' },
  settings_test_user_desc: {
    en: 'You have unlimited credits for testing.',
    th: 'คุณมีเครดิตไม่จำกัดสำหรับการทดสอบ',
    id: 'Anda punya kredit tanpa batas untuk pengujian.',
  },
  settings_credits_reset: {
    en: 'Resets on 1st of {{date}}',
    th: 'รีเซ็ตวันที่ 1 {{date}}',
    id: 'Diatur ulang tanggal 1 {{date}}',
  },
  settings_credits_reset_monthly: {
    en: 'Credits reset monthly',
    th: 'เครดิตรีเซ็ตทุกเดือน',
    id: 'Kredit diatur ulang setiap bulan',
  },
  settings_credits_info: {
    en: 'Each generation uses 1 credit. You get 30 free credits every month!',
    th: 'สร้างผลลัพธ์แต่ละครั้งใช้ 1 เครดิต รับฟรี 30 เครดิตทุกเดือน!',
    id: 'Setiap hasil memakai 1 kredit. Anda mendapat 30 kredit gratis setiap bulan!',
  },

  settings_support_desc: {
    en: 'Found a bug, or does something not work as it should? Tell us. Ideas for the product are welcome too.',
    th: 'เจอข้อผิดพลาด หรือมีอะไรใช้งานไม่ได้ บอกเราได้เลย อยากให้มีอะไรเพิ่มก็เสนอมาได้เช่นกัน',
    id: 'Menemukan bug atau ada yang tidak berfungsi? Beri tahu kami. Ide untuk produk ini juga kami tunggu.',
  },

  settings_danger_desc: {
    en: 'Once you delete your data, there is no going back. This will permanently remove all your scan results, comparisons, baby predictions, future self, and gender swap generations.',
    th: 'ลบแล้วกู้คืนไม่ได้ ผลสแกน ผลเปรียบเทียบ ภาพทำนายหน้าลูก ภาพตัวคุณในอนาคต และภาพสลับเพศทั้งหมดจะถูกลบถาวร',
    id: 'Data yang sudah dihapus tidak bisa dikembalikan. Semua hasil pindai, perbandingan, prediksi bayi, diri masa depan, dan tukar gender Anda akan hilang selamanya.',
  },
  settings_delete_all_title: { en: 'Delete All Data?', th: 'ลบข้อมูลทั้งหมดหรือไม่', id: 'Hapus Semua Data?' },
  settings_delete_all_message: {
    en: 'This will permanently delete all your scan history, comparison results, and AI-generated images. This action cannot be undone.',
    th: 'ประวัติการสแกน ผลเปรียบเทียบ และภาพจาก AI ทั้งหมดของคุณจะถูกลบถาวร และกู้คืนไม่ได้',
    id: 'Semua riwayat pindai, hasil perbandingan, dan gambar buatan AI Anda akan dihapus selamanya dan tidak bisa dikembalikan.',
  },
  settings_data_deleted: { en: 'Data Deleted', th: 'ลบข้อมูลแล้ว', id: 'Data Dihapus' },
  settings_data_deleted_message: {
    en: 'All your Face Scanner data has been deleted.',
    th: 'ลบข้อมูลสแกนใบหน้าทั้งหมดของคุณแล้ว',
    id: 'Semua data Pemindai Wajah Anda sudah dihapus.',
  },
  settings_delete_failed: {
    en: 'Failed to delete data. Please try again.',
    th: 'ลบข้อมูลไม่สำเร็จ กรุณาลองอีกครั้ง',
    id: 'Data gagal dihapus. Silakan coba lagi.',
  },
});

declare module '@/base/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
