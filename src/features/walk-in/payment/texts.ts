import { addTexts, type TextsOf } from '@/base/texts/table';

const texts = addTexts({
  'buttons.contact_us_now': { en: 'Contact us now', th: 'ติดต่อเราเลย', id: 'Hubungi kami sekarang' },
  'buttons.order_details': { en: 'Order details', th: 'รายละเอียดคำสั่งซื้อ', id: 'Detail pesanan' },
  'buttons.pay_bill_now': { en: 'Pay the bill now', th: 'ชำระบิลเลย', id: 'Bayar tagihan' },
  'buttons.take_pictures': { en: 'Take pictures', th: 'ถ่ายรูป', id: 'Ambil foto' },
  'buttons.upload': { en: 'Upload', th: 'อัปโหลด', id: 'Unggah' },
  'buttons.upload_from_album': { en: 'Upload from album', th: 'เลือกจากคลังภาพ', id: 'Pilih dari album' },
  'inputs.enter_branch_name': { en: 'Type branch name', th: 'พิมพ์ชื่อสาขา', id: 'Ketik nama cabang' },
  'inputs.paid_for': { en: 'Paid for', th: 'ชำระให้', id: 'Dibayar untuk' },
  'inputs.please_input': { en: 'Enter the amount', th: 'ระบุยอดเงิน', id: 'Masukkan jumlah' },
  'inputs.time_of_payment': { en: 'Time of payment', th: 'เวลาที่ชำระ', id: 'Waktu pembayaran' },
  'texts.apply_discount_coupon_now': {
    en: 'Apply your 15% discount now',
    th: 'ใช้ส่วนลด 15% ได้เลย',
    id: 'Gunakan diskon 15% Anda sekarang',
  },
  'texts.are_you_here': { en: 'Are you here now?', th: 'ตอนนี้คุณอยู่ที่นี่ใช่ไหม', id: 'Apakah Anda di sini sekarang?' },
  'texts.complete': { en: 'Complete', th: 'เสร็จสิ้น', id: 'Selesai' },
  'texts.consumption': { en: 'Bill amount', th: 'ยอดเงินตามบิล', id: 'Jumlah tagihan' },
  'texts.discounts_from_tavoro': { en: 'Discounts from Tavoro', th: 'ส่วนลดจาก Tavoro', id: 'Diskon dari Tavoro' },
  'texts.enable_service_provider_description': {
    en: 'Please enable your location permission so we know which provider you are about to pay',
    th: 'เปิดการเข้าถึงตำแหน่ง เราจะได้รู้ว่าคุณกำลังจะชำระให้ที่ไหน',
    id: 'Aktifkan izin lokasi agar kami tahu penyedia mana yang akan Anda bayar',
  },
  'texts.extra_discount_coupon': {
    en: 'Extra 15% discount coupon',
    th: 'คูปองลดเพิ่ม 15%',
    id: 'Kupon diskon ekstra 15%',
  },
  'texts.get_special_discount_offline_payment': {
    en: 'Get special discount for clinic visit by paying via Tavoro',
    th: 'จ่ายค่าคลินิกผ่าน Tavoro รับส่วนลดพิเศษ',
    id: 'Dapatkan diskon khusus untuk kunjungan klinik dengan membayar lewat Tavoro',
  },
  'texts.issue_with_pay_now_order': {
    en: 'We are having a problem processing this order. Please contact customer service with your order number: %{order_id}',
    th: 'คำสั่งซื้อนี้มีปัญหา กรุณาติดต่อฝ่ายบริการลูกค้าพร้อมแจ้งหมายเลขคำสั่งซื้อ %{order_id}',
    id: 'Ada kendala saat memproses pesanan ini. Hubungi layanan pelanggan dengan nomor pesanan: %{order_id}',
  },
  'texts.pay_additional_fee_for_service': {
    en: 'Pay additional Fee\nfor This Service',
    th: 'ชำระค่าบริการเพิ่มเติม\nสำหรับบริการนี้',
    id: 'Bayar biaya tambahan\nuntuk layanan ini',
  },
  'texts.please_claim_use_coupon': {
    en: 'Please claim and use the coupon',
    th: 'กดรับคูปองแล้วใช้ได้เลย',
    id: 'Klaim dan gunakan kupon',
  },
  'texts.receipt': { en: 'Receipt', th: 'ใบเสร็จ', id: 'Struk' },
  'texts.saved': { en: 'Saved %{number}', th: 'ประหยัด %{number}', id: 'Hemat %{number}' },
  'texts.see_inapplicable_packages': {
    en: 'What can’t be paid this way',
    th: 'ดูรายการที่ไม่ร่วมรายการ',
    id: 'Lihat yang tidak termasuk',
  },
  'texts.service_providers_near_you': {
    en: 'Service providers near you',
    th: 'สถานพยาบาลใกล้คุณ',
    id: 'Penyedia layanan di dekat Anda',
  },
  'texts.show_to_cashier': {
    en: 'Please show this to the cashier at %{branch}.',
    th: 'กรุณาแสดงหน้านี้ให้แคชเชียร์ที่ %{branch}',
    id: 'Tunjukkan ini kepada kasir di %{branch}.',
  },
  'texts.successful_payment': { en: 'Successful Payment', th: 'ชำระเงินสำเร็จ', id: 'Pembayaran berhasil' },
  'texts.which_service_provider': {
    en: 'Which service provider are you at?',
    th: 'คุณอยู่ที่สถานพยาบาลไหน',
    id: 'Anda sedang di penyedia layanan mana?',
  },
  'texts.you_are_paying': { en: 'You are paying', th: 'คุณกำลังชำระให้', id: 'Anda membayar kepada' },
  'texts.you_saved_extra_by_paying': {
    en: 'You saved an extra %{number} by paying with the Tavoro app!',
    th: 'คุณประหยัดเพิ่มอีก %{number} เพราะจ่ายผ่านแอป Tavoro!',
    id: 'Anda hemat %{number} lagi dengan membayar lewat aplikasi Tavoro!',
  },
});

declare module '@/base/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
