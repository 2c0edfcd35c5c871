import { addTexts, type TextsOf } from './table';

/** Texts of the app's shell, and those that several folders share. */
const texts = addTexts({
  'buttons.ai_tools': { en: 'AI Tools', th: 'เครื่องมือ AI', id: 'Alat AI' },
  'buttons.articles': { en: 'Articles', th: 'บทความ', id: 'Artikel' },
  'buttons.back': { en: 'Back', th: 'ย้อนกลับ', id: 'Kembali' },
  'buttons.browse': { en: 'Browse', th: 'หมวดหมู่', id: 'Jelajahi' },
  'buttons.cancel': { en: 'Cancel', th: 'ยกเลิก', id: 'Batal' },
  'buttons.chat': { en: 'Chat', th: 'แชท', id: 'Chat' },
  'buttons.deals': { en: 'Discover', th: 'ค้นพบ', id: 'Temukan' },
  'buttons.go_to_app_store': { en: 'Download now', th: 'ดาวน์โหลดเลย', id: 'Unduh sekarang' },
  'buttons.homepage': { en: 'Home', th: 'หน้าแรก', id: 'Beranda' },
  'buttons.later': { en: 'Not Now', th: 'ไว้ทีหลัง', id: 'Nanti saja' },
  'buttons.ok': { en: 'OK', th: 'ตกลง', id: 'OK' },
  'buttons.profile': { en: 'Profile', th: 'โปรไฟล์', id: 'Profil' },
  'buttons.rate_tavoro': { en: '🌟 Rate Tavoro', th: '🌟 ให้คะแนน Tavoro', id: '🌟 Beri nilai Tavoro' },
  'buttons.retry_loading': { en: 'Retry', th: 'ลองอีกครั้ง', id: 'Coba lagi' },
  'buttons.update_now': { en: 'Update now', th: 'อัปเดตเลย', id: 'Perbarui' },
  'buttons.use_current_version': {
    en: 'Use current version',
    th: 'ใช้เวอร์ชันปัจจุบันต่อ',
    id: 'Pakai versi ini dulu',
  },
  'inputs.ask_anything_you_want': {
    en: 'Ask anything you want...',
    th: 'ถามอะไรก็ได้ที่อยากรู้...',
    id: 'Tanyakan apa saja...',
  },
  'linking.errors.head_text': { en: 'Can’t open link', th: 'เปิดลิงก์ไม่ได้', id: 'Tautan tidak bisa dibuka' },
  'linking.errors.no_app': {
    en: 'Oops! Please install %{app} first so we can chat.',
    th: 'กรุณาติดตั้งแอป LINE ก่อน แล้วมาคุยกันได้เลย',
    id: 'Ups! Pasang %{app} dulu supaya bisa chat dengan kami.',
  },
  'linking.errors.while_open': {
    en: 'An error has occurred, please try again later.',
    th: 'เกิดข้อผิดพลาด กรุณาลองใหม่ภายหลัง',
    id: 'Terjadi kesalahan, silakan coba lagi nanti.',
  },
  'permissions.update_app_description': {
    en: 'Updating the version will affect your app experience. Please update your app now',
    th: 'เวอร์ชันใหม่ช่วยให้ใช้แอปได้ดียิ่งขึ้น กรุณาอัปเดตแอปตอนนี้',
    id: 'Versi terbaru membuat aplikasi lebih nyaman dipakai. Silakan perbarui sekarang',
  },
  'permissions.update_app_title': {
    en: 'To ensure the app works properly, you are recommended to Download the latest version',
    th: 'เพื่อให้แอปทำงานได้อย่างสมบูรณ์ แนะนำให้ดาวน์โหลดเวอร์ชันล่าสุด',
    id: 'Agar aplikasi berjalan dengan baik, sebaiknya unduh versi terbaru',
  },
  'pharmacy_chat_disclaimer.button': {
    en: 'Accept and Continue',
    th: 'ยอมรับและดำเนินการต่อ',
    id: 'Setuju dan lanjutkan',
  },
  'pharmacy_chat_disclaimer.title': {
    en: 'Connecting to Pellivo by MEROLIN',
    th: 'กำลังเชื่อมต่อกับ Pellivo by MEROLIN',
    id: 'Menghubungkan ke Pellivo by MEROLIN',
  },
  'prompts.ask_for_article': {
    en: 'I have more questions about this article. Recommend packages related to %{name}.',
    th: 'มีคำถามเพิ่มเติมเกี่ยวกับบทความนี้ ช่วยแนะนำแพ็กเกจที่เกี่ยวข้องกับ %{name} หน่อย',
    id: 'Saya ingin bertanya lagi tentang artikel ini. Rekomendasikan paket yang terkait dengan %{name}.',
  },
  'prompts.ask_for_help_profile': {
    en: 'I need help, my phone number associated with my account is %{phone}',
    th: 'ต้องการความช่วยเหลือ เบอร์โทรศัพท์ที่ผูกกับบัญชีคือ %{phone}',
    id: 'Saya butuh bantuan. Nomor telepon akun saya %{phone}',
  },
  'prompts.ask_for_services': {
    en: 'I’d like to ask about some services',
    th: 'อยากสอบถามเกี่ยวกับบริการ',
    id: 'Saya ingin bertanya tentang beberapa layanan',
  },
  'texts.coming_soon': { en: 'Coming soon', th: 'เร็ว ๆ นี้', id: 'Segera hadir' },
  'texts.enjoying_tavoro': {
    en: 'Enjoying the Tavoro app?',
    th: 'ชอบแอป Tavoro ไหม',
    id: 'Suka memakai aplikasi Tavoro?',
  },
  'texts.enjoying_tavoro_description': {
    en: 'Give us a quick star rating — it takes less than 3 seconds.',
    th: 'ให้ดาวเราสักนิด ใช้เวลาไม่ถึง 3 วินาที',
    id: 'Beri kami bintang — tidak sampai 3 detik.',
  },
  'texts.maintenance_description': {
    en: 'As we continue to make your app better, you may experience limited access at this time.',
    th: 'เรากำลังปรับปรุงแอปให้ดียิ่งขึ้น ช่วงนี้คุณอาจใช้งานได้ไม่ครบทุกส่วน',
    id: 'Kami sedang menyempurnakan aplikasi, jadi untuk sementara aksesnya terbatas.',
  },
  'texts.maintenance_title': { en: 'Ongoing maintenance', th: 'กำลังปรับปรุงระบบ', id: 'Sedang dalam pemeliharaan' },
  'texts.maintenance_update_description': {
    en: 'A brand new version of the Tavoro app is available in the store. Please update your app to use all of our amazing features.',
    th: 'แอป Tavoro เวอร์ชันใหม่พร้อมให้ดาวน์โหลดแล้ว อัปเดตเพื่อใช้ฟีเจอร์ดี ๆ ได้ครบทุกอย่าง',
    id: 'Versi baru aplikasi Tavoro sudah ada di toko aplikasi. Perbarui untuk menikmati semua fiturnya.',
  },
  'texts.maintenance_update_title': {
    en: 'Update your application to the latest version',
    th: 'อัปเดตแอปเป็นเวอร์ชันล่าสุด',
    id: 'Perbarui aplikasi ke versi terbaru',
  },
  'texts.need_help_with_app': {
    en: 'I need help with the app',
    th: 'ต้องการความช่วยเหลือเรื่องการใช้แอป',
    id: 'Saya butuh bantuan dengan aplikasi',
  },
  'texts.oops': { en: 'Oops!', th: 'ขออภัย', id: 'Ups!' },
  'texts.product_introduction': { en: 'Product introduction', th: 'แนะนำบริการ', id: 'Tentang layanan ini' },
  'texts.request_information': { en: 'Request information', th: 'ขอข้อมูลเพิ่มเติม', id: 'Minta informasi' },
  'texts.something_went_wrong': { en: 'Something went wrong.', th: 'เกิดข้อผิดพลาด', id: 'Terjadi kesalahan.' },
});

declare module './table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
