import { addTexts, type TextsOf } from '@/base/texts/table';

const texts = addTexts({
  'buttons.exit_account': { en: 'Log out', th: 'ออกจากระบบ', id: 'Keluar' },
  'buttons.login': { en: 'Login', th: 'เข้าสู่ระบบ', id: 'Masuk' },
  'buttons.send_again': {
    en: 'Send again (In %{number}s)',
    th: 'ส่งอีกครั้ง (%{number} วิ)',
    id: 'Kirim lagi (%{number} dtk)',
  },
  'buttons.send_otp': { en: 'Send OTP', th: 'ส่งรหัส OTP', id: 'Kirim OTP' },
  'buttons.skip': { en: 'Skip', th: 'ข้าม', id: 'Lewati' },
  'inputs.enter_otp_code': { en: 'Please enter OTP code', th: 'กรอกรหัส OTP', id: 'Isi kode OTP' },
  'inputs.enter_phone_number': { en: 'Type phone number', th: 'กรอกเบอร์โทรศัพท์', id: 'Ketik nomor telepon' },
  'inputs.otp_code': { en: 'OTP code', th: 'รหัส OTP', id: 'Kode OTP' },
  'inputs.ref_code': { en: 'Ref code: %{code}', th: 'รหัสอ้างอิง: %{code}', id: 'Kode ref: %{code}' },
  'texts.convenient_use': {
    en: 'Enjoy interest-free instalments',
    th: 'ผ่อน 0% สบาย ๆ',
    id: 'Nikmati cicilan tanpa bunga',
  },
  'texts.get_latest_deals': { en: 'Get the latest specials', th: 'รับโปรโมชันล่าสุดก่อนใคร', id: 'Dapatkan promo terbaru' },
  'texts.login_for_tavoro': { en: 'Login', th: 'เข้าสู่ระบบ', id: 'Masuk' },
  'texts.member_only_privileges': {
    en: 'Book services nationwide',
    th: 'จองบริการได้ทั่วประเทศ',
    id: 'Pesan layanan se-Indonesia',
  },
  'texts.settings': { en: 'Settings', th: 'การตั้งค่า', id: 'Pengaturan' },
  'texts.sign_in_complete_info': {
    en: 'Help us make a better experience for you',
    th: 'ช่วยให้เราดูแลคุณได้ดีขึ้น',
    id: 'Bantu kami melayani Anda lebih baik',
  },
  'texts.sign_in_coupon': {
    en: 'Exclusive coupons for app users',
    th: 'คูปองพิเศษสำหรับผู้ใช้แอป',
    id: 'Kupon khusus aplikasi',
  },
});

declare module '@/base/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
