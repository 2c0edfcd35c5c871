import { addTexts, type TextsOf } from '@/base/texts/table';

const texts = addTexts({
  'face_skin_scanner.tap_to_scan': { en: 'Tap to Scan Your Skin', th: 'แตะเพื่อสแกนผิว', id: 'Ketuk untuk Pindai Kulit' },
  'face_skin_scanner.scan_subtitle': {
    en: 'Get a comprehensive AI-powered skin analysis',
    th: 'ให้ AI วิเคราะห์สภาพผิวของคุณอย่างละเอียด',
    id: 'Dapatkan analisis kulit lengkap dengan AI',
  },
  'face_skin_scanner.more_features': { en: 'More Features', th: 'ลองอย่างอื่นด้วย', id: 'Fitur Lainnya' },

  'face_skin_scanner.skin_comparison': { en: 'Skin Comparison', th: 'เทียบผิวสองคน', id: 'Perbandingan Kulit' },
  'face_skin_scanner.skin_comparison_subtitle': {
    en: 'Compare two profiles side by side',
    th: 'เทียบผิวของสองคนแบบเห็นชัด ๆ',
    id: 'Bandingkan dua wajah berdampingan',
  },
  'face_skin_scanner.baby_prediction': { en: 'Baby Prediction', th: 'ทำนายหน้าลูก', id: 'Prediksi Bayi' },
  'face_skin_scanner.baby_subtitle': {
    en: 'See what your future baby might look like by combining two parent photos',
    th: 'รวมรูปพ่อแม่ ดูว่าลูกในอนาคตจะหน้าตาแบบไหน',
    id: 'Lihat seperti apa bayi Anda nanti',
  },
});

declare module '@/base/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
