import { addTexts, type TextsOf } from '@/app/texts/table';

const texts = addTexts({
  'buttons.back_to_cart': { en: 'Return to cart', th: 'กลับไปที่ตะกร้า', id: 'Kembali ke keranjang' },
  'buttons.adjust_addons': { en: 'Adjust add-ons', th: 'ปรับบริการเสริม', id: 'Ubah layanan tambahan' },
  'buttons.explore_items': { en: 'Explore', th: 'เลือกดูสินค้า', id: 'Jelajahi' },
  'buttons.next_step': { en: 'Next Step', th: 'ขั้นตอนต่อไป', id: 'Langkah berikutnya' },
  'buttons.select': { en: 'Select', th: 'เลือก', id: 'Pilih' },
  'texts.and': { en: 'and', th: 'และ', id: 'dan' },
  'texts.buy_more_to_get_off': {
    en: 'Buy %{gap} can get %{discount} off',
    th: 'ซื้อเพิ่ม %{gap} ลด %{discount}',
    id: 'Belanja %{gap} lagi, hemat %{discount}',
  },
  'texts.buy_more_to_save': {
    en: 'Buy %{gap} to save %{discount}',
    th: 'ซื้อเพิ่ม %{gap} ประหยัด %{discount}',
    id: 'Tambah %{gap} untuk hemat %{discount}',
  },
  'texts.check_eligible_coupons': {
    en: 'See available discount coupons',
    th: 'ดูคูปองส่วนลดที่ใช้ได้',
    id: 'Lihat kupon diskon yang tersedia',
  },
  'texts.choose_your_payment_method': {
    en: 'Choose your payment method',
    th: 'เลือกวิธีชำระเงิน',
    id: 'Pilih metode pembayaran',
  },
  'texts.collect_and_apply_code': { en: 'Collect and apply code', th: 'เก็บและใช้โค้ด', id: 'Ambil dan pakai kode' },
  'texts.continue_shopping': { en: 'Continue shopping', th: 'เลือกซื้อต่อ', id: 'Lanjut belanja' },
  'texts.coupon_title': { en: 'Coupon', th: 'คูปอง', id: 'Kupon' },
  'texts.error': { en: 'Error', th: 'เกิดข้อผิดพลาด', id: 'Kesalahan' },
  'texts.havent_chosen_branch': {
    en: "Haven't chosen a branch yet",
    th: 'ยังไม่ได้เลือกสาขา',
    id: 'Cabang belum dipilih',
  },
  'texts.installment_modal_header': {
    en: '%{number} interest installment',
    th: 'ผ่อนชำระดอกเบี้ย %{number}',
    id: 'Cicilan bunga %{number}',
  },
  'texts.interest': { en: '%{number} interest', th: 'ดอกเบี้ย %{number}', id: 'Bunga %{number}' },
  'texts.interest_left_installment': {
    en: 'Add %{number} baht more for installments',
    th: 'ซื้อเพิ่มอีก %{number} บาทเพื่อผ่อนชำระ',
    id: 'Tambah Rp%{number} lagi untuk mencicil',
  },
  'texts.no_addons_available': {
    en: 'No add-ons available. Package removed from cart.',
    th: 'ไม่มีบริการเสริมแล้ว แพ็กเกจถูกนำออกจากตะกร้า',
    id: 'Tidak ada layanan tambahan. Paket dihapus dari keranjang.',
  },
  'texts.no_available': { en: 'None available', th: 'ไม่มี', id: 'Tidak tersedia' },
  'texts.no_coupons_available_for_product': {
    en: 'No coupons available for the current products',
    th: 'ไม่มีคูปองสำหรับสินค้าเหล่านี้',
    id: 'Tidak ada kupon untuk produk ini',
  },
  'texts.no_installment': { en: 'No installments', th: 'ไม่มีการผ่อนชำระ', id: 'Tanpa cicilan' },
  'texts.not_items_yet': { en: 'Nothing to see here', th: 'ยังไม่มีสินค้า', id: 'Belum ada apa-apa' },
  'texts.other_payments': { en: 'Credit/debit card', th: 'บัตรเครดิต/เดบิต', id: 'Kartu kredit/debit' },
  'texts.payment_agreement': { en: "Agree to Tavoro's", th: 'ยอมรับ', id: 'Menyetujui' },
  'texts.privacy_policy': { en: 'Privacy Policy', th: 'นโยบายความเป็นส่วนตัว', id: 'Kebijakan Privasi' },
  'texts.qr_code_can_save': {
    en: 'Save %{number} baht by paying with PromptPay',
    th: 'ประหยัด %{number} บาทเมื่อจ่ายด้วยพร้อมเพย์',
    id: 'Hemat Rp%{number} dengan membayar lewat PromptPay',
  },
  'texts.removed_product_options_title': {
    en: 'Some add-ons in the packages below are no longer available and have been removed',
    th: 'บริการเสริมบางรายการในแพ็กเกจต่อไปนี้ไม่มีแล้วและถูกนำออก',
    id: 'Beberapa layanan tambahan pada paket berikut sudah tidak tersedia dan dihapus',
  },
  'texts.select_branch_for_all_packages': {
    en: 'Please select a branch for all packages',
    th: 'กรุณาเลือกสาขาสำหรับทุกแพ็กเกจ',
    id: 'Silakan pilih cabang untuk semua paket',
  },
  'texts.terms_conditions': { en: 'Terms & Conditions', th: 'ข้อกำหนดและเงื่อนไข', id: 'Syarat & Ketentuan' },
  'texts.unable_to_create_order': {
    en: 'Unable to create order. Please try again later.',
    th: 'สร้างคำสั่งซื้อไม่สำเร็จ กรุณาลองใหม่ภายหลัง',
    id: 'Pesanan tidak dapat dibuat. Silakan coba lagi nanti.',
  },
  'texts.you_may_save_up_to': {
    en: 'You may save up to %{value}',
    th: 'คุณอาจประหยัดได้ถึง %{value}',
    id: 'Anda bisa hemat hingga %{value}',
  },
});

declare module '@/app/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
