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
  'face_skin_scanner.hairstyle_try_on': { en: 'Hairstyle Try-On', th: 'ลองทรงผม', id: 'Coba Gaya Rambut' },
  'face_skin_scanner.hairstyle_subtitle': {
    en: 'Try new hairstyles with AI',
    th: 'ลองทรงผมใหม่ด้วย AI',
    id: 'Coba gaya rambut baru dengan AI',
  },
  'face_skin_scanner.future_self': { en: 'Future Self', th: 'ตัวฉันในอนาคต', id: 'Diri Masa Depan' },
  'face_skin_scanner.future_self_subtitle': {
    en: 'See yourself at any age',
    th: 'ดูหน้าตัวเองในวัยที่อยากรู้',
    id: 'Lihat diri Anda di usia berapa pun',
  },
  'face_skin_scanner.gender_swap': { en: 'Gender Swap', th: 'สลับเพศ', id: 'Tukar Gender' },
  'face_skin_scanner.gender_swap_subtitle': {
    en: 'See yourself as another gender',
    th: 'ถ้าเป็นอีกเพศ จะหน้าตาแบบไหน',
    id: 'Lihat diri Anda sebagai gender lain',
  },
  'face_skin_scanner.anime_transform': { en: 'Anime Transform', th: 'แปลงเป็นอนิเมะ', id: 'Jadi Anime' },
  'face_skin_scanner.anime_subtitle': {
    en: 'Become a Japanese anime character',
    th: 'กลายเป็นตัวละครอนิเมะญี่ปุ่น',
    id: 'Jadilah karakter anime Jepang',
  },
  'face_skin_scanner.kpop_transform': { en: 'K-Pop Transform', th: 'แปลงเป็นไอดอล K-Pop', id: 'Jadi Idola K-Pop' },
  'face_skin_scanner.kpop_subtitle': {
    en: 'Become a K-Pop idol',
    th: 'เป็นไอดอลเกาหลีสักวัน',
    id: 'Tampil seperti idola K-Pop',
  },
  'face_skin_scanner.wedding': { en: 'Pernikahan', th: 'ชุดแต่งงาน', id: 'Pernikahan' },
  'face_skin_scanner.wedding_subtitle': {
    en: 'See yourself as bride or groom',
    th: 'ดูตัวเองในลุคเจ้าสาวหรือเจ้าบ่าว',
    id: 'Lihat diri Anda sebagai pengantin',
  },
  'face_skin_scanner.thai_era': { en: 'Thai Era', th: 'ย้อนยุคไทย', id: 'Era Thailand' },
  'face_skin_scanner.thai_era_subtitle': {
    en: 'Time travel to different decades',
    th: 'ย้อนเวลาไปแต่งตัวตามยุคต่าง ๆ',
    id: 'Menjelajah gaya dari berbagai dekade',
  },
  'face_skin_scanner.baby_prediction': { en: 'Baby Prediction', th: 'ทำนายหน้าลูก', id: 'Prediksi Bayi' },
  'face_skin_scanner.baby_subtitle': {
    en: 'See what your future baby might look like by combining two parent photos',
    th: 'รวมรูปพ่อแม่ ดูว่าลูกในอนาคตจะหน้าตาแบบไหน',
    id: 'Lihat seperti apa bayi Anda nanti',
  },
  'face_skin_scanner.passport_photo': { en: 'Passport Photo', th: 'รูปติดบัตร', id: 'Pasfoto' },
  'face_skin_scanner.passport_subtitle': {
    en: 'AI ID photos for any document',
    th: 'รูปถ่ายจาก AI สำหรับเอกสารทุกแบบ',
    id: 'Pasfoto AI untuk segala dokumen',
  },
  'face_skin_scanner.pet_twin': { en: 'Pet Twin', th: 'คู่แฝดสัตว์เลี้ยง', id: 'Kembaran Hewan' },
  'face_skin_scanner.pet_twin_subtitle': {
    en: 'Find your pet lookalike',
    th: 'หาน้องหมาน้องแมวที่หน้าเหมือนคุณ',
    id: 'Temukan hewan yang mirip Anda',
  },
});

declare module '@/base/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
