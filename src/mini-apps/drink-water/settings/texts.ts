import { addSection, type TextsOf } from '@/base/texts/table';

const texts = addSection('drink_water_reminder', {
  'settings.subtitle': {
    en: 'Tell us about yourself, and we’ll work out how much you should drink',
    th: 'บอกเราเกี่ยวกับตัวคุณ แล้วเราจะคำนวณปริมาณน้ำที่ควรดื่มให้',
    id: 'Ceritakan tentang diri Anda, dan kami hitung kebutuhan minum Anda',
  },
  'settings.weight_section': { en: 'Weight', th: 'น้ำหนัก', id: 'Berat badan' },
  'settings.weight_placeholder': { en: 'Enter weight', th: 'ใส่น้ำหนัก', id: 'Masukkan berat badan' },
  'settings.weight_unit': { en: 'kg', th: 'กก.', id: 'kg' },
  'settings.optional_divider': {
    en: 'Optional for more accuracy',
    th: 'ไม่บังคับ แต่ช่วยให้แม่นยำขึ้น',
    id: 'Opsional, agar lebih akurat',
  },
  'settings.activity_section': { en: 'Activity Level', th: 'ระดับกิจกรรม', id: 'Tingkat Aktivitas' },
  'settings.environment_section': { en: 'Work Environment', th: 'สภาพแวดล้อมการทำงาน', id: 'Lingkungan Kerja' },
  'settings.reminders_divider': { en: 'Reminders', th: 'การเตือน', id: 'Pengingat' },
  'settings.notifications_label': { en: 'Push Notifications', th: 'การแจ้งเตือน', id: 'Notifikasi' },
  'settings.notifications_description': {
    en: 'We remind you to drink between 9:00 and 20:00 each day',
    th: 'เราจะเตือนให้คุณดื่มน้ำทุกวัน ระหว่าง 9:00 ถึง 20:00 น.',
    id: 'Kami mengingatkan Anda minum setiap hari antara pukul 9:00 dan 20:00',
  },
  'settings.save_button': { en: 'Save', th: 'บันทึก', id: 'Simpan' },
  'settings.saving_button': { en: 'Saving...', th: 'กำลังบันทึก...', id: 'Menyimpan...' },
  'settings.invalid_weight_title': { en: 'Invalid Weight', th: 'น้ำหนักไม่ถูกต้อง', id: 'Berat Badan Tidak Valid' },
  'settings.invalid_weight_message': {
    en: 'Please enter a valid weight.',
    th: 'กรุณาใส่น้ำหนักให้ถูกต้อง',
    id: 'Masukkan berat badan yang valid.',
  },
  'settings.error_title': { en: 'Error', th: 'เกิดข้อผิดพลาด', id: 'Terjadi Kesalahan' },
  'settings.error_message': {
    en: 'Failed to save settings. Please try again.',
    th: 'บันทึกการตั้งค่าไม่สำเร็จ กรุณาลองอีกครั้ง',
    id: 'Pengaturan gagal disimpan. Silakan coba lagi.',
  },

  'activity_levels.low': { en: 'Low', th: 'น้อย', id: 'Rendah' },
  'activity_levels.low_description': { en: 'Mostly sitting', th: 'นั่งเป็นส่วนใหญ่', id: 'Banyak duduk' },
  'activity_levels.moderate': { en: 'Moderate', th: 'ปานกลาง', id: 'Sedang' },
  'activity_levels.moderate_description': { en: 'Often on your feet', th: 'เดินหรือยืนบ่อย', id: 'Sering bergerak' },
  'activity_levels.high': { en: 'High', th: 'มาก', id: 'Tinggi' },
  'activity_levels.high_description': {
    en: 'Hard work or sport',
    th: 'ใช้แรงหรือเล่นกีฬา',
    id: 'Kerja berat atau olahraga',
  },
  'work_environments.indoor': { en: 'Indoor (AC)', th: 'ในอาคาร (ห้องแอร์)', id: 'Dalam ruangan (AC)' },
  'work_environments.outdoor': { en: 'Outdoor (Sun)', th: 'กลางแจ้ง (แดด)', id: 'Luar ruangan (terik)' },
});

declare module '@/base/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
