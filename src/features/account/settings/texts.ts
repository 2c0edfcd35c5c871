import { addTexts, type TextsOf } from '@/base/texts/table';

const texts = addTexts({
  'buttons.language': { en: 'Language', th: 'ภาษา', id: 'Bahasa' },
  'buttons.location': { en: 'Location', th: 'ตำแหน่ง', id: 'Lokasi' },
  'buttons.notifications': { en: 'Notifications', th: 'การแจ้งเตือน', id: 'Notifikasi' },
  'buttons.personal_information': { en: 'Personal Information', th: 'ข้อมูลส่วนตัว', id: 'Data pribadi' },
  'texts.english': { en: 'English', th: 'อังกฤษ', id: 'Inggris' },
  'texts.indonesian': { en: 'Indonesian', th: 'อินโดนีเซีย', id: 'Indonesia' },
  'texts.thai': { en: 'Thai', th: 'ไทย', id: 'Thai' },
  'permissions.blocked': { en: 'Blocked', th: 'ถูกบล็อก', id: 'Diblokir' },
  'permissions.denied': { en: 'Denied', th: 'ไม่อนุญาต', id: 'Ditolak' },
  'permissions.granted': { en: 'Granted', th: 'อนุญาตแล้ว', id: 'Diizinkan' },
  'permissions.limited': { en: 'Limited', th: 'จำกัด', id: 'Terbatas' },
  'permissions.unavailable': { en: 'Unavailable', th: 'ใช้ไม่ได้', id: 'Tidak tersedia' },
});

declare module '@/base/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
