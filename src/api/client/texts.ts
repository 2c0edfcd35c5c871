import { addTexts, type TextsOf } from '@/base/texts/table';

const texts = addTexts({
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
