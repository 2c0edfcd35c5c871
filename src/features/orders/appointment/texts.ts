import { addTexts, type TextsOf } from '@/base/texts/table';

const texts = addTexts({
  'buttons.add_to_mobile_calendar': {
    en: 'Add to mobile calendar',
    th: 'เพิ่มลงปฏิทินในมือถือ',
    id: 'Tambah ke kalender ponsel',
  },
  'buttons.contact': { en: 'Contact', th: 'ติดต่อ', id: 'Hubungi' },
  'buttons.prefill': { en: 'Prefill', th: 'กรอกให้เลย', id: 'Isi otomatis' },
  'buttons.use': { en: 'Use', th: 'ใช้', id: 'Pakai' },
  'inputs.additional_information': { en: 'Additional Information', th: 'ข้อมูลเพิ่มเติม', id: 'Informasi tambahan' },
  'inputs.branch': { en: 'Branch', th: 'สาขา', id: 'Cabang' },
  'inputs.email': { en: 'Email', th: 'อีเมล', id: 'Email' },
  'inputs.enter_basic_information': {
    en: 'Enter basic information',
    th: 'กรอกข้อมูลผู้เข้ารับบริการ',
    id: 'Isi data diri',
  },
  'inputs.fill_additional_information': {
    en: 'Please provide the required information so the service provider can better assist you.',
    th: 'กรุณากรอกข้อมูลเพื่อให้ผู้ให้บริการดูแลคุณได้ดียิ่งขึ้น',
    id: 'Lengkapi informasi ini agar penyedia layanan bisa membantu Anda dengan lebih baik.',
  },
  'inputs.first_name_according_to_id_card': {
    en: 'First name',
    th: 'ชื่อ (ตามบัตรประชาชน)',
    id: 'Nama depan (sesuai KTP)',
  },
  'inputs.last_name_according_to_id_card': {
    en: 'Last name',
    th: 'นามสกุล (ตามบัตรประชาชน)',
    id: 'Nama belakang (sesuai KTP)',
  },
  'inputs.master': { en: 'Master', th: 'ด.ช.', id: 'Ananda (L)' },
  'inputs.miss': { en: 'Miss', th: 'ด.ญ.', id: 'Ananda (P)' },
  'inputs.mobile_phone_number': { en: 'Mobile phone number', th: 'เบอร์มือถือ', id: 'Nomor ponsel' },
  'inputs.mr': { en: 'Mr.', th: 'นาย', id: 'Tn.' },
  'inputs.mrs': { en: 'Mrs.', th: 'นาง', id: 'Ny.' },
  'inputs.ms': { en: 'Ms.', th: 'นางสาว', id: 'Nn.' },
  'inputs.prefill_owner_information': {
    en: 'Prefill the fields below with the information provided during account registration.',
    th: 'กรอกช่องด้านล่างด้วยข้อมูลที่ให้ไว้ตอนสมัครบัญชี',
    id: 'Isi kolom di bawah dengan data saat Anda mendaftar akun.',
  },
  'inputs.time': { en: 'Time', th: 'เวลา', id: 'Waktu' },
  'inputs.use_last_information': {
    en: 'Prefill the fields below with your previous information.',
    th: 'กรอกช่องด้านล่างด้วยข้อมูลที่ใช้ครั้งก่อน',
    id: 'Isi kolom di bawah dengan data Anda sebelumnya.',
  },
  'inputs.user_information': { en: 'User Information', th: 'ข้อมูลผู้เข้ารับบริการ', id: 'Data pengunjung' },
  'texts.admins_confirmed_appointment_info': {
    en: 'Your appointment is confirmed. See you there!',
    th: 'ยืนยันนัดหมายแล้ว แล้วพบกันนะ',
    id: 'Janji temu Anda sudah dikonfirmasi. Sampai jumpa!',
  },
  'texts.admins_confirming_appointment_info': {
    en: 'We are checking these times with the branch and will tell you which one it is',
    th: 'เรากำลังตรวจสอบเวลากับสาขา และจะแจ้งให้ทราบว่าเป็นวันไหน',
    id: 'Kami sedang mencocokkan waktu ini dengan cabang dan akan mengabari Anda',
  },
  'texts.change_reservation_info': {
    en: 'If you need to change the reservation, please contact customer service',
    th: 'หากต้องการเปลี่ยนแปลงนัดหมาย กรุณาติดต่อฝ่ายบริการลูกค้า',
    id: 'Jika ingin mengubah janji temu, hubungi layanan pelanggan',
  },
  'texts.not_available': { en: 'not available', th: 'ไม่มีข้อมูล', id: 'tidak tersedia' },
  'texts.reservation': { en: 'Reservation', th: 'นัดหมาย', id: 'Janji temu' },
});

declare module '@/base/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
