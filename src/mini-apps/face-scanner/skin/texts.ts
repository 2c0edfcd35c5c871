import { addSection, type TextsOf } from '@/base/texts/table';

const texts = addSection('face_skin_scanner', {
  skin_analysis: { en: 'Skin Analysis', th: 'วิเคราะห์ผิว', id: 'Analisis Kulit' },
  single_scan_title: { en: 'AI Skin Analysis', th: 'วิเคราะห์ผิวด้วย AI', id: 'Analisis Kulit AI' },
  single_scan_subtitle: {
    en: 'Get a comprehensive analysis of your skin health powered by AI',
    th: 'ให้ AI วิเคราะห์สุขภาพผิวของคุณอย่างละเอียด',
    id: 'Dapatkan analisis lengkap kesehatan kulit Anda dengan AI',
  },
  single_scan_analysis_covers: { en: 'Analysis Covers:', th: 'สิ่งที่วิเคราะห์:', id: 'Yang Dianalisis:' },
  single_scan_capture_disclaimer: {
    en: 'For best results, use good lighting and remove glasses. This analysis is for informational purposes only.',
    th: 'เพื่อผลที่ดีที่สุด ถ่ายในที่แสงดีและถอดแว่นตา ผลวิเคราะห์นี้ให้ไว้เป็นข้อมูลเท่านั้น',
    id: 'Agar hasilnya baik, gunakan cahaya yang cukup dan lepas kacamata. Analisis ini hanya sebagai informasi.',
  },
  single_scan_skin_health: { en: 'Skin Health', th: 'สุขภาพผิว', id: 'Kesehatan Kulit' },
  single_scan_acne: { en: 'Acne', th: 'สิว', id: 'Jerawat' },
  single_scan_wrinkles: { en: 'Wrinkles', th: 'ริ้วรอย', id: 'Kerutan' },
  single_scan_hydration: { en: 'Hydration', th: 'ความชุ่มชื้น', id: 'Kelembapan' },
  single_scan_pores: { en: 'Pores', th: 'รูขุมขน', id: 'Pori-pori' },
  single_scan_texture: { en: 'Texture', th: 'ความเรียบเนียน', id: 'Tekstur' },
  single_scan_pigmentation: { en: 'Pigmentation', th: 'สีผิว', id: 'Pigmentasi' },
  single_scan_oil_balance: { en: 'Oil Balance', th: 'สมดุลความมัน', id: 'Keseimbangan Minyak' },
  single_scan_radiance: { en: 'Radiance', th: 'ความกระจ่างใส', id: 'Kecerahan' },

  single_scan_retake: { en: 'Retake', th: 'ถ่ายใหม่', id: 'Ulangi' },
  single_scan_ready: { en: 'Ready for Analysis', th: 'พร้อมวิเคราะห์แล้ว', id: 'Siap Dianalisis' },
  single_scan_ready_subtitle: {
    en: "Analyzing your skin could take up to 60 seconds depending on your connection. Please don't close app or lock your device.",
    th: 'การวิเคราะห์อาจใช้เวลาถึง 60 วินาทีขึ้นอยู่กับอินเทอร์เน็ตของคุณ อย่าปิดแอปหรือล็อกหน้าจอ',
    id: 'Analisis kulit bisa memakan waktu hingga 60 detik, tergantung koneksi Anda. Jangan tutup aplikasi atau kunci layar.',
  },
  single_scan_start: { en: 'Start Analysis', th: 'เริ่มวิเคราะห์', id: 'Mulai Analisis' },
  error_analysis_failed: { en: 'Analysis Failed', th: 'วิเคราะห์ไม่สำเร็จ', id: 'Analisis Gagal' },
  error_analysis_message: {
    en: 'Your skin could not be analyzed. Please try again.',
    th: 'วิเคราะห์ผิวของคุณไม่สำเร็จ กรุณาลองอีกครั้ง',
    id: 'Kulit Anda belum bisa dianalisis. Silakan coba lagi.',
  },
  error_tobe_failed: { en: 'No Future Picture Yet', th: 'ยังไม่ได้ภาพผิวในอนาคต', id: 'Gambar Belum Jadi' },
  error_tobe_message: {
    en: 'We couldn’t create the picture of your future skin. Please try again.',
    th: 'สร้างภาพผิวในอนาคตไม่สำเร็จ กรุณาลองอีกครั้ง',
    id: 'Kulit masa depan Anda belum bisa digambarkan. Silakan coba lagi.',
  },
  tobe_lost_message: {
    en: 'The picture was made, but it got lost on its way to you. Another try takes another credit.',
    th: 'สร้างภาพแล้ว แต่ภาพมาไม่ถึงคุณ หากลองอีกครั้งจะใช้อีก 1 เครดิต',
    id: 'Gambarnya sudah dibuat, tetapi tidak sampai ke Anda. Mencoba lagi memakai 1 kredit lagi.',
  },

  tobe_cta_title: { en: 'See Your Future Skin', th: 'ดูผิวในอนาคตของคุณ', id: 'Lihat Kulit Masa Depan Anda' },
  tobe_cta_subtitle: {
    en: 'AI visualization of your skin after following our recommendations',
    th: 'ภาพผิวจาก AI เมื่อคุณทำตามคำแนะนำ',
    id: 'Gambaran AI kulit Anda setelah mengikuti saran kami',
  },
  future_skin_cta_text: {
    en: "Curious how you'd look after implementing all recommendations?",
    th: 'อยากรู้ไหมว่าถ้าทำตามคำแนะนำทั้งหมด ผิวคุณจะเป็นอย่างไร',
    id: 'Ingin tahu penampilan Anda setelah mengikuti semua saran?',
  },
  future_skin_generate_button: {
    en: 'Let AI Generate Your Future Skin',
    th: 'ให้ AI สร้างภาพผิวในอนาคต',
    id: 'Buat Kulit Masa Depan Saya',
  },
  single_scan_share_results: { en: 'Share Results', th: 'แชร์ผลลัพธ์', id: 'Bagikan Hasil' },
  single_scan_generating_link: { en: 'Generating Link...', th: 'กำลังสร้างลิงก์...', id: 'Membuat Tautan...' },

  tobe_result_title: { en: 'Your Future Skin', th: 'ผิวในอนาคตของคุณ', id: 'Kulit Masa Depan Anda' },
  tobe_result_subtitle: {
    en: "See what's possible with consistent skincare",
    th: 'ดูว่าการดูแลผิวสม่ำเสมอเปลี่ยนอะไรได้บ้าง',
    id: 'Lihat hasil perawatan kulit yang teratur',
  },
  tobe_tap_compare: { en: 'Tap to compare', th: 'แตะเพื่อเทียบ', id: 'Ketuk untuk membandingkan' },
  tobe_timeframe: { en: '3-6 mo', th: '3-6 เดือน', id: '3-6 bln' },
  tobe_improvements_title: { en: 'Visualized Improvements', th: 'สิ่งที่ดีขึ้นในภาพ', id: 'Perbaikan yang Digambarkan' },
  tobe_save_button: { en: 'Save Future Skin Image', th: 'บันทึกภาพผิวในอนาคต', id: 'Simpan Gambar Kulit Masa Depan' },
  tobe_back_to_results: { en: 'Back to Results', th: 'กลับไปที่ผลลัพธ์', id: 'Kembali ke Hasil' },
  tobe_disclaimer: {
    en: 'This is an AI-generated visualization for inspiration purposes only. Individual results may vary based on skin type, consistency of skincare routine, and other factors. This does not guarantee specific outcomes.',
    th: 'ภาพนี้สร้างโดย AI เพื่อเป็นแรงบันดาลใจเท่านั้น ผลจริงต่างกันไปตามสภาพผิว ความสม่ำเสมอในการดูแล และปัจจัยอื่น ๆ จึงไม่รับประกันผลลัพธ์',
    id: 'Gambar ini dibuat AI sebagai inspirasi saja. Hasil nyata bergantung pada jenis kulit, keteraturan perawatan, dan faktor lain. Hasil tertentu tidak dijamin.',
  },
  tobe_saved_message: {
    en: 'Your future skin is in your photo gallery.',
    th: 'บันทึกภาพผิวในอนาคตไว้ในคลังภาพแล้ว',
    id: 'Gambar kulit masa depan Anda sudah ada di galeri.',
  },
  comparison_title: { en: 'Before & After', th: 'ก่อนและหลัง', id: 'Sebelum & Sesudah' },
  comparison_instructions: {
    en: 'Drag the line to compare',
    th: 'ลากเส้นเพื่อเทียบ',
    id: 'Geser garis untuk membandingkan',
  },
});

declare module '@/base/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
