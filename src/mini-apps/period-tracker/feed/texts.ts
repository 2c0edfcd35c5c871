import { addSection, type TextsOf } from '@/base/texts/table';

const texts = addSection('period_tracker', {
  'messages.welcome': {
    en: 'Welcome to Period Tracker',
    th: 'ยินดีต้อนรับสู่บันทึกรอบเดือน',
    id: 'Selamat Datang di Kalender Haid',
  },
  'add_log.empty_text_primary': {
    en: 'Start tracking your cycle by adding your first log',
    th: 'เริ่มติดตามรอบเดือนด้วยการเพิ่มบันทึกแรกของคุณ',
    id: 'Mulai lacak siklus Anda dengan menambah catatan pertama',
  },
  'prediction.banner_title': {
    en: 'Tell us about your previous periods to help us predict your next cycles.',
    th: 'เล่าเรื่องประจำเดือนครั้งก่อน\u00a0ๆ เพื่อให้เราคาดการณ์รอบถัดไปให้คุณ',
    id: 'Ceritakan haid Anda sebelumnya agar kami bisa memprediksi siklus berikutnya.',
  },
  'prediction.banner_description': {
    en: "It'll only take you 10 seconds",
    th: 'ใช้เวลาแค่ 10 วินาที',
    id: 'Hanya butuh 10 detik',
  },
  'prediction.setup_button': { en: "Let's Go", th: 'เริ่มเลย', id: 'Ayo Mulai' },
  'add_log.entry_comment_placeholder': {
    en: 'Click to add details',
    th: 'แตะเพื่อเพิ่มรายละเอียด',
    id: 'Ketuk untuk menambah detail',
  },

  // The menu behind the plus
  'home.fab_menu_title': {
    en: 'How can I help you today?',
    th: 'วันนี้ให้ช่วยอะไรดี',
    id: 'Ada yang bisa dibantu hari ini?',
  },
  'home.add_log': { en: 'Add Log', th: 'เพิ่มบันทึก', id: 'Tambah Catatan' },
  'home.add_log_subtitle': {
    en: 'Log period, symptoms, mood, sex, and more',
    th: 'บันทึกประจำเดือน อาการ อารมณ์ เพศสัมพันธ์ และอื่น\u00a0ๆ',
    id: 'Catat haid, gejala, suasana hati, seks, dan lainnya',
  },
  'home.settings_subtitle': {
    en: 'Cycle predictions & reminders',
    th: 'คาดการณ์รอบเดือนและการแจ้งเตือน',
    id: 'Prediksi siklus & pengingat',
  },
  'home.analyze_discharge_title': { en: 'Analyze Discharge', th: 'วิเคราะห์ตกขาว', id: 'Analisis Keputihan' },
  'home.analyze_discharge_subtitle': {
    en: 'Upload vaginal discharge photo and get free instant analysis',
    th: 'อัปโหลดรูปตกขาว รับผลวิเคราะห์ทันที ฟรี',
    id: 'Unggah foto keputihan dan dapatkan analisis gratis seketika',
  },
  'home.ruvo_ai_title': { en: 'Ruvo AI Health Assistant', th: 'Ruvo AI ผู้ช่วยสุขภาพ', id: 'Asisten Ruvo AI' },
  'home.ruvo_ai_subtitle': {
    en: 'Ask female & sexual health questions for free and get instant answers',
    th: 'ถามเรื่องสุขภาพผู้หญิงและสุขภาพทางเพศได้ฟรี ได้คำตอบทันที',
    id: 'Tanya soal kesehatan wanita & seksual gratis dan langsung dijawab',
  },
});

declare module '@/base/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
