import { addTexts, type TextsOf } from '@/base/texts/table';

const texts = addTexts({
  'buttons.choose_photo': { en: 'Choose a photo', th: 'เลือกรูปภาพ', id: 'Pilih foto' },
  'buttons.enable_now': { en: 'Enable Now', th: 'เปิดใช้งานเลย', id: 'Aktifkan' },
  'buttons.flash': { en: 'Flash', th: 'แฟลช', id: 'Lampu kilat' },
  'buttons.got_it': { en: 'Got it', th: 'เข้าใจแล้ว', id: 'Mengerti' },
  'buttons.near_me': { en: 'Near Me', th: 'ใกล้ฉัน', id: 'Dekat saya' },
  'buttons.open_permission_settings': {
    en: 'Open permission settings',
    th: 'เปิดการตั้งค่าสิทธิ์',
    id: 'Buka pengaturan izin',
  },
  'buttons.refresh_permissions': { en: 'Refresh permissions', th: 'ตรวจสอบสิทธิ์อีกครั้ง', id: 'Periksa izin lagi' },
  'buttons.take_photo': { en: 'Take photo', th: 'ถ่ายรูป', id: 'Ambil foto' },
  // The Thai and the Indonesian text also fit the location, for which the same button is used.
  'buttons.turn_off_notifications': { en: 'Turn off notifications', th: 'ปิดใช้งาน', id: 'Matikan' },
  'permissions.allow_location': { en: 'Allow Geolocation', th: 'อนุญาตให้ใช้ตำแหน่ง', id: 'Izinkan lokasi' },
  'permissions.allow_notifications': {
    en: 'Allow Tavoro to access your notifications?',
    th: 'อนุญาตให้ Tavoro ส่งการแจ้งเตือนถึงคุณไหม',
    id: 'Izinkan Tavoro mengirimi Anda notifikasi?',
  },
  'permissions.calendar_description': {
    en: 'Allow Tavoro to access your calendar?',
    th: 'อนุญาตให้ Tavoro เข้าถึงปฏิทินของคุณไหม',
    id: 'Izinkan Tavoro mengakses kalender Anda?',
  },
  'permissions.calendar_title': {
    en: 'Tavoro requires access to read your calendar',
    th: 'Tavoro จำเป็นต้องอ่านปฏิทินของคุณ',
    id: 'Tavoro perlu membaca kalender Anda',
  },
  'permissions.calendar_write_title': {
    en: 'Tavoro requires access to write to your calendar',
    th: 'Tavoro จำเป็นต้องเพิ่มรายการในปฏิทินของคุณ',
    id: 'Tavoro perlu menambahkan acara ke kalender Anda',
  },
  'permissions.gallery_blocked': {
    en: 'Media gallery permission was blocked',
    th: 'สิทธิ์เข้าถึงคลังภาพถูกปิดอยู่',
    id: 'Izin akses galeri diblokir',
  },
  'permissions.geolocation_access': {
    en: 'Tavoro requires access to your geolocation',
    th: 'Tavoro จำเป็นต้องเข้าถึงตำแหน่งของคุณ',
    id: 'Tavoro memerlukan akses ke lokasi Anda',
  },
  'permissions.go_to_phone_settings_to_enable_camera': {
    en: 'Please go to your phone settings to allow this app to use the camera',
    th: 'กรุณาไปที่การตั้งค่าโทรศัพท์เพื่ออนุญาตให้แอปนี้ใช้กล้อง',
    id: 'Buka pengaturan ponsel untuk mengizinkan aplikasi ini memakai kamera',
  },
  'permissions.notifications_access': {
    en: 'Tavoro requires access to your notifications',
    th: 'Tavoro ขออนุญาตส่งการแจ้งเตือนถึงคุณ',
    id: 'Tavoro memerlukan izin untuk mengirimi Anda notifikasi',
  },
  'permissions.permission_error': { en: 'Permission error', th: 'ยังไม่ได้รับอนุญาต', id: 'Izin belum diberikan' },
  'permissions.you_do_not_granter_camera_permissions': {
    en: 'You haven’t granted camera permission',
    th: 'คุณยังไม่ได้อนุญาตให้ใช้กล้อง',
    id: 'Akses kamera belum diizinkan',
  },
  'texts.disable_location_authorization': {
    en: 'Do you want to turn off location sharing',
    th: 'ต้องการปิดการแชร์ตำแหน่งไหม',
    id: 'Berhenti berbagi lokasi?',
  },
  'texts.disable_location_authorization_description': {
    en: 'You won’t be informed of the latest privileges anymore once this is done',
    th: 'หากปิดแล้ว คุณจะไม่ได้รับข่าวสิทธิพิเศษล่าสุดอีก',
    id: 'Setelah ini Anda tidak lagi mendapat kabar tentang keuntungan terbaru',
  },
  'texts.disable_notification_authorization': { en: 'Are you sure?', th: 'แน่ใจไหม', id: 'Anda yakin?' },
  'texts.disable_notification_authorization_description': {
    en: 'After disabling this, you will not be able to receive promotions or new product notifications',
    th: 'เมื่อปิดแล้ว คุณจะไม่ได้รับข่าวโปรโมชันหรือแพ็กเกจใหม่',
    id: 'Setelah dimatikan, Anda tidak lagi menerima kabar promo atau paket baru',
  },
  'texts.enable_location_authorization': {
    en: 'Enable location authorization',
    th: 'เปิดการแชร์ตำแหน่ง',
    id: 'Aktifkan izin lokasi',
  },
  'texts.enable_location_authorization_description': {
    en: 'You can only see nearby product recommendations after enabling location sharing',
    th: 'เปิดตำแหน่งเพื่อดูแพ็กเกจแนะนำใกล้คุณ',
    // The Indonesian app has no shop. It needs the location for the air quality.
    id: 'Bagikan lokasi Anda untuk melihat kualitas udara di sekitar Anda',
  },
  'texts.enable_notification_authorization': {
    en: 'Enable notifications permission',
    th: 'เปิดการแจ้งเตือน',
    id: 'Aktifkan izin notifikasi',
  },
  'texts.enable_notification_authorization_description': {
    en: 'After enabling this, you will receive the latest discounts and product information',
    th: 'เมื่อเปิดแล้ว คุณจะได้รับส่วนลดและข่าวแพ็กเกจล่าสุด',
    id: 'Setelah diaktifkan, Anda menerima diskon dan info paket terbaru',
  },
  'texts.enable_request_notification_authorization': {
    en: 'Don’t miss out on exclusive specials!',
    th: 'อย่าพลาดข้อเสนอพิเศษ!',
    id: 'Jangan lewatkan kabar penting!',
  },
  'texts.enable_request_notification_authorization_description': {
    en: 'Be the first to know app only privileges and special discount codes!',
    th: 'รู้ก่อนใครเรื่องสิทธิพิเศษเฉพาะในแอปและโค้ดส่วนลดพิเศษ!',
    // The Indonesian app has no shop, and so no discounts.
    id: 'Dapatkan pengingat dan peringatan kualitas udara tepat waktu.',
  },
  'texts.no_results_found_on_map': {
    en: 'Move the map around to update your search',
    th: 'เลื่อนแผนที่เพื่อค้นหาใหม่',
    id: 'Geser peta untuk memperbarui pencarian',
  },
});

declare module '@/base/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
