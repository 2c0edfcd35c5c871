import { addTexts, type TextsOf } from '@/base/texts/table';

const texts = addTexts({
  'buttons.delete': { en: 'Delete', th: 'ลบ', id: 'Hapus' },
  'buttons.update': { en: 'Update', th: 'อัปเดต', id: 'Perbarui' },

  // Days in the tools' lists
  'texts.today': { en: 'Today', th: 'วันนี้', id: 'Hari ini' },
  'texts.yesterday': { en: 'Yesterday', th: 'เมื่อวาน', id: 'Kemarin' },

  // The settings of a tool
  'tool_settings.no_user_id': { en: 'No user ID found', th: 'ไม่พบรหัสผู้ใช้', id: 'ID pengguna tidak ditemukan' },
  'tool_settings.contact_support': {
    en: 'Contact Support & Product Feedback',
    th: 'ติดต่อเราและเสนอความคิดเห็น',
    id: 'Hubungi Kami & Beri Masukan',
  },
  'tool_settings.support_placeholder': {
    en: "XYZ isn't working properly...",
    th: 'XYZ ใช้งานไม่ได้...',
    id: 'XYZ tidak berfungsi dengan baik...',
  },
  'tool_settings.send_message': { en: 'Send Message', th: 'ส่งข้อความ', id: 'Kirim Pesan' },
  'tool_settings.sending': { en: 'Sending...', th: 'กำลังส่ง...', id: 'Mengirim...' },
  'tool_settings.empty_message': { en: 'Empty Message', th: 'ยังไม่มีข้อความ', id: 'Pesan Kosong' },
  'tool_settings.enter_message': {
    en: 'Please enter a message before sending.',
    th: 'กรุณาพิมพ์ข้อความก่อนส่ง',
    id: 'Tulis pesan dulu sebelum mengirim.',
  },
  'tool_settings.message_sent': { en: 'Message Sent!', th: 'ส่งข้อความแล้ว!', id: 'Pesan Terkirim!' },
  'tool_settings.message_sent_thanks': {
    en: 'Thank you for your feedback. Our team will review it shortly.',
    th: 'ขอบคุณสำหรับความคิดเห็น ทีมงานจะอ่านโดยเร็ว',
    id: 'Terima kasih atas masukan Anda. Tim kami akan segera membacanya.',
  },
  'tool_settings.send_failed': {
    en: 'Failed to send message. Please try again.',
    th: 'ส่งข้อความไม่สำเร็จ กรุณาลองอีกครั้ง',
    id: 'Gagal mengirim pesan. Silakan coba lagi.',
  },
  'tool_settings.danger_zone': { en: 'Danger Zone', th: 'โปรดระวัง', id: 'Perhatian' },
  'tool_settings.delete_all': {
    en: 'Delete All My Data',
    th: 'ลบข้อมูลทั้งหมดของฉัน',
    id: 'Hapus Semua Data Saya',
  },
  'tool_settings.deleting': { en: 'Deleting...', th: 'กำลังลบ...', id: 'Menghapus...' },
});

declare module '@/base/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
