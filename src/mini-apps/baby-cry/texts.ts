import { addSection, type TextsOf } from '@/base/texts/table';

const texts = addSection('baby_cry_analyzer', {
  title: { en: 'Baby Cry Analyzer', th: 'ทำไมลูกร้อง', id: 'Tangisan Bayi' },
  main_instruction: { en: 'Why is your baby crying?', th: 'ลูกร้องเพราะอะไร', id: 'Mengapa bayi Anda menangis?' },
  sub_instruction: {
    en: 'Record the crying for 15 to 30 seconds, with the phone close to your baby. AI tells you what the cry may mean.',
    th: 'วางโทรศัพท์ไว้ใกล้ลูก แล้วอัดเสียงร้อง 15 ถึง 30 วินาที AI จะช่วยบอกว่าลูกน่าจะต้องการอะไร',
    id: 'Dekatkan ponsel ke bayi dan rekam tangisannya 15 sampai 30 detik. AI akan menjelaskan kemungkinan artinya.',
  },
  tap_to_record: { en: 'Tap to record', th: 'แตะเพื่ออัดเสียง', id: 'Ketuk untuk merekam' },
  record: { en: 'Record', th: 'อัดเสียง', id: 'Rekam' },
  stop: { en: 'Stop recording', th: 'หยุดอัดเสียง', id: 'Berhenti merekam' },
  recording_instruction: {
    en: 'Recording...\nTap to stop (min {{minDuration}}s, max {{maxDuration}}s)',
    th: 'กำลังอัดเสียง...\nแตะเพื่อหยุด (อย่างน้อย {{minDuration}} วินาที ไม่เกิน {{maxDuration}} วินาที)',
    id: 'Merekam...\nKetuk untuk berhenti (min. {{minDuration}} dtk, maks. {{maxDuration}} dtk)',
  },

  privacy_alert_title: { en: 'Data Privacy & Safety', th: 'ความเป็นส่วนตัวและความปลอดภัย', id: 'Privasi & Keamanan Data' },
  privacy_alert_message: {
    en: 'Your data is safe. Recordings will be deleted immediately and automatically after analyzing.\n\nBest for newborns aged 0 to 6 months. Always consult your doctor or pediatrician.',
    th: 'ข้อมูลของคุณปลอดภัย เสียงที่อัดไว้จะถูกลบโดยอัตโนมัติทันทีหลังวิเคราะห์เสร็จ\n\nเหมาะที่สุดกับเด็กแรกเกิดถึง 6 เดือน และควรปรึกษาแพทย์หรือกุมารแพทย์เสมอ',
    id: 'Data Anda aman. Rekaman langsung dihapus secara otomatis setelah dianalisis.\n\nPaling cocok untuk bayi usia 0 sampai 6 bulan. Selalu konsultasikan dengan dokter atau dokter anak.',
  },
  'errors.permission_denied': {
    en: 'Microphone permission denied',
    th: 'ไม่ได้รับอนุญาตให้ใช้ไมโครโฟน',
    id: 'Izin mikrofon ditolak',
  },
  'errors.permission_denied_description': {
    en: 'Please enable microphone access in settings.',
    th: 'กรุณาเปิดสิทธิ์ใช้ไมโครโฟนในการตั้งค่า',
    id: 'Aktifkan akses mikrofon di pengaturan.',
  },
  'errors.recording_failed': { en: 'Recording failed', th: 'อัดเสียงไม่สำเร็จ', id: 'Gagal merekam' },
  'errors.recording_failed_description': {
    en: 'Please check microphone permissions and try again.',
    th: 'กรุณาตรวจสอบสิทธิ์ใช้ไมโครโฟนแล้วลองอีกครั้ง',
    id: 'Periksa izin mikrofon, lalu coba lagi.',
  },
  recording_too_short: {
    en: 'Recording too short. Please record for at least 15 seconds.',
    th: 'เสียงที่อัดสั้นเกินไป กรุณาอัดอย่างน้อย 15 วินาที',
    id: 'Rekaman terlalu singkat. Rekam setidaknya 15 detik.',
  },
  recording_complete: { en: 'Recording Complete', th: 'อัดเสียงเสร็จแล้ว', id: 'Rekaman Selesai' },
  recording_too_long: {
    en: 'Recording too long. Maximum is 30 seconds.',
    th: 'อัดเสียงได้ไม่เกิน 30 วินาที',
    id: 'Rekaman terlalu panjang. Maksimal %{maxDuration} detik.',
  },

  analyzing_title: { en: 'Listening to your baby...', th: 'กำลังฟังเสียงลูกของคุณ...', id: 'Mendengarkan bayi Anda...' },
  analyzing_subtitle: {
    en: 'Please keep the app open and your phone unlocked.',
    th: 'กรุณาเปิดแอปค้างไว้และอย่าล็อกหน้าจอ',
    id: 'Biarkan aplikasi tetap terbuka dan ponsel tidak terkunci.',
  },
  analysis_failed: { en: 'Analysis failed', th: 'วิเคราะห์ไม่สำเร็จ', id: 'Analisis gagal' },
  analysis_failed_description: {
    en: 'Please try again or check your internet connection.',
    th: 'กรุณาลองอีกครั้งหรือตรวจสอบการเชื่อมต่ออินเทอร์เน็ต',
    id: 'Coba lagi atau periksa koneksi internet Anda.',
  },
  not_baby_cry_detected: {
    en: "This doesn't sound like baby crying. Please record clear baby crying sounds for analysis.",
    th: 'เสียงนี้ไม่เหมือนเสียงเด็กร้อง กรุณาอัดเสียงร้องของลูกให้ชัดเจน',
    id: 'Ini tidak terdengar seperti tangisan bayi. Rekam tangisan bayi dengan jelas untuk dianalisis.',
  },
  no_credits: { en: 'No credits remaining', th: 'เครดิตหมดแล้ว', id: 'Kredit sudah habis' },

  ruvo_chat_prompt: {
    en: "I have questions about my baby's cry and their needs.",
    th: 'มีเรื่องอยากถามเกี่ยวกับเสียงร้องและความต้องการของลูก',
    id: 'Saya ingin bertanya tentang tangisan dan kebutuhan bayi saya.',
  },
});

declare module '@/base/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
