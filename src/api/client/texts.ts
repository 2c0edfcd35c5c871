import { addTexts, type TextsOf } from '@/base/texts/table';

const texts = addTexts({
  'failures.no_answer': {
    en: 'No answer came. Please check your connection and try again.',
    th: 'ยังไม่ได้รับคำตอบ กรุณาตรวจสอบการเชื่อมต่อแล้วลองอีกครั้ง',
    id: 'Belum ada jawaban. Periksa koneksi Anda, lalu coba lagi.',
  },
  'failures.other': {
    en: 'This didn’t work. Please try again in a moment.',
    th: 'ดำเนินการไม่สำเร็จ กรุณาลองอีกครั้งในอีกสักครู่',
    id: 'Ini tidak berhasil. Coba lagi sebentar lagi.',
  },
  'failures.too_large': {
    en: 'This file is too large. Please choose a smaller one.',
    th: 'ไฟล์มีขนาดใหญ่เกินไป กรุณาเลือกไฟล์ที่เล็กกว่านี้',
    id: 'File ini terlalu besar. Pilih file yang lebih kecil.',
  },
  'failures.too_often': {
    en: 'Too many tries. Please wait a little before you try again.',
    th: 'ลองหลายครั้งเกินไป กรุณารอสักครู่แล้วลองอีกครั้ง',
    id: 'Terlalu banyak percobaan. Tunggu sebentar sebelum mencoba lagi.',
  },
  'writes.unknown': { en: 'Did it go through?', th: 'รายการสำเร็จหรือยัง', id: 'Apakah berhasil?' },
  'writes.look_again_message': {
    en: 'No clear answer came, so we can’t tell yet. Please look again before you try once more.',
    th: 'เรายังไม่ได้รับคำตอบที่ชัดเจน จึงยังบอกไม่ได้ กรุณาตรวจสอบอีกครั้งก่อนทำรายการซ้ำ',
    id: 'Belum ada jawaban yang jelas, jadi kami belum tahu. Periksa lagi sebelum Anda mencoba ulang.',
  },
  'writes.order': { en: 'Your order', th: 'คำสั่งซื้อของคุณ', id: 'Pesanan Anda' },
  'writes.cart': { en: 'Your cart', th: 'ตะกร้าของคุณ', id: 'Keranjang Anda' },
  'writes.look_again': { en: 'Look again', th: 'ตรวจสอบอีกครั้ง', id: 'Periksa lagi' },
  'writes.send_again_message': {
    en: 'No clear answer came. It may have arrived: if you send it again, it could arrive twice.',
    th: 'เรายังไม่ได้รับคำตอบที่ชัดเจน ข้อมูลอาจส่งถึงแล้ว หากส่งอีกครั้งอาจซ้ำกัน',
    id: 'Belum ada jawaban yang jelas. Mungkin sudah terkirim: jika dikirim lagi, bisa sampai dua kali.',
  },
  'writes.send_again': { en: 'Send again', th: 'ส่งอีกครั้ง', id: 'Kirim lagi' },
});

declare module '@/base/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
