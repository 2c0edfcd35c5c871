import { addTexts, type TextsOf } from '@/base/texts/table';

const texts = addTexts({
  'buttons.submit': { en: 'Submit', th: 'ยืนยัน', id: 'Kirim' },
  'buttons.update_personal_information': { en: 'Update Information', th: 'บันทึกข้อมูล', id: 'Perbarui data' },
  'inputs.first_name_to_id_card': { en: 'Legal first name', th: 'ชื่อตามบัตรประชาชน', id: 'Nama depan sesuai KTP' },
  'inputs.id_number': { en: 'ID or passport number', th: 'เลขบัตรประชาชนหรือพาสปอร์ต', id: 'Nomor KTP atau paspor' },
  'inputs.last_name_to_id_card': { en: 'Legal last name', th: 'นามสกุลตามบัตรประชาชน', id: 'Nama belakang sesuai KTP' },
  'texts.change_phone_number': { en: 'Change phone number', th: 'เปลี่ยนเบอร์โทรศัพท์', id: 'Ubah nomor telepon' },
  'texts.sign_in_with_new_number': {
    en: 'Your phone number has been changed. Please sign in with the new one.',
    th: 'เปลี่ยนเบอร์โทรศัพท์ของคุณแล้ว กรุณาเข้าสู่ระบบด้วยเบอร์ใหม่',
    id: 'Nomor telepon Anda sudah diubah. Silakan masuk dengan nomor baru.',
  },
  'texts.current_phone_number': { en: 'Current phone number', th: 'เบอร์โทรศัพท์ปัจจุบัน', id: 'Nomor telepon sekarang' },
  'texts.identity_information': { en: 'Identity information', th: 'ข้อมูลยืนยันตัวตน', id: 'Data identitas' },
  'texts.otp_verification_passed': { en: 'OTP code verified', th: 'ยืนยันเบอร์แล้ว', id: 'Terverifikasi dengan OTP' },
  'texts.personal_information_description': {
    en: 'This information will never be released to the public, only the service providers you have made bookings can access this information.',
    th: 'ข้อมูลนี้จะไม่ถูกเปิดเผยต่อสาธารณะ มีเพียงผู้ให้บริการที่คุณนัดหมายไว้เท่านั้นที่เห็นได้',
    id: 'Data ini tidak pernah dibuka untuk umum. Hanya penyedia layanan tempat Anda membuat janji temu yang bisa melihatnya.',
  },
  'texts.personal_purchase_information_description': {
    en: 'We use this information to help facilitate your booking experience with Tavoro',
    th: 'เราใช้ข้อมูลนี้เพื่อให้คุณนัดหมายผ่าน Tavoro ได้สะดวกขึ้น',
    id: 'Data ini kami pakai agar Anda lebih mudah membuat janji temu lewat Tavoro',
  },
});

declare module '@/base/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
