import { addTexts, type TextsOf } from '@/base/texts/table';

const texts = addTexts({
  'buttons.reserve_now': { en: 'Reserve', th: 'นัดหมาย', id: 'Buat janji' },
  'inputs.admins_will_select_branch_times': {
    en: "Admins will select one based on the branch's time",
    th: 'เจ้าหน้าที่จะเลือกให้ 1 วันตามเวลาว่างของสาขา',
    id: 'Admin akan memilih salah satu sesuai jadwal cabang',
  },
  'inputs.afternoon': { en: 'Afternoon', th: 'บ่าย', id: 'Siang' },
  'inputs.choose_alternatives_two_dates': {
    en: 'Please choose two dates as alternatives',
    th: 'กรุณาเลือกวันที่สะดวก 2 วัน',
    id: 'Pilih dua tanggal alternatif',
  },
  'inputs.choose_branch': { en: 'Choose a branch', th: 'เลือกสาขา', id: 'Pilih cabang' },
  'inputs.choose_two_times': {
    en: 'Choose a date and time that is convenient for you to use the service.',
    th: 'เลือกวันและเวลาที่คุณสะดวกเข้ารับบริการ',
    id: 'Pilih tanggal dan waktu yang cocok untuk kunjungan Anda',
  },
  'inputs.complete_previous_step': {
    en: 'Please complete previous step',
    th: 'กรุณาทำขั้นตอนก่อนหน้าก่อน',
    id: 'Selesaikan langkah sebelumnya dulu',
  },
  'inputs.date': { en: 'Date', th: 'วันที่', id: 'Tanggal' },
  'inputs.evening': { en: 'Evening', th: 'เย็น', id: 'Sore' },
  'inputs.evening_time_range': { en: '15:00 onwards', th: '15:00 เป็นต้นไป', id: 'Mulai 15:00' },
  'inputs.first_alternative': { en: 'First preference', th: 'วันที่สะดวกที่ 1', id: 'Pilihan pertama' },
  'inputs.morning': { en: 'Morning', th: 'เช้า', id: 'Pagi' },
  'inputs.morning_time_range': { en: 'Before 11:00', th: 'ก่อน 11:00', id: 'Sebelum 11:00' },
  'inputs.noon': { en: 'Noon', th: 'เที่ยง', id: 'Tengah hari' },
  'inputs.second_alternative': { en: 'Second preference', th: 'วันที่สะดวกที่ 2', id: 'Pilihan kedua' },
  'inputs.select_branch': { en: 'Select Branch', th: 'เลือกสาขา', id: 'Pilih cabang' },
  'inputs.select_date_above': {
    en: 'Please select date above',
    th: 'กรุณาเลือกวันที่ด้านบน',
    id: 'Pilih tanggal di atas',
  },
  'inputs.select_dates_times_progress': {
    en: 'Select 2 dates & times (%{current}/%{total})',
    th: 'เลือกวันและเวลา 2 ตัวเลือก (%{current}/%{total})',
    id: 'Pilih 2 tanggal & waktu (%{current}/%{total})',
  },
  'inputs.when_would_you_like_to_go': {
    en: 'When would you like to go?',
    th: 'สะดวกไปวันไหน',
    id: 'Kapan Anda mau datang?',
  },
  'inputs.where_would_like_to_go': {
    en: 'Where would you like to go?',
    th: 'อยากไปสาขาไหน',
    id: 'Mau ke cabang mana?',
  },
  'texts.max_reservation_date_selection': {
    en: 'Up to 2 dates can be selected, please cancel 1 selected date first',
    th: 'เลือกได้สูงสุด 2 วัน หากต้องการเปลี่ยน กรุณานำวันที่เลือกไว้ออกก่อน',
    id: 'Maksimal 2 tanggal. Batalkan salah satu dulu',
  },
  'texts.reservation_submitted': {
    en: 'Your request has been submitted',
    th: 'ส่งคำขอของคุณแล้ว',
    id: 'Permintaan Anda sudah dikirim',
  },
  'texts.reservation_submitted_description': {
    en: "You will receive a notification when there's an update, we will get back to you within 48 hours.",
    th: 'เราจะแจ้งเตือนเมื่อมีความคืบหน้า และติดต่อกลับภายใน 48 ชั่วโมง',
    id: 'Anda akan diberi tahu jika ada kabar. Kami menghubungi Anda dalam 48 jam.',
  },
  'validations.time_is_over': {
    en: 'This time has passed. Please choose another one.',
    th: 'เลยเวลานี้ไปแล้ว กรุณาเลือกเวลาใหม่',
    id: 'Waktu ini sudah lewat, pilih waktu lain',
  },
});

declare module '@/base/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
