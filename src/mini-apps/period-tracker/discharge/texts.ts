import { addSection, type TextsOf } from '@/base/texts/table';

const texts = addSection('period_tracker', {
  'common.ruvo_ai': { en: 'Ruvo AI', th: 'Ruvo AI', id: 'Ruvo AI' },

  'discharge_analyzer.title': { en: 'Analyze Vaginal Discharge', th: 'วิเคราะห์ตกขาว', id: 'Analisis Keputihan' },
  'discharge_analyzer.description': {
    en: 'Upload a photo of your vaginal discharge. Ruvo AI Health Assistant will analyze the results and generate a report.',
    th: 'อัปโหลดรูปตกขาวของคุณ แล้ว Ruvo AI ผู้ช่วยสุขภาพ จะวิเคราะห์และสรุปเป็นรายงานให้',
    id: 'Unggah foto keputihan Anda. Asisten Kesehatan Ruvo AI akan menganalisisnya dan membuat laporan.',
  },
  'discharge_analyzer.sub_description': {
    en: 'Includes analysis, recommendations, and summary.',
    th: 'มีทั้งผลวิเคราะห์ คำแนะนำ และบทสรุป',
    id: 'Berisi analisis, saran, dan ringkasan.',
  },
  'discharge_analyzer.click_to_upload': {
    en: 'Click to Upload Photo',
    th: 'แตะเพื่ออัปโหลดรูป',
    id: 'Ketuk untuk Mengunggah Foto',
  },
  'discharge_analyzer.take_photo': { en: 'Take Photo', th: 'ถ่ายรูป', id: 'Ambil Foto' },
  'discharge_analyzer.choose_from_library': { en: 'Choose From Gallery', th: 'เลือกจากคลังภาพ', id: 'Pilih dari Galeri' },
  'discharge_analyzer.submit_for_analysis': {
    en: 'Submit for Analysis (Free)',
    th: 'ส่งวิเคราะห์ (ฟรี)',
    id: 'Kirim untuk Dianalisis (Gratis)',
  },
  'discharge_analyzer.disclaimer': {
    en: 'Ruvo AI is not a medical professional.\nAlways consult a doctor or gynecologist.',
    th: 'Ruvo AI ไม่ใช่บุคลากรทางการแพทย์\nควรปรึกษาแพทย์หรือสูตินรีแพทย์ทุกครั้ง',
    id: 'Ruvo AI bukan tenaga medis.\nSelalu konsultasikan ke dokter atau dokter kandungan.',
  },
  'discharge_analyzer.analyzing': { en: 'Analyzing...', th: 'กำลังวิเคราะห์...', id: 'Menganalisis...' },
  'discharge_analyzer.analyzing_warning': {
    en: "Ruvo AI can take up to 1 minute to generate your report. Please don't close app or lock your device.",
    th: 'Ruvo AI อาจใช้เวลาถึง 1 นาทีในการทำรายงาน กรุณาอย่าปิดแอปหรือล็อกหน้าจอ',
    id: 'Ruvo AI bisa butuh hingga 1 menit untuk membuat laporan. Jangan tutup aplikasi atau kunci layar.',
  },
  'discharge_analyzer.analysis_failed': {
    en: 'Failed to analyze the image. Please try again.',
    th: 'วิเคราะห์รูปไม่สำเร็จ กรุณาลองอีกครั้ง',
    id: 'Gagal menganalisis gambar. Silakan coba lagi.',
  },
  'discharge_analyzer.photo_selection_failed': {
    en: 'Failed to select photo. Please try again.',
    th: 'เลือกรูปไม่สำเร็จ กรุณาลองอีกครั้ง',
    id: 'Gagal memilih foto. Silakan coba lagi.',
  },

  // The report, new or kept
  'discharge_analyzer.report_title': { en: 'Vaginal Discharge Report', th: 'รายงานผลตกขาว', id: 'Laporan Keputihan' },
  'discharge_analyzer.overall_risk_level': {
    en: 'Overall Risk Level',
    th: 'ระดับความเสี่ยงโดยรวม',
    id: 'Tingkat Risiko Keseluruhan',
  },
  'discharge_analyzer.summary': { en: 'Summary', th: 'สรุป', id: 'Ringkasan' },
  'discharge_analyzer.key_insights': { en: 'Key Insights', th: 'ประเด็นสำคัญ', id: 'Temuan Utama' },
  'discharge_analyzer.analysis': { en: 'Analysis', th: 'ผลวิเคราะห์', id: 'Analisis' },
  'discharge_analysis_details.recommendations': { en: 'Recommendations', th: 'คำแนะนำ', id: 'Saran' },
  'discharge_analysis_details.image_not_available': {
    en: 'Image not available',
    th: 'ไม่มีรูป',
    id: 'Gambar tidak tersedia',
  },
  'discharge_analysis_details.no_summary': {
    en: 'No summary available',
    th: 'ไม่มีบทสรุป',
    id: 'Ringkasan tidak tersedia',
  },
  'discharge_analysis_details.default_analysis': {
    en: 'A detailed analysis of your discharge is available. The assessment looks at its color, its consistency and other things that can be seen.',
    th: 'มีผลวิเคราะห์ตกขาวของคุณโดยละเอียด การประเมินดูจากสี ความข้น และลักษณะอื่นที่มองเห็นได้',
    id: 'Analisis rinci tentang keputihan Anda tersedia. Penilaiannya melihat warna, kekentalan, dan ciri lain yang tampak.',
  },
  'discharge_analysis_details.refreshing_image': {
    en: 'Refreshing image...',
    th: 'กำลังโหลดรูปใหม่...',
    id: 'Memuat ulang gambar...',
  },
  'discharge_analysis_details.failed_to_load': {
    en: 'Failed to load image',
    th: 'โหลดรูปไม่สำเร็จ',
    id: 'Gagal memuat gambar',
  },
  'discharge_analysis_details.tap_to_refresh': {
    en: 'Tap to refresh',
    th: 'แตะเพื่อโหลดใหม่',
    id: 'Ketuk untuk memuat ulang',
  },
});

declare module '@/base/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
