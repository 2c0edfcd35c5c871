/*
 * Contains the wording of the ID photo transform in English, Thai and Indonesian: the screens, the
 * names and print sizes of eight documents, and the notes on what authorities accept. The
 * addSection call places it in the face_skin_scanner section on loading, and the declaration at
 * the end exposes the keys to the type checker. passportPhoto.ts reaches the document texts
 * through keys built from the document value, and names the two disclaimers directly. The sizes
 * are display text, as the request from that file carries the document type and not a measurement.
 */
import { addSection, type TextsOf } from '@/base/texts/table';
import { invitation } from '../../features/invitation';

/**
 * A document needs two entries, passport_type_ and passport_size_, each followed by its value in
 * passportPhoto.ts. Thai ID, driving license and résumé all read 2.5×3 cm, yet each has its own
 * size key because the lookup goes by document and not by size. Indonesian writes the decimal with
 * a comma, 2,5×3, where English and Thai use a point, so sizes can't be copied across the three
 * without a look. Two disclaimers exist for two moments: one tells how to take the photo, the
 * other warns about edited pictures before the result is submitted.
 */
const texts = addSection('face_skin_scanner', {
  passport_photo: { en: 'Passport Photo', th: 'รูปติดบัตร', id: 'Pasfoto' },
  passport_photo_card: {
    en: 'AI ID photos for any document',
    th: 'รูปถ่ายจาก AI สำหรับเอกสารทุกแบบ',
    id: 'Pasfoto AI untuk segala dokumen',
  },
  passport_photo_share_message: invitation(
    'Created my ID photo with AI!\n\nCreate your passport photos for free.',
    'ฉันทำรูปติดบัตรด้วย AI!\n\nทำรูปติดบัตรของคุณได้ฟรี',
    'Pasfoto saya dibuat dengan AI!\n\nBuat pasfoto Anda gratis.',
  ),
  passport_photo_in_history: { en: 'Passport photo', th: 'รูปติดบัตร', id: 'Pasfoto' },
  loading_time_30s: { en: '30 seconds', th: '30 วินาที', id: '30 detik' },
  loading_creating_passport: { en: 'Making Your ID Photo', th: 'กำลังทำรูปติดบัตร', id: 'Membuat Pasfoto' },
  loading_passport: { en: 'ID Photo', th: 'รูปติดบัตร', id: 'Pasfoto' },
  loading_detecting_face: { en: 'Finding your face...', th: 'กำลังหาใบหน้า...', id: 'Mencari wajah Anda...' },
  loading_adjusting_background: { en: 'Clearing the background...', th: 'กำลังปรับพื้นหลัง...', id: 'Merapikan latar...' },
  loading_applying_requirements: {
    en: 'Cutting it to size...',
    th: 'กำลังตัดให้ได้ขนาด...',
    id: 'Memotong sesuai ukuran...',
  },
  loading_final_adjustments: { en: 'Checking the result...', th: 'กำลังตรวจผลลัพธ์...', id: 'Memeriksa hasil...' },

  passport_photo_title: { en: 'ID Photos From Home', th: 'ถ่ายรูปติดบัตรที่บ้าน', id: 'Pasfoto dari Rumah' },
  passport_photo_subtitle: {
    en: 'Add a photo and get it cut to size, on a plain background',
    th: 'เพิ่มรูป แล้วรับรูปที่ตัดขนาดพอดีบนพื้นหลังเรียบ',
    id: 'Tambahkan foto, lalu dapatkan ukuran yang pas dengan latar polos',
  },
  passport_photo_select: { en: 'What Is It For?', th: 'ใช้ทำเอกสารอะไร', id: 'Untuk Dokumen Apa?' },
  passport_supported_documents: { en: 'Documents', th: 'เอกสารที่ทำได้', id: 'Dokumen yang Didukung' },
  passport_photo_specs: { en: 'Photo Details', th: 'รายละเอียดรูป', id: 'Detail Foto' },
  passport_photo_specs_print_size: { en: 'Print size', th: 'ขนาดพิมพ์', id: 'Ukuran cetak' },
  passport_photo_specs_resolution: { en: 'Resolution', th: 'ความละเอียด', id: 'Resolusi' },
  passport_photo_specs_background: { en: 'Background', th: 'พื้นหลัง', id: 'Latar' },
  passport_type_thai_id: { en: 'Thai ID Card', th: 'บัตรประชาชนไทย', id: 'KTP Thailand' },
  passport_type_thai_passport: { en: 'Thai Passport', th: 'หนังสือเดินทางไทย', id: 'Paspor Thailand' },
  passport_type_thai_drivers: { en: 'Thai Driving License', th: 'ใบขับขี่ไทย', id: 'SIM Thailand' },
  passport_type_resume: { en: 'Résumé', th: 'เรซูเม่', id: 'CV' },
  passport_type_japan_visa: { en: 'Japan Visa', th: 'วีซ่าญี่ปุ่น', id: 'Visa Jepang' },
  passport_type_korea_visa: { en: 'Korea Visa', th: 'วีซ่าเกาหลี', id: 'Visa Korea' },
  passport_type_china_visa: { en: 'China Visa', th: 'วีซ่าจีน', id: 'Visa Tiongkok' },
  passport_type_us_visa: { en: 'US Visa', th: 'วีซ่าสหรัฐฯ', id: 'Visa AS' },
  passport_size_thai_id: { en: '2.5×3 cm', th: '2.5×3 ซม.', id: '2,5×3 cm' },
  passport_size_thai_passport: { en: '4×6 cm', th: '4×6 ซม.', id: '4×6 cm' },
  passport_size_thai_drivers: { en: '2.5×3 cm', th: '2.5×3 ซม.', id: '2,5×3 cm' },
  passport_size_resume: { en: '2.5×3 cm', th: '2.5×3 ซม.', id: '2,5×3 cm' },
  passport_size_japan_visa: { en: '4.5×4.5 cm', th: '4.5×4.5 ซม.', id: '4,5×4,5 cm' },
  passport_size_korea_visa: { en: '3.5×4.5 cm', th: '3.5×4.5 ซม.', id: '3,5×4,5 cm' },
  passport_size_china_visa: { en: '3.3×4.8 cm', th: '3.3×4.8 ซม.', id: '3,3×4,8 cm' },
  passport_size_us_visa: { en: '2×2 inches', th: '2×2 นิ้ว', id: '2×2 inci' },

  passport_photo_generate: { en: 'Make My Photo', th: 'ทำรูปติดบัตร', id: 'Buat Pasfoto' },
  passport_photo_disclaimer: {
    en: 'Look straight into the camera, with your face uncovered and in even lighting. Check the rules of the authority that asks for the photo.',
    th: 'มองตรงมาที่กล้อง ไม่มีอะไรบังหน้า และแสงสม่ำเสมอ ตรวจเงื่อนไขของหน่วยงานที่ขอรูปด้วย',
    id: 'Tatap kamera, wajah tidak tertutup, cahaya merata. Periksa aturan instansi yang meminta foto.',
  },
  passport_photo_result_disclaimer: {
    en: 'Made by AI. Some authorities refuse edited photos: check their rules before you submit it.',
    th: 'สร้างด้วย AI บางหน่วยงานอาจไม่รับรูปที่ผ่านการแต่ง ตรวจเงื่อนไขก่อนยื่น',
    id: 'Dibuat oleh AI. Instansi dapat menolak foto yang diedit: periksa aturannya dahulu.',
  },
  passport_photo_try_another: { en: 'Make Another Photo', th: 'ทำรูปอื่น', id: 'Buat Foto Lain' },
  passport_photo_generation_failed: { en: 'No ID Photo Yet', th: 'ยังทำรูปไม่สำเร็จ', id: 'Pasfoto Belum Jadi' },
  passport_photo_saved_message: {
    en: 'Your ID photo is in your photo gallery.',
    th: 'บันทึกรูปติดบัตรไว้ในคลังภาพแล้ว',
    id: 'Pasfoto Anda sudah ada di galeri.',
  },
  passport_photo_feature_share_message: invitation(
    'Make ID photos for any document with AI!',
    'ทำรูปติดบัตรสำหรับทุกเอกสารด้วย AI!',
    'Buat pasfoto untuk dokumen apa pun dengan AI!',
  ),
  passport_photo_success_badge: { en: 'Ready for your %{style}!', th: 'พร้อมใช้กับ%{style}!', id: 'Siap untuk %{style}!' },
});

/**
 * Without this block the keys would still be registered at run time, but TextTable would lack
 * them, and code typed against it couldn't know passport_size_us_visa or its neighbours.
 */
declare module '@/base/texts/table' {
  // Reads the type of texts, not its value, so nothing here runs. A removed document text also
  // leaves the table type, which lets the compiler point to typed uses of the old key.
  interface TextTable extends TextsOf<typeof texts> {}
}
