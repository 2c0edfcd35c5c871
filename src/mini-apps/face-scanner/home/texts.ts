import { addSection, type TextsOf } from '@/base/texts/table';

const texts = addSection('face_skin_scanner', {
  tap_to_scan: { en: 'Tap to Scan Your Skin', th: 'แตะเพื่อสแกนผิว', id: 'Ketuk untuk Pindai Kulit' },
  scan_subtitle: {
    en: 'Get a comprehensive AI-powered skin analysis',
    th: 'ให้ AI วิเคราะห์สภาพผิวของคุณอย่างละเอียด',
    id: 'Dapatkan analisis kulit lengkap dengan AI',
  },
  more_features: { en: 'More Features', th: 'ลองอย่างอื่นด้วย', id: 'Fitur Lainnya' },

  skin_comparison: { en: 'Skin Comparison', th: 'เทียบผิวสองคน', id: 'Perbandingan Kulit' },
  skin_comparison_subtitle: {
    en: 'Compare two profiles side by side',
    th: 'เทียบผิวของสองคนแบบเห็นชัด ๆ',
    id: 'Bandingkan dua wajah berdampingan',
  },
  baby_prediction: { en: 'Baby Prediction', th: 'ทำนายหน้าลูก', id: 'Prediksi Bayi' },
  baby_subtitle: {
    en: 'See what your future baby might look like by combining two parent photos',
    th: 'รวมรูปพ่อแม่ ดูว่าลูกในอนาคตจะหน้าตาแบบไหน',
    id: 'Lihat seperti apa bayi Anda nanti',
  },
});

declare module '@/base/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
