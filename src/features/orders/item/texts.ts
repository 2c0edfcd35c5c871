import { addTexts, type TextsOf } from '@/base/texts/table';

const texts = addTexts({
  'buttons.chat_with_qx_agent': {
    en: 'Chat with Tavoro agent',
    th: 'แชทกับเจ้าหน้าที่ Tavoro',
    id: 'Chat dengan admin Tavoro',
  },
  'buttons.download_order_confirmation': {
    en: 'Download order confirmation',
    th: 'ดาวน์โหลดใบยืนยันคำสั่งซื้อ',
    id: 'Unduh konfirmasi pesanan',
  },
  'buttons.follow_up_with_admins': {
    en: 'Follow up on your appointment',
    th: 'ติดตามสถานะนัดหมาย',
    id: 'Tanyakan kabar janji temu',
  },
  'freebie.freebie': { en: 'Freebie', th: 'ของแถม', id: 'Hadiah' },
  'texts.cancelled_appointment': { en: 'Cancelled', th: 'ยกเลิกแล้ว', id: 'Dibatalkan' },
  'texts.cancelled_appointment_description': {
    en: 'The order has been cancelled. If there are any issues, please contact customer service',
    th: 'คำสั่งซื้อนี้ถูกยกเลิกแล้ว หากมีปัญหา กรุณาติดต่อฝ่ายบริการลูกค้า',
    id: 'Pesanan ini sudah dibatalkan. Jika ada kendala, hubungi layanan pelanggan',
  },
  'texts.coupon_code': { en: 'Coupon Code', th: 'โค้ดคูปอง', id: 'Kode kupon' },
  'texts.date_of_purchase': { en: 'Date of Purchase', th: 'วันที่ซื้อ', id: 'Tanggal pembelian' },
  'texts.deposit_paid': { en: 'Deposit paid', th: 'มัดจำที่ชำระแล้ว', id: 'Uang muka dibayar' },
  'texts.expiration_date': { en: 'Expiration Date', th: 'วันหมดอายุ', id: 'Tanggal kedaluwarsa' },
  'texts.expired_appointment': {
    en: 'Your appointment has expired',
    th: 'นัดหมายของคุณหมดอายุแล้ว',
    id: 'Janji temu Anda sudah kedaluwarsa',
  },
  'texts.expired_appointment_description': {
    en: 'Talk to us: we may be able to extend it for you',
    th: 'ติดต่อเราได้เลย เราอาจช่วยขยายเวลาให้คุณได้',
    id: 'Hubungi kami, mungkin masa berlakunya bisa diperpanjang',
  },
  'texts.expires_in_days': {
    en: { one: 'In %{count} day', other: 'In %{count} days' },
    th: { one: 'อีก %{count} วัน', other: 'อีก %{count} วัน' },
    id: { one: '%{count} hari lagi', other: '%{count} hari lagi' },
  },
  'texts.fac_code': { en: 'FAC code', th: 'รหัส FAC', id: 'Kode FAC' },
  'texts.make_appointment': { en: 'Please make an appointment', th: 'กรุณานัดหมาย', id: 'Silakan buat janji temu' },
  'texts.make_appointment_description': {
    en: 'Tavoro offers free-of-charge appointment service for this package.',
    th: 'Tavoro ช่วยนัดหมายสำหรับแพ็กเกจนี้ให้ฟรี',
    id: 'Tavoro membantu membuat janji temu untuk paket ini tanpa biaya.',
  },
  'texts.make_appointment_done': {
    en: 'Successfully make an appointment!',
    th: 'นัดหมายสำเร็จ!',
    id: 'Janji temu berhasil dibuat!',
  },
  'texts.make_appointment_pending': {
    en: 'Appointment confirmation in progress',
    th: 'กำลังรอยืนยันนัดหมาย',
    id: 'Janji temu sedang dikonfirmasi',
  },
  'texts.or': { en: 'OR', th: 'หรือ', id: 'ATAU' },
  'texts.package_details': { en: 'Package Details', th: 'รายละเอียดแพ็กเกจ', id: 'Detail paket' },
  'texts.pay_after_evaluation': { en: 'Pay After Evaluation', th: 'ชำระหลังแพทย์ประเมิน', id: 'Bayar setelah diperiksa' },
  'texts.pay_after_evaluation_description': {
    en: 'If you decide to proceed after evaluation, you can pay and redeem your Tavoro discount immediately',
    th: 'หากตัดสินใจทำต่อหลังแพทย์ประเมิน ชำระเงินและรับส่วนลดจาก Tavoro ได้ทันที',
    id: 'Jika Anda memutuskan lanjut setelah diperiksa, bayar dan pakai diskon Tavoro saat itu juga',
  },
  'texts.payment_pending': { en: 'Payment pending', th: 'รอชำระเงิน', id: 'Menunggu pembayaran' },
  'texts.payment_received': { en: 'Payment received', th: 'ได้รับชำระแล้ว', id: 'Pembayaran diterima' },
  'texts.purchased_details': { en: 'Purchased Details', th: 'รายละเอียดการซื้อ', id: 'Detail pembelian' },
  'texts.reserve_before': {
    en: 'Please make an appointment before',
    th: 'กรุณานัดหมายก่อนวันที่',
    id: 'Buat janji temu sebelum',
  },
  'texts.see_details': { en: 'See details', th: 'ดูรายละเอียด', id: 'Lihat detail' },
  'texts.service_flow_confirm_price_in_person': {
    en: 'Pending evaluation results',
    th: 'รอผลการประเมิน',
    id: 'Menunggu hasil pemeriksaan',
  },
  'texts.service_flow_follow_process': {
    en: 'Follow your journey',
    th: 'ขั้นตอนการรับบริการ',
    id: 'Ikuti langkah Anda',
  },
  'texts.service_flow_price_will_be_determined': {
    en: 'The price will be determined after the doctor’s assessment',
    th: 'จะแจ้งราคาหลังแพทย์ประเมิน',
    id: 'Harga ditentukan setelah pemeriksaan dokter',
  },
  'texts.service_flow_skip_steps': {
    en: 'Skip Steps, Pay Remainder',
    th: 'ข้ามขั้นตอน ชำระส่วนที่เหลือ',
    id: 'Lewati langkah, bayar sisanya',
  },
  'texts.service_flow_skip_steps_description': {
    en: 'Please confirm the amount with Tavoro Admin',
    th: 'กรุณายืนยันยอดกับเจ้าหน้าที่ Tavoro',
    id: 'Pastikan jumlahnya dengan admin Tavoro',
  },
  'texts.total_amount': { en: 'Total amount', th: 'ยอดรวม', id: 'Jumlah total' },
  'texts.total_payment': { en: 'Total payment', th: 'ยอดชำระทั้งหมด', id: 'Total pembayaran' },
});

declare module '@/base/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
