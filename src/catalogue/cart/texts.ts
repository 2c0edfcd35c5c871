import { addTexts, type TextsOf } from '@/base/texts/table';

const texts = addTexts({
  'buttons.add_to_cart': { en: 'Add to Cart', th: 'เพิ่มลงตะกร้า', id: 'Masukkan keranjang' },
  'buttons.add_one': { en: 'One more', th: 'เพิ่มจำนวน', id: 'Tambah satu' },
  'buttons.no': { en: 'No', th: 'ไม่', id: 'Tidak' },
  'buttons.please_select_branch': { en: 'Please select a branch', th: 'กรุณาเลือกสาขา', id: 'Silakan pilih cabang' },
  'buttons.take_one': { en: 'One less', th: 'ลดจำนวน', id: 'Kurangi satu' },
  'buttons.yes': { en: 'Yes', th: 'ใช่', id: 'Ya' },
  'texts.added': { en: 'Added!', th: 'เพิ่มแล้ว!', id: 'Ditambahkan!' },
  'texts.confirm_delete_cart_item': {
    en: 'Are you sure you want to remove this item?',
    th: 'ต้องการนำรายการนี้ออกใช่ไหม',
    id: 'Yakin ingin menghapus item ini?',
  },
  'texts.deposit': { en: 'Deposit Fee', th: 'ค่ามัดจำ', id: 'Uang muka' },
});

declare module '@/base/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
