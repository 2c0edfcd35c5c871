import { addTexts, type TextsOf } from '@/base/texts/table';

const texts = addTexts({
  'face_skin_scanner.loading': { en: 'Loading...', th: 'กำลังโหลด...', id: 'Memuat...' },
  'face_skin_scanner.loading_disclaimer': {
    en: "Please don't close app or lock your device.\nThis could take up to %{time} depending on your connection.",
    th: 'อย่าปิดแอปหรือล็อกหน้าจอ\nอาจใช้เวลาถึง %{time} ขึ้นอยู่กับอินเทอร์เน็ตของคุณ',
    id: 'Jangan tutup aplikasi atau kunci layar.\nProses ini bisa memakan waktu hingga %{time}, tergantung koneksi Anda.',
  },
  'face_skin_scanner.loading_time_30s': { en: '30 seconds', th: '30 วินาที', id: '30 detik' },
  'face_skin_scanner.loading_time_45s': { en: '45 seconds', th: '45 วินาที', id: '45 detik' },
  'face_skin_scanner.loading_time_60s': { en: '60 seconds', th: '60 วินาที', id: '60 detik' },
  'face_skin_scanner.loading_time_90s': { en: '90 seconds', th: '90 วินาที', id: '90 detik' },

  'face_skin_scanner.loading_analyzing_skin': { en: 'Analyzing Skin', th: 'กำลังวิเคราะห์ผิว', id: 'Menganalisis Kulit' },
  'face_skin_scanner.loading_comparing_skin': { en: 'Comparing Skin', th: 'กำลังเทียบผิว', id: 'Membandingkan Kulit' },
  'face_skin_scanner.loading_creating_future': {
    en: 'Creating Your Future Skin',
    th: 'กำลังสร้างผิวในอนาคต',
    id: 'Membuat Kulit Masa Depan',
  },
  'face_skin_scanner.loading_future_self': {
    en: 'Meeting Your Future Self',
    th: 'กำลังพบตัวคุณในอนาคต',
    id: 'Menemui Diri Masa Depan',
  },
  'face_skin_scanner.loading_transforming': { en: 'Changing Your Look', th: 'กำลังเปลี่ยนลุค', id: 'Mengubah Penampilan' },
  'face_skin_scanner.loading_generating_baby': {
    en: 'Imagining Your Baby',
    th: 'กำลังนึกภาพลูกของคุณ',
    id: 'Membayangkan Bayi Anda',
  },
  'face_skin_scanner.loading_finding_pet': {
    en: 'Finding Your Pet Twin',
    th: 'กำลังหาแฝดสัตว์เลี้ยง',
    id: 'Mencari Kembaran Hewan',
  },
  'face_skin_scanner.loading_becoming_kpop': { en: 'Becoming an Idol', th: 'กำลังเป็นไอดอล', id: 'Menjadi Idola' },
  'face_skin_scanner.loading_creating_anime': {
    en: 'Drawing Your Character',
    th: 'กำลังวาดตัวละคร',
    id: 'Menggambar Tokoh Anda',
  },
  'face_skin_scanner.loading_time_traveling': { en: 'Time Traveling', th: 'กำลังย้อนเวลา', id: 'Menjelajah Waktu' },
  'face_skin_scanner.loading_creating_bridal': { en: 'Dressing You Up', th: 'กำลังแต่งชุดให้คุณ', id: 'Mendandani Anda' },
  'face_skin_scanner.loading_creating_passport': {
    en: 'Making Your ID Photo',
    th: 'กำลังทำรูปติดบัตร',
    id: 'Membuat Pasfoto',
  },
  'face_skin_scanner.loading_styling_hair': { en: 'Styling Your Hair', th: 'กำลังทำผม', id: 'Menata Rambut' },

  'face_skin_scanner.loading_your_photo': { en: 'Your Photo', th: 'รูปของคุณ', id: 'Foto Anda' },
  'face_skin_scanner.loading_results': { en: 'Results', th: 'ผลลัพธ์', id: 'Hasil' },
  'face_skin_scanner.loading_now': { en: 'Now', th: 'ตอนนี้', id: 'Sekarang' },
  'face_skin_scanner.loading_future': { en: 'Future', th: 'อนาคต', id: 'Nanti' },
  'face_skin_scanner.loading_original': { en: 'Original', th: 'ต้นฉบับ', id: 'Asli' },
  'face_skin_scanner.loading_transformed': { en: 'New Look', th: 'ลุคใหม่', id: 'Tampilan Baru' },
  'face_skin_scanner.loading_you': { en: 'You', th: 'คุณ', id: 'Anda' },
  'face_skin_scanner.loading_pet_twin': { en: 'Pet Twin', th: 'แฝดสัตว์เลี้ยง', id: 'Kembaran' },
  'face_skin_scanner.loading_kpop_idol': { en: 'K-Pop Idol', th: 'ไอดอล K-Pop', id: 'Idola K-Pop' },
  'face_skin_scanner.loading_anime': { en: 'Anime', th: 'อนิเมะ', id: 'Anime' },
  'face_skin_scanner.loading_era_look': { en: 'Then', th: 'ลุคย้อนยุค', id: 'Tempo Dulu' },
  'face_skin_scanner.loading_bridal': { en: 'Wedding Look', th: 'ลุคแต่งงาน', id: 'Pengantin' },
  'face_skin_scanner.loading_passport': { en: 'ID Photo', th: 'รูปติดบัตร', id: 'Pasfoto' },
  'face_skin_scanner.loading_new_style': { en: 'New Style', th: 'ทรงใหม่', id: 'Gaya Baru' },
  'face_skin_scanner.comparison_vs': { en: 'vs', th: 'กับ', id: 'vs' },
  'face_skin_scanner.mom': { en: 'Mom', th: 'แม่', id: 'Ibu' },
  'face_skin_scanner.dad': { en: 'Dad', th: 'พ่อ', id: 'Ayah' },

  'face_skin_scanner.loading_detecting_features': {
    en: 'Detecting facial features...',
    th: 'กำลังหาส่วนต่าง ๆ ของใบหน้า...',
    id: 'Mengenali bagian wajah...',
  },
  'face_skin_scanner.loading_examining_skin': {
    en: 'Examining your skin...',
    th: 'กำลังดูผิวของคุณ...',
    id: 'Memeriksa kulit Anda...',
  },
  'face_skin_scanner.loading_analyzing_texture': {
    en: 'Looking at texture and tone...',
    th: 'กำลังดูความเรียบและสีผิว...',
    id: 'Melihat tekstur dan warna...',
  },
  'face_skin_scanner.loading_generating_assessment': {
    en: 'Writing your assessment...',
    th: 'กำลังเขียนผลประเมิน...',
    id: 'Menulis penilaian Anda...',
  },
  'face_skin_scanner.loading_finalizing_results': {
    en: 'Finishing your results...',
    th: 'กำลังเก็บรายละเอียดผลลัพธ์...',
    id: 'Merapikan hasil...',
  },
  'face_skin_scanner.loading_analyzing_face_a': {
    en: 'Analyzing first face...',
    th: 'กำลังวิเคราะห์หน้าแรก...',
    id: 'Menganalisis wajah pertama...',
  },
  'face_skin_scanner.loading_analyzing_face_b': {
    en: 'Analyzing second face...',
    th: 'กำลังวิเคราะห์หน้าที่สอง...',
    id: 'Menganalisis wajah kedua...',
  },
  'face_skin_scanner.loading_comparing_attributes': {
    en: 'Comparing point by point...',
    th: 'กำลังเทียบทีละด้าน...',
    id: 'Membandingkan satu per satu...',
  },
  'face_skin_scanner.loading_generating_comparison': {
    en: 'Writing the comparison...',
    th: 'กำลังเขียนผลเปรียบเทียบ...',
    id: 'Menulis perbandingan...',
  },
  'face_skin_scanner.loading_analyzing_concerns': {
    en: 'Looking at what can improve...',
    th: 'กำลังดูว่าอะไรดีขึ้นได้...',
    id: 'Melihat apa yang bisa membaik...',
  },
  'face_skin_scanner.loading_mapping_improvements': {
    en: 'Planning the improvements...',
    th: 'กำลังวางแผนการเปลี่ยนแปลง...',
    id: 'Merencanakan perbaikan...',
  },
  'face_skin_scanner.loading_generating_future_look': {
    en: 'Painting your future skin...',
    th: 'กำลังวาดผิวในอนาคต...',
    id: 'Melukis kulit masa depan...',
  },
  'face_skin_scanner.loading_applying_skincare': {
    en: 'Adding months of good care...',
    th: 'กำลังเติมผลของการดูแลผิว...',
    id: 'Menambahkan hasil perawatan...',
  },
  'face_skin_scanner.loading_finalizing_visualization': {
    en: 'Finishing the picture...',
    th: 'กำลังเก็บรายละเอียดภาพ...',
    id: 'Merapikan gambar...',
  },
  'face_skin_scanner.loading_analyzing_features': {
    en: 'Reading your features...',
    th: 'กำลังอ่านใบหน้าของคุณ...',
    id: 'Membaca raut wajah Anda...',
  },
  'face_skin_scanner.loading_applying_age': {
    en: 'Adding the years...',
    th: 'กำลังเติมวัย...',
    id: 'Menambahkan usia...',
  },
  'face_skin_scanner.loading_generating_future': {
    en: 'Painting the years to come...',
    th: 'กำลังวาดปีที่จะมาถึง...',
    id: 'Melukis tahun-tahun mendatang...',
  },
  'face_skin_scanner.loading_adding_details': {
    en: 'Adding fine details...',
    th: 'กำลังเติมรายละเอียด...',
    id: 'Menambahkan detail halus...',
  },
  'face_skin_scanner.loading_analyzing_structure': {
    en: 'Reading the shape of your face...',
    th: 'กำลังดูรูปหน้า...',
    id: 'Membaca bentuk wajah...',
  },
  'face_skin_scanner.loading_applying_features': {
    en: 'Changing the features...',
    th: 'กำลังเปลี่ยนโครงหน้า...',
    id: 'Mengubah raut wajah...',
  },
  'face_skin_scanner.loading_refining': {
    en: 'Refining the look...',
    th: 'กำลังปรับลุคให้เนียน...',
    id: 'Menghaluskan penampilan...',
  },
  'face_skin_scanner.loading_adding_touches': {
    en: 'Adding the last touches...',
    th: 'กำลังเก็บรายละเอียดสุดท้าย...',
    id: 'Memberi sentuhan akhir...',
  },
  'face_skin_scanner.loading_analyzing_parents': {
    en: 'Getting to know the parents...',
    th: 'กำลังทำความรู้จักพ่อแม่...',
    id: 'Mengenal kedua orang tua...',
  },
  'face_skin_scanner.loading_blending_traits': {
    en: 'Blending both faces...',
    th: 'กำลังผสมสองใบหน้า...',
    id: 'Memadukan kedua wajah...',
  },
  'face_skin_scanner.loading_creating_baby': {
    en: 'Painting your baby...',
    th: 'กำลังวาดลูกของคุณ...',
    id: 'Melukis bayi Anda...',
  },
  'face_skin_scanner.loading_adding_adorable': {
    en: 'Adding the dimples...',
    th: 'กำลังเติมความน่ารัก...',
    id: 'Menambahkan lesung pipi...',
  },
  'face_skin_scanner.loading_searching_pets': {
    en: 'Asking cats and dogs...',
    th: 'กำลังถามหมาแมว...',
    id: 'Bertanya pada kucing dan anjing...',
  },
  'face_skin_scanner.loading_creating_pet': {
    en: 'Painting your twin...',
    th: 'กำลังวาดแฝดของคุณ...',
    id: 'Melukis kembaran Anda...',
  },
  'face_skin_scanner.loading_finishing': { en: 'Almost there...', th: 'ใกล้เสร็จแล้ว...', id: 'Hampir selesai...' },
  'face_skin_scanner.loading_analyzing_face': {
    en: 'Reading your face...',
    th: 'กำลังอ่านใบหน้า...',
    id: 'Membaca wajah Anda...',
  },
  'face_skin_scanner.loading_styling_makeup': {
    en: 'Doing hair and makeup...',
    th: 'กำลังแต่งหน้าทำผม...',
    id: 'Merias wajah dan rambut...',
  },
  'face_skin_scanner.loading_applying_idol': {
    en: 'Choosing the stage outfit...',
    th: 'กำลังเลือกชุดขึ้นเวที...',
    id: 'Memilih kostum panggung...',
  },
  'face_skin_scanner.loading_perfecting': { en: 'Setting the lights...', th: 'กำลังจัดไฟ...', id: 'Mengatur lampu...' },
  'face_skin_scanner.loading_applying_anime': {
    en: 'Drawing the lines...',
    th: 'กำลังร่างเส้น...',
    id: 'Menggambar garis...',
  },
  'face_skin_scanner.loading_adding_character': {
    en: 'Giving you a story...',
    th: 'กำลังใส่เรื่องราวให้ตัวละคร...',
    id: 'Memberi Anda cerita...',
  },
  'face_skin_scanner.loading_final_render': {
    en: 'Coloring the last frame...',
    th: 'กำลังลงสีเฟรมสุดท้าย...',
    id: 'Mewarnai gambar terakhir...',
  },
  'face_skin_scanner.loading_applying_era': {
    en: 'Turning back the clock...',
    th: 'กำลังหมุนเวลากลับ...',
    id: 'Memutar balik waktu...',
  },
  'face_skin_scanner.loading_adding_period': {
    en: 'Choosing clothes of the time...',
    th: 'กำลังเลือกเสื้อผ้ายุคนั้น...',
    id: 'Memilih busana zaman itu...',
  },
  'face_skin_scanner.loading_completing': { en: 'Arriving soon...', th: 'ใกล้ถึงแล้ว...', id: 'Segera tiba...' },
  'face_skin_scanner.loading_applying_bridal': {
    en: 'Choosing the outfit...',
    th: 'กำลังเลือกชุด...',
    id: 'Memilih busana...',
  },
  'face_skin_scanner.loading_adding_elegant': {
    en: 'Adding flowers and light...',
    th: 'กำลังเติมดอกไม้และแสง...',
    id: 'Menambahkan bunga dan cahaya...',
  },
  'face_skin_scanner.loading_final_touches': {
    en: 'Adding the last touches...',
    th: 'กำลังเก็บรายละเอียดสุดท้าย...',
    id: 'Memberi sentuhan akhir...',
  },
  'face_skin_scanner.loading_detecting_face': {
    en: 'Finding your face...',
    th: 'กำลังหาใบหน้า...',
    id: 'Mencari wajah Anda...',
  },
  'face_skin_scanner.loading_adjusting_background': {
    en: 'Clearing the background...',
    th: 'กำลังปรับพื้นหลัง...',
    id: 'Merapikan latar...',
  },
  'face_skin_scanner.loading_applying_requirements': {
    en: 'Cutting it to size...',
    th: 'กำลังตัดให้ได้ขนาด...',
    id: 'Memotong sesuai ukuran...',
  },
  'face_skin_scanner.loading_final_adjustments': {
    en: 'Checking the result...',
    th: 'กำลังตรวจผลลัพธ์...',
    id: 'Memeriksa hasil...',
  },
  'face_skin_scanner.loading_analyzing_face_shape': {
    en: 'Reading the shape of your face...',
    th: 'กำลังดูรูปหน้า...',
    id: 'Membaca bentuk wajah...',
  },
  'face_skin_scanner.loading_applying_hairstyle': {
    en: 'Cutting and combing...',
    th: 'กำลังตัดและหวี...',
    id: 'Memotong dan menyisir...',
  },
  'face_skin_scanner.loading_blending': {
    en: 'Letting it fall into place...',
    th: 'กำลังจัดทรงให้เข้าที่...',
    id: 'Menata rambut...',
  },
});

declare module '@/base/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
