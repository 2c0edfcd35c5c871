import { APP_LINK } from '@/base/config';
import { addTexts, type TextsOf } from '@/base/texts/table';

const store = APP_LINK ? APP_LINK.android : '';

const texts = addTexts({
  'face_skin_scanner.share_generic_message': {
    en: `Get your AI skin analysis for free!\nDownload the Tavoro app today: ${store}`,
    th: `ให้ AI วิเคราะห์ผิวของคุณฟรี!\nดาวน์โหลดแอป Tavoro ได้เลยวันนี้: ${store}`,
    id: `Dapatkan analisis kulit AI gratis!\nUnduh aplikasi Tavoro hari ini: ${store}`,
  },
  'face_skin_scanner.pk_select_photo': { en: 'Select Photo', th: 'เลือกรูป', id: 'Pilih Foto' },
  'face_skin_scanner.pk_select_photo_message': {
    en: 'How would you like to add a photo?',
    th: 'อยากเพิ่มรูปอย่างไร',
    id: 'Bagaimana Anda ingin menambahkan foto?',
  },
  'face_skin_scanner.tap_to_add': { en: 'Tap to add', th: 'แตะเพื่อเพิ่ม', id: 'Ketuk untuk menambah' },

  'face_skin_scanner.pk_title': { en: 'Compare Two Faces', th: 'เทียบผิวสองคน', id: 'Bandingkan Dua Wajah' },
  'face_skin_scanner.pk_subtitle': {
    en: 'Add two photos and see whose skin does better, point by point',
    th: 'เพิ่มรูปสองคน แล้วดูว่าผิวใครดีกว่ากันในแต่ละด้าน',
    id: 'Tambahkan dua foto dan lihat kulit siapa yang lebih baik, satu per satu',
  },
  'face_skin_scanner.pk_detailed_comparison': {
    en: 'Detailed Comparison',
    th: 'ผลเปรียบเทียบละเอียด',
    id: 'Perbandingan Rinci',
  },
  'face_skin_scanner.pk_start_comparison': { en: 'Start Comparison', th: 'เริ่มเปรียบเทียบ', id: 'Mulai Perbandingan' },
  'face_skin_scanner.pk_generating_link': { en: 'Generating Link...', th: 'กำลังสร้างลิงก์...', id: 'Membuat Tautan...' },
  'face_skin_scanner.pk_comparison_failed': {
    en: 'Comparison Failed',
    th: 'เปรียบเทียบไม่สำเร็จ',
    id: 'Perbandingan Gagal',
  },
  'face_skin_scanner.pk_comparison_failed_message': {
    en: 'Unable to compare the images. Please try again.',
    th: 'เทียบรูปไม่สำเร็จ ลองอีกครั้งนะ',
    id: 'Gambar belum bisa dibandingkan. Silakan coba lagi.',
  },
});

declare module '@/base/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
