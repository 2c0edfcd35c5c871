import { addTexts, type TextsOf } from '@/base/texts/table';

const texts = addTexts({
  'buttons.calendar': { en: 'Calendar', th: 'ปฏิทิน', id: 'Kalender' },
  'texts.appointment': { en: 'Appointment', th: 'นัดหมาย', id: 'Janji temu' },
  'texts.blocked_permissions_calendar_message': {
    en: 'Access to the calendar has been blocked. Please enable calendar permissions in your device settings.',
    th: 'แอปเข้าถึงปฏิทินไม่ได้ กรุณาเปิดสิทธิ์ปฏิทินในการตั้งค่าโทรศัพท์',
    id: 'Akses ke kalender diblokir. Aktifkan izin kalender di pengaturan ponsel Anda.',
  },
  'texts.failed_add_to_calendar_reservation_message': {
    en: 'Failed to add the event to your calendar. Please try again.',
    th: 'เพิ่มนัดหมายลงปฏิทินไม่สำเร็จ กรุณาลองอีกครั้ง',
    id: 'Acara gagal ditambahkan ke kalender. Silakan coba lagi.',
  },
  'texts.success_add_to_calendar_reservation_message': {
    en: 'The appointment has been successfully added to your calendar.',
    th: 'เพิ่มนัดหมายลงในปฏิทินของคุณแล้ว',
    id: 'Janji temu sudah ditambahkan ke kalender Anda.',
  },
});

declare module '@/base/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
