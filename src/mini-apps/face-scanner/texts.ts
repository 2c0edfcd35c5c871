import { addSection, type TextsOf } from '@/base/texts/table';
import { invitation } from './features/invitation';

/** Texts that several of the scanner's pages share. Results have the same texts when they are new and in the history. */
const texts = addSection('face_skin_scanner', {
  title: { en: 'Face & Skin Health Scanner', th: 'สแกนใบหน้าและสุขภาพผิว', id: 'Pemindai Wajah & Kesehatan Kulit' },
  disclaimer: {
    en: 'This tool provides cosmetic skin assessments for general wellness purposes only. It is not a medical diagnosis. Consult a dermatologist for skin concerns.',
    th: 'เครื่องมือนี้ประเมินผิวในแง่ความงามเพื่อการดูแลตัวเองทั่วไปเท่านั้น ไม่ใช่การวินิจฉัยทางการแพทย์ หากกังวลเรื่องผิว ควรปรึกษาแพทย์ผิวหนัง',
    id: 'Alat ini menilai kulit dari sisi kosmetik untuk kebugaran umum saja, bukan diagnosis medis. Jika ada keluhan pada kulit, temui dokter kulit.',
  },
  error: { en: 'Error', th: 'เกิดข้อผิดพลาด', id: 'Terjadi Kesalahan' },
  tap_to_enlarge: { en: 'Tap to enlarge', th: 'แตะเพื่อดูภาพใหญ่', id: 'Perbesar' },

  single_scan_overall_score: { en: 'Overall Score', th: 'คะแนนรวม', id: 'Skor Keseluruhan' },
  single_scan_skin_age: { en: 'Skin Age: {{age}}', th: 'อายุผิว: {{age}}', id: 'Usia Kulit: {{age}}' },
  single_scan_summary: { en: 'Summary', th: 'สรุป', id: 'Ringkasan' },
  single_scan_highlights: { en: 'Highlights', th: 'จุดเด่น', id: 'Kelebihan' },
  single_scan_areas_improvement: { en: 'Areas for Improvement', th: 'จุดที่ดูแลเพิ่มได้', id: 'Yang Bisa Ditingkatkan' },
  single_scan_recommendations: { en: 'Recommendations', th: 'คำแนะนำ', id: 'Saran' },
  single_scan_priority_action: { en: 'PRIORITY ACTION', th: 'ทำก่อนเป็นอันดับแรก', id: 'PRIORITAS UTAMA' },
  single_scan_skincare_suggestions: { en: 'SKINCARE SUGGESTIONS', th: 'คำแนะนำการบำรุงผิว', id: 'SARAN PERAWATAN KULIT' },
  single_scan_lifestyle_tips: { en: 'LIFESTYLE TIPS', th: 'เคล็ดลับในชีวิตประจำวัน', id: 'TIPS GAYA HIDUP' },
  single_scan_detailed_analysis: { en: 'Detailed Analysis', th: 'ผลวิเคราะห์โดยละเอียด', id: 'Analisis Rinci' },

  single_scan_generate_link: { en: 'Generate Link', th: 'สร้างลิงก์', id: 'Buat Tautan' },
  single_scan_share_link_title: { en: 'Share Skin Analysis', th: 'แชร์ผลวิเคราะห์ผิว', id: 'Bagikan Analisis Kulit' },
  single_scan_share_link_message: {
    en: 'This will generate a private link to share your results. The link will expire in 30 days.',
    th: 'ระบบจะสร้างลิงก์ส่วนตัวสำหรับแชร์ผลของคุณ ลิงก์จะหมดอายุใน 30 วัน',
    id: 'Tautan pribadi untuk membagikan hasil Anda akan dibuat. Tautan ini kedaluwarsa dalam 30 hari.',
  },
  share_results_title: { en: 'My Skin Analysis Results', th: 'ผลวิเคราะห์ผิวของฉัน', id: 'Hasil Analisis Kulit Saya' },
  share_results_message: {
    en: 'My Skin Analysis Results\n\nScore: {{score}}/100\nSkin Age: {{skinAge}}\n\nCheck out my full AI skin analysis:\n{{url}}',
    th: 'ผลวิเคราะห์ผิวของฉัน\n\nคะแนน: {{score}}/100\nอายุผิว: {{skinAge}}\n\nดูผลวิเคราะห์ผิวด้วย AI ฉบับเต็มของฉัน:\n{{url}}',
    id: 'Hasil Analisis Kulit Saya\n\nSkor: {{score}}/100\nUsia Kulit: {{skinAge}}\n\nLihat analisis kulit AI lengkap saya:\n{{url}}',
  },
  error_share_failed: {
    en: 'Unable to generate share link. Please try again.',
    th: 'สร้างลิงก์สำหรับแชร์ไม่สำเร็จ กรุณาลองอีกครั้ง',
    id: 'Tautan belum bisa dibuat. Silakan coba lagi.',
  },

  face_a: { en: 'Face A', th: 'ใบหน้า A', id: 'Wajah A' },
  face_b: { en: 'Face B', th: 'ใบหน้า B', id: 'Wajah B' },
  pk_results_summary: { en: 'Comparison Summary', th: 'สรุปผลเปรียบเทียบ', id: 'Ringkasan Perbandingan' },
  pk_face_a_analysis: { en: 'Face A Analysis', th: 'ผลวิเคราะห์ใบหน้า A', id: 'Analisis Wajah A' },
  pk_face_b_analysis: { en: 'Face B Analysis', th: 'ผลวิเคราะห์ใบหน้า B', id: 'Analisis Wajah B' },
  pk_strengths: { en: 'Strengths', th: 'จุดเด่น', id: 'Kelebihan' },
  pk_improve: { en: 'Improve', th: 'ดูแลเพิ่ม', id: 'Tingkatkan' },
  pk_category_breakdown: { en: 'Category Breakdown', th: 'เทียบทีละด้าน', id: 'Rincian per Kategori' },
  pk_recommendations: { en: 'Personalized Recommendations', th: 'คำแนะนำเฉพาะคุณ', id: 'Saran Khusus untuk Anda' },
  pk_for_face_a: { en: 'For Face A:', th: 'สำหรับใบหน้า A:', id: 'Untuk Wajah A:' },
  pk_for_face_b: { en: 'For Face B:', th: 'สำหรับใบหน้า B:', id: 'Untuk Wajah B:' },
  pk_disclaimer: {
    en: 'This comparison is for informational purposes only. Consult a dermatologist for medical concerns.',
    th: 'ผลนี้ให้ไว้เป็นข้อมูลเท่านั้น หากกังวลเรื่องสุขภาพผิว ควรปรึกษาแพทย์ผิวหนัง',
    id: 'Perbandingan ini hanya sebagai informasi. Untuk keluhan medis, temui dokter kulit.',
  },
  pk_share_title: { en: 'Share Skin Comparison', th: 'แชร์ผลเปรียบเทียบผิว', id: 'Bagikan Perbandingan Kulit' },
  pk_share_results_message: {
    en: 'Skin Comparison Results\n\nFace A: {{scoreA}}/100\nFace B: {{scoreB}}/100\n\nSee the full comparison:\n{{url}}',
    th: 'ผลเปรียบเทียบผิว\n\nใบหน้า A: {{scoreA}}/100\nใบหน้า B: {{scoreB}}/100\n\nดูผลเปรียบเทียบฉบับเต็ม:\n{{url}}',
    id: 'Hasil Perbandingan Kulit\n\nWajah A: {{scoreA}}/100\nWajah B: {{scoreB}}/100\n\nLihat perbandingan lengkapnya:\n{{url}}',
  },

  baby_boy: { en: 'Baby Boy', th: 'ลูกชาย', id: 'Bayi Laki-laki' },
  baby_girl: { en: 'Baby Girl', th: 'ลูกสาว', id: 'Bayi Perempuan' },
  baby_feature_share_message: invitation(
    'See what your future baby might look like with AI, for free!',
    'ให้ AI ทำนายหน้าลูกในอนาคตของคุณได้ฟรี!',
    'Lihat seperti apa bayi Anda nanti dengan AI, gratis!',
  ),
  baby_disclaimer: {
    en: 'AI-generated images are for entertainment purposes only. Results do not represent actual genetic predictions.',
    th: 'ภาพจาก AI สร้างขึ้นเพื่อความสนุกเท่านั้น ไม่ใช่การทำนายทางพันธุกรรมจริง',
    id: 'Gambar buatan AI ini hanya untuk hiburan. Hasilnya bukan prediksi genetik yang sebenarnya.',
  },
});

declare module '@/base/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
