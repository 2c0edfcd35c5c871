import { addTexts, type TextsOf } from '@/app/texts/table';

const texts = addTexts({
  'buttons.back_to_cart': { en: 'Return to cart', th: 'กลับไปที่ตะกร้า', id: 'Kembali ke keranjang' },
  'texts.error': { en: 'Error', th: 'เกิดข้อผิดพลาด', id: 'Kesalahan' },
  'texts.unable_to_create_order': {
    en: 'Unable to create order. Please try again later.',
    th: 'สร้างคำสั่งซื้อไม่สำเร็จ กรุณาลองใหม่ภายหลัง',
    id: 'Pesanan tidak dapat dibuat. Silakan coba lagi nanti.',
  },
});

declare module '@/app/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
