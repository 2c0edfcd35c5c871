import { addTexts, type TextsOf } from '@/base/texts/table';

const texts = addTexts({
  'texts.link_preview_type': { en: 'Packages', th: 'แพ็กเกจ', id: 'Paket' },
  'buttons.add_to_cart_preview_card': { en: 'Add to Cart', th: 'ใส่ตะกร้า', id: 'Masukkan keranjang' },
  'errors.add_to_cart_failed': {
    en: 'Failed to add to cart',
    th: 'เพิ่มลงตะกร้าไม่สำเร็จ',
    id: 'Gagal memasukkan ke keranjang',
  },
});

declare module '@/base/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
