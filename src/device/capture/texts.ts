import { addTexts, type TextsOf } from '@/base/texts/table';

const texts = addTexts({
  'buttons.copy_link': { en: 'Copy link', th: 'คัดลอกลิงก์', id: 'Salin tautan' },
  'buttons.download': { en: 'Download', th: 'ดาวน์โหลด', id: 'Unduh' },
  'buttons.share': { en: 'Share', th: 'แชร์', id: 'Bagikan' },
  'texts.image_saved_into_album': {
    en: 'Image has saved in your photo album',
    th: 'บันทึกรูปลงในคลังภาพของคุณแล้ว',
    id: 'Gambar tersimpan di album foto Anda',
  },
  'texts.share_screenshots': { en: 'Share screenshots', th: 'แชร์ภาพหน้าจอ', id: 'Bagikan tangkapan layar' },
  'texts.successfully_copied_link': {
    en: 'Successfully copied the link',
    th: 'คัดลอกลิงก์เรียบร้อยแล้ว',
    id: 'Tautan berhasil disalin',
  },

  // The line about the app on a shared card, one for each kind of screen.
  'texts.share_air_quality_tracker_promo_text': {
    en: 'Check PM 2.5 today. Free on Tavoro. Download now!',
    th: 'เช็กค่า PM 2.5 วันนี้ ฟรีบน Tavoro ดาวน์โหลดเลย!',
    id: 'Cek PM 2.5 hari ini. Gratis di Tavoro. Unduh sekarang!',
  },
  'texts.share_ai_chat_promo_text': {
    en: 'Chat with AI health consultants. Ask us anything for free. Download now.',
    th: 'แชทกับที่ปรึกษาสุขภาพ AI ถามได้ทุกเรื่องฟรี ดาวน์โหลดเลย',
    id: 'Chat dengan konsultan kesehatan AI. Tanya apa saja, gratis. Unduh sekarang.',
  },
  'texts.share_baby_cry_analyzer_promo_text': {
    en: 'Wanna understand what the baby wants? Check now for free on Tavoro!',
    th: 'อยากรู้ไหมว่าลูกร้องเพราะอะไร เช็กฟรีบน Tavoro ได้เลย!',
    id: 'Ingin tahu apa yang bayi inginkan? Cek sekarang, gratis di Tavoro!',
  },
  'texts.share_calorie_tracker_promo_text': {
    en: 'Snap your meal, check calories. Free on Tavoro. Download now!',
    th: 'ถ่ายรูปอาหาร รู้แคลอรีทันที ฟรีบน Tavoro ดาวน์โหลดเลย!',
    id: 'Foto makanan Anda, cek kalorinya. Gratis di Tavoro. Unduh sekarang!',
  },
  'texts.share_drink_water_reminder_promo_text': {
    en: 'Get reminded to drink 8 glasses a day. Free on Tavoro. Download now!',
    th: 'ให้เราเตือนคุณดื่มน้ำวันละ 8 แก้ว ฟรีบน Tavoro ดาวน์โหลดเลย!',
    id: 'Diingatkan minum 8 gelas sehari. Gratis di Tavoro. Unduh sekarang!',
  },
  'texts.share_ecommerce_product_promo_text': {
    en: 'Get 200 THB off first order Download tavoro app now!',
    th: 'ลด 200 บาทเมื่อซื้อครั้งแรก ดาวน์โหลดแอป Tavoro เลย!',
    id: 'Diskon 200 THB untuk pesanan pertama. Unduh aplikasi Tavoro sekarang!',
  },
  'texts.share_ecommerce_products_list_promo_text': {
    en: 'Shop healthcare on Tavoro. New users get 200 THB off. Download now!',
    th: 'ช้อปบริการสุขภาพบน Tavoro ผู้ใช้ใหม่ลด 200 บาท ดาวน์โหลดเลย!',
    // The Indonesian app has no shop, and no discount.
    id: 'Jaga kesehatan Anda bersama Tavoro. Gratis. Unduh sekarang!',
  },
  'texts.share_face_skin_scanner_promo_text': {
    en: 'Check your skin age with a snap. Free on Tavoro. Download now!',
    th: 'รู้อายุผิวได้จากรูปเดียว ฟรีบน Tavoro ดาวน์โหลดเลย!',
    id: 'Cek usia kulit Anda dengan sekali foto. Gratis di Tavoro. Unduh sekarang!',
  },
  'texts.share_general_promo_text': {
    en: 'Shop healthcare and beauty deals on Tavoro. Try free mini apps: check calories, track period, and more.',
    th: 'ช้อปดีลสุขภาพและความงามบน Tavoro ใช้มินิแอปฟรี เช็กแคลอรี บันทึกรอบเดือน และอื่น ๆ',
    id: 'Promo kesehatan dan kecantikan di Tavoro. Coba mini app gratis: cek kalori, catat haid, dll.',
  },
  'texts.share_medical_record_analyzer_promo_text': {
    en: 'Insights for your test results, explained by AI. Free on Tavoro. Download now!',
    th: 'เข้าใจผลตรวจของคุณด้วยคำอธิบายจาก AI ฟรีบน Tavoro ดาวน์โหลดเลย!',
    id: 'Pahami hasil tes Anda dengan penjelasan AI. Gratis di Tavoro. Unduh sekarang!',
  },
  'texts.share_period_tracker_promo_text': {
    en: 'Track your mood and cycle health. Get it for free on Tavoro. Download now!',
    th: 'ติดตามอารมณ์และสุขภาพรอบเดือน ใช้ฟรีบน Tavoro ดาวน์โหลดเลย!',
    id: 'Pantau suasana hati dan siklus Anda. Gratis di Tavoro. Unduh sekarang!',
  },
  'texts.share_pharmacy_chat_promo_text': {
    en: 'Chat with a pharmacist anytime. Free on Tavoro. Download now!',
    th: 'แชทกับเภสัชกรได้ทุกเวลา ฟรีบน Tavoro ดาวน์โหลดเลย!',
    id: 'Chat dengan apoteker kapan saja. Gratis di Tavoro. Unduh sekarang!',
  },
  'texts.share_spiritual_wellness_promo_text': {
    en: 'Tarot and birthday horoscopes. Free on Tavoro. Download now!',
    th: 'ดูไพ่ทาโรต์และดวงตามวันเกิด ฟรีบน Tavoro ดาวน์โหลดเลย!',
    id: 'Tarot dan ramalan tanggal lahir. Gratis di Tavoro. Unduh sekarang!',
  },
});

declare module '@/base/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
