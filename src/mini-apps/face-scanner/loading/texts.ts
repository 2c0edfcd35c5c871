import { addSection, type TextsOf } from '@/base/texts/table';

const texts = addSection('face_skin_scanner', {
  loading: { en: 'Loading...', th: 'กำลังโหลด...', id: 'Memuat...' },
  loading_disclaimer: {
    en: "Please don't close app or lock your device.\nThis could take up to %{time} depending on your connection.",
    th: 'อย่าปิดแอปหรือล็อกหน้าจอ\nอาจใช้เวลาถึง %{time} ขึ้นอยู่กับอินเทอร์เน็ตของคุณ',
    id: 'Jangan tutup aplikasi atau kunci layar.\nProses ini bisa memakan waktu hingga %{time}, tergantung koneksi Anda.',
  },
  loading_time_45s: { en: '45 seconds', th: '45 วินาที', id: '45 detik' },
  loading_time_60s: { en: '60 seconds', th: '60 วินาที', id: '60 detik' },
  loading_time_90s: { en: '90 seconds', th: '90 วินาที', id: '90 detik' },

  loading_analyzing_skin: { en: 'Analyzing Skin', th: 'กำลังวิเคราะห์ผิว', id: 'Menganalisis Kulit' },
  loading_comparing_skin: { en: 'Comparing Skin', th: 'กำลังเทียบผิว', id: 'Membandingkan Kulit' },
  loading_creating_future: { en: 'Creating Your Future Skin', th: 'กำลังสร้างผิวในอนาคต', id: 'Membuat Kulit Masa Depan' },
  loading_generating_baby: { en: 'Imagining Your Baby', th: 'กำลังนึกภาพลูกของคุณ', id: 'Membayangkan Bayi Anda' },
  loading_your_photo: { en: 'Your Photo', th: 'รูปของคุณ', id: 'Foto Anda' },
  loading_results: { en: 'Results', th: 'ผลลัพธ์', id: 'Hasil' },
  loading_now: { en: 'Now', th: 'ตอนนี้', id: 'Sekarang' },
  loading_future: { en: 'Future', th: 'อนาคต', id: 'Nanti' },
  loading_original: { en: 'Original', th: 'ต้นฉบับ', id: 'Asli' },
  loading_you: { en: 'You', th: 'คุณ', id: 'Anda' },
  comparison_vs: { en: 'vs', th: 'กับ', id: 'vs' },
  mom: { en: 'Mom', th: 'แม่', id: 'Ibu' },
  dad: { en: 'Dad', th: 'พ่อ', id: 'Ayah' },

  loading_detecting_features: {
    en: 'Detecting facial features...',
    th: 'กำลังหาส่วนต่าง ๆ ของใบหน้า...',
    id: 'Mengenali bagian wajah...',
  },
  loading_examining_skin: { en: 'Examining your skin...', th: 'กำลังดูผิวของคุณ...', id: 'Memeriksa kulit Anda...' },
  loading_analyzing_structure: {
    en: 'Reading the shape of your face...',
    th: 'กำลังดูรูปหน้า...',
    id: 'Membaca bentuk wajah...',
  },
  loading_analyzing_texture: {
    en: 'Looking at texture and tone...',
    th: 'กำลังดูความเรียบและสีผิว...',
    id: 'Melihat tekstur dan warna...',
  },
  loading_generating_assessment: {
    en: 'Writing your assessment...',
    th: 'กำลังเขียนผลประเมิน...',
    id: 'Menulis penilaian Anda...',
  },
  loading_finalizing_results: {
    en: 'Finishing your results...',
    th: 'กำลังเก็บรายละเอียดผลลัพธ์...',
    id: 'Merapikan hasil...',
  },
  loading_analyzing_face_a: {
    en: 'Analyzing first face...',
    th: 'กำลังวิเคราะห์หน้าแรก...',
    id: 'Menganalisis wajah pertama...',
  },
  loading_analyzing_face_b: {
    en: 'Analyzing second face...',
    th: 'กำลังวิเคราะห์หน้าที่สอง...',
    id: 'Menganalisis wajah kedua...',
  },
  loading_comparing_attributes: {
    en: 'Comparing point by point...',
    th: 'กำลังเทียบทีละด้าน...',
    id: 'Membandingkan satu per satu...',
  },
  loading_generating_comparison: {
    en: 'Writing the comparison...',
    th: 'กำลังเขียนผลเปรียบเทียบ...',
    id: 'Menulis perbandingan...',
  },
  loading_analyzing_concerns: {
    en: 'Looking at what can improve...',
    th: 'กำลังดูว่าอะไรดีขึ้นได้...',
    id: 'Melihat apa yang bisa membaik...',
  },
  loading_mapping_improvements: {
    en: 'Planning the improvements...',
    th: 'กำลังวางแผนการเปลี่ยนแปลง...',
    id: 'Merencanakan perbaikan...',
  },
  loading_generating_future_look: {
    en: 'Painting your future skin...',
    th: 'กำลังวาดผิวในอนาคต...',
    id: 'Melukis kulit masa depan...',
  },
  loading_applying_skincare: {
    en: 'Adding months of good care...',
    th: 'กำลังเติมผลของการดูแลผิว...',
    id: 'Menambahkan hasil perawatan...',
  },
  loading_finalizing_visualization: {
    en: 'Finishing the picture...',
    th: 'กำลังเก็บรายละเอียดภาพ...',
    id: 'Merapikan gambar...',
  },
  loading_analyzing_features: {
    en: 'Reading your features...',
    th: 'กำลังอ่านใบหน้าของคุณ...',
    id: 'Membaca raut wajah Anda...',
  },
  loading_adding_touches: {
    en: 'Adding the last touches...',
    th: 'กำลังเก็บรายละเอียดสุดท้าย...',
    id: 'Memberi sentuhan akhir...',
  },
  loading_analyzing_parents: {
    en: 'Getting to know the parents...',
    th: 'กำลังทำความรู้จักพ่อแม่...',
    id: 'Mengenal kedua orang tua...',
  },
  loading_blending_traits: { en: 'Blending both faces...', th: 'กำลังผสมสองใบหน้า...', id: 'Memadukan kedua wajah...' },
  loading_creating_baby: { en: 'Painting your baby...', th: 'กำลังวาดลูกของคุณ...', id: 'Melukis bayi Anda...' },
  loading_adding_adorable: { en: 'Adding the dimples...', th: 'กำลังเติมความน่ารัก...', id: 'Menambahkan lesung pipi...' },
});

declare module '@/base/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
