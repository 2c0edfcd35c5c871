import { addTexts, type TextsOf } from '@/base/texts/table';

const texts = addTexts({
  'buttons.add_to_cart': { en: 'Add to Cart', th: 'เพิ่มลงตะกร้า', id: 'Masukkan keranjang' },
  'buttons.add_one': { en: 'One more', th: 'เพิ่มจำนวน', id: 'Tambah satu' },
  'buttons.contact_qx_care_team': { en: 'Contact VUduza team', th: 'ติดต่อทีม VUduza', id: 'Hubungi tim VUduza' },
  'buttons.customize_your_package': {
    en: 'Customize your package',
    th: 'ปรับแต่งแพ็กเกจ',
    id: 'Atur paket Anda',
  },
  'buttons.go_to_shopping_cart': { en: 'Go to your shopping cart', th: 'ไปที่ตะกร้า', id: 'Buka keranjang Anda' },
  'buttons.no': { en: 'No', th: 'ไม่', id: 'Tidak' },
  'buttons.please_select_branch': { en: 'Please select a branch', th: 'กรุณาเลือกสาขา', id: 'Silakan pilih cabang' },
  'buttons.take_one': { en: 'One less', th: 'ลดจำนวน', id: 'Kurangi satu' },
  'buttons.yes': { en: 'Yes', th: 'ใช่', id: 'Ya' },
  'texts.add_to_cart_first_and_select_branch_later': {
    en: 'Add to cart first, select a branch later',
    th: 'เพิ่มลงตะกร้าก่อน แล้วเลือกสาขาทีหลัง',
    id: 'Masukkan keranjang dulu, pilih cabang nanti',
  },
  'texts.added': { en: 'Added!', th: 'เพิ่มแล้ว!', id: 'Ditambahkan!' },
  'texts.confirm_delete_cart_item': {
    en: 'Are you sure you want to remove this item?',
    th: 'ต้องการนำรายการนี้ออกใช่ไหม',
    id: 'Yakin ingin menghapus item ini?',
  },
  'texts.deposit': { en: 'Deposit Fee', th: 'ค่ามัดจำ', id: 'Uang muka' },
  'texts.want_to_buy_more': {
    en: 'Want to buy more services from the same branch?',
    th: 'ต้องการซื้อบริการอื่นจากสาขาเดียวกันไหม',
    id: 'Ingin beli layanan lain dari cabang yang sama?',
  },
});

declare module '@/base/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
