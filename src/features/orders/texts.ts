import { addTexts, type TextsOf } from '@/base/texts/table';

const texts = addTexts({
  'buttons.go_to_profile': { en: 'Go to my profile', th: 'ไปที่โปรไฟล์ของฉัน', id: 'Ke profil saya' },
  'buttons.item_details': { en: 'Item details', th: 'รายละเอียด', id: 'Detail item' },
  'buttons.turn_on_notifications': { en: 'Turn on notifications', th: 'เปิดการแจ้งเตือน', id: 'Aktifkan notifikasi' },
  'buttons.view_my_purchase': { en: 'View my orders', th: 'ดูคำสั่งซื้อของฉัน', id: 'Lihat pesanan saya' },
  'buttons.view_reservation': { en: 'View reservation', th: 'ดูนัดหมาย', id: 'Lihat janji temu' },
  'buttons.write_review': { en: 'Write review', th: 'เขียนรีวิว', id: 'Tulis ulasan' },
  'texts.actual_payment': { en: 'Actual payment', th: 'ยอดที่ชำระจริง', id: 'Total dibayar' },
  'texts.ask_about_order': {
    en: 'I’d like to ask about my order: %{id}',
    th: 'ต้องการสอบถามเกี่ยวกับคำสั่งซื้อ: %{id}',
    id: 'Saya ingin bertanya tentang pesanan saya: %{id}',
  },
  'texts.call_number': { en: 'Call %{number}', th: 'โทร %{number}', id: 'Telepon %{number}' },
  'texts.contact_on_line': {
    en: 'Contact on LINE %{number}',
    th: 'ติดต่อทาง LINE %{number}',
    id: 'Hubungi lewat LINE %{number}',
  },
  'texts.contact_service_provider': {
    en: 'Contact service provider',
    th: 'ติดต่อผู้ให้บริการ',
    id: 'Hubungi penyedia layanan',
  },
  'texts.deposit_fee': { en: 'Deposit fee', th: 'ค่ามัดจำ', id: 'Uang muka' },
  'texts.directly_inform_branch': {
    en: 'Please directly inform the branch of the available time and personal basic information',
    th: 'กรุณาแจ้งเวลาที่สะดวกและข้อมูลส่วนตัวเบื้องต้นกับสาขาโดยตรง',
    id: 'Sampaikan waktu yang Anda inginkan dan data diri Anda langsung ke cabang',
  },
  'texts.expired_on': { en: 'Expired on', th: 'หมดอายุเมื่อ', id: 'Berakhir pada' },
  'texts.expires_in': { en: 'Expires in', th: 'ใช้ได้ถึง', id: 'Berlaku sampai' },
  'texts.free_deposit': { en: 'Free deposit', th: 'ไม่มีค่ามัดจำ', id: 'Tanpa uang muka' },
  'texts.inaccurate_feedback': { en: 'Inaccurate feedback', th: 'แจ้งแก้ไขข้อมูล', id: 'Laporkan data keliru' },
  'texts.no_orders': { en: 'No orders', th: 'ยังไม่มีคำสั่งซื้อ', id: 'Belum ada pesanan' },
  'texts.order_and_reserve': { en: 'Order & Reserve', th: 'คำสั่งซื้อและนัดหมาย', id: 'Pesanan & Janji Temu' },
  'texts.order_id': { en: 'Order ID', th: 'หมายเลขคำสั่งซื้อ', id: 'No. pesanan' },
  'texts.payment_successful': { en: 'Payment successful!', th: 'ชำระเงินสำเร็จ!', id: 'Pembayaran berhasil!' },
  'texts.payment_successful_description': {
    en: 'You can make an appointment for your services in the next screen now or you can also do it another time within their validity period',
    th: 'นัดหมายรับบริการได้ในหน้าถัดไป หรือจะนัดภายหลังก่อนวันหมดอายุก็ได้',
    id: 'Anda bisa membuat janji temu di halaman berikutnya, atau lain waktu selama masih berlaku',
  },
  'texts.redeemed': { en: 'Redeemed', th: 'ใช้แล้ว', id: 'Terpakai' },
  'texts.requires_doctor_evaluation': {
    en: 'Requires doctor evaluation',
    th: 'ต้องให้แพทย์ประเมินก่อน',
    id: 'Perlu pemeriksaan dokter',
  },
  'texts.reservation_cancelled_appointment': {
    en: 'I would like to ask about a cancelled appointment (Reference number: %{id})',
    th: 'ต้องการสอบถามเรื่องนัดหมายที่ถูกยกเลิก (หมายเลขอ้างอิง: %{id})',
    id: 'Saya ingin bertanya tentang janji temu yang dibatalkan (Nomor referensi: %{id})',
  },
  'texts.reservation_contact_appointment': {
    en: 'I would like to ask about an appointment (Reference number: %{id})',
    th: 'ต้องการสอบถามเรื่องนัดหมาย (หมายเลขอ้างอิง: %{id})',
    id: 'Saya ingin bertanya tentang janji temu (Nomor referensi: %{id})',
  },
  'texts.reservation_expired_appointment': {
    en: 'I would like to ask about an expired appointment (Reference number: %{id})',
    th: 'ต้องการสอบถามเรื่องนัดหมายที่หมดอายุ (หมายเลขอ้างอิง: %{id})',
    id: 'Saya ingin bertanya tentang janji temu yang kedaluwarsa (Nomor referensi: %{id})',
  },
  'texts.reservation_follow_appointment': {
    en: 'I would like to follow up on an appointment (Reference number: %{id})',
    th: 'ต้องการติดตามเรื่องนัดหมาย (หมายเลขอ้างอิง: %{id})',
    id: 'Saya ingin menindaklanjuti janji temu (Nomor referensi: %{id})',
  },
  'texts.reservation_make_appointment': {
    en: 'I would like to make an appointment (Reference number: %{id})',
    th: 'ต้องการนัดหมาย (หมายเลขอ้างอิง: %{id})',
    id: 'Saya ingin membuat janji temu (Nomor referensi: %{id})',
  },
  'texts.reservation_request_order': {
    en: 'Service reservation request for order (Reference number: %{id})',
    th: 'ขอนัดหมายรับบริการสำหรับคำสั่งซื้อ (หมายเลขอ้างอิง: %{id})',
    id: 'Permintaan janji temu untuk pesanan (Nomor referensi: %{id})',
  },
  'texts.reservation_submitted': {
    en: 'Your request has been submitted',
    th: 'ส่งคำขอของคุณแล้ว',
    id: 'Permintaan Anda sudah dikirim',
  },
  'texts.reservation_submitted_description': {
    en: "You will receive a notification when there's an update, we will get back to you within 48 hours.",
    th: 'เราจะแจ้งเตือนเมื่อมีความคืบหน้า และติดต่อกลับภายใน 48 ชั่วโมง',
    id: 'Anda akan diberi tahu jika ada kabar. Kami menghubungi Anda dalam 48 jam.',
  },
  'texts.reserved': { en: 'Reserved', th: 'นัดแล้ว', id: 'Janji dibuat' },
  'texts.tap_to_see_details_and_next_steps': {
    en: 'Tap to see details and next steps',
    th: 'แตะเพื่อดูรายละเอียดและขั้นตอนถัดไป',
    id: 'Ketuk untuk melihat detail dan langkah berikutnya',
  },
  'texts.thanks_for_feedback': {
    en: 'Thank you for your feedback. We will fix this ASAP.',
    th: 'ขอบคุณที่แจ้ง เราจะรีบแก้ไข',
    id: 'Terima kasih atas laporan Anda. Segera kami perbaiki.',
  },
  'texts.unable_to_contact': { en: 'Unable to contact?', th: 'ติดต่อไม่ได้ใช่ไหม', id: 'Tidak bisa menghubungi?' },
});

declare module '@/base/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
