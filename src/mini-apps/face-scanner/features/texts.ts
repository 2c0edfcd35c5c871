import { addTexts, type TextsOf } from '@/base/texts/table';
import { invitation, STORE_PAGE } from './invitation';

const texts = addTexts({
  'face_skin_scanner.attr_texture': { en: 'Texture', th: 'ความเรียบเนียน', id: 'Tekstur' },
  'face_skin_scanner.attr_pores': { en: 'Pores', th: 'รูขุมขน', id: 'Pori-pori' },
  'face_skin_scanner.attr_pigmentation': { en: 'Pigmentation', th: 'ความสม่ำเสมอของสีผิว', id: 'Pigmentasi' },
  'face_skin_scanner.attr_wrinkles': {
    en: 'Fine Lines & Wrinkles',
    th: 'ริ้วรอยและร่องลึก',
    id: 'Garis Halus & Kerutan',
  },
  'face_skin_scanner.attr_redness': {
    en: 'Redness & Sensitivity',
    th: 'รอยแดงและความไวของผิว',
    id: 'Kemerahan & Sensitivitas',
  },
  'face_skin_scanner.attr_hydration': { en: 'Hydration', th: 'ความชุ่มชื้น', id: 'Kelembapan' },
  'face_skin_scanner.attr_radiance': { en: 'Radiance', th: 'ความกระจ่างใส', id: 'Kecerahan' },
  'face_skin_scanner.attr_firmness': {
    en: 'Firmness & Elasticity',
    th: 'ความกระชับและยืดหยุ่น',
    id: 'Kekencangan & Elastisitas',
  },
  'face_skin_scanner.attr_acne': { en: 'Acne & Blemishes', th: 'สิวและรอยสิว', id: 'Jerawat & Noda' },
  'face_skin_scanner.attr_under_eye': { en: 'Under-eye Area', th: 'ผิวใต้ตา', id: 'Area Bawah Mata' },
  'face_skin_scanner.attr_oil_balance': { en: 'Oil Balance', th: 'สมดุลความมัน', id: 'Keseimbangan Minyak' },

  'face_skin_scanner.settings_skin_analysis': { en: 'Skin Analysis', th: 'วิเคราะห์ผิว', id: 'Analisis Kulit' },
  'face_skin_scanner.settings_skin_comparison': { en: 'Skin Comparison', th: 'เทียบผิวสองคน', id: 'Perbandingan Kulit' },
  'face_skin_scanner.settings_baby_prediction': { en: 'Baby Prediction', th: 'ทำนายหน้าลูก', id: 'Prediksi Bayi' },
  'face_skin_scanner.settings_future_self': { en: 'Future Self', th: 'ตัวฉันในอนาคต', id: 'Diri Masa Depan' },
  'face_skin_scanner.settings_gender_swap': { en: 'Gender Swap', th: 'สลับเพศ', id: 'Tukar Gender' },
  'face_skin_scanner.settings_pet_twin': { en: 'Pet Twin', th: 'คู่แฝดสัตว์เลี้ยง', id: 'Kembaran Hewan' },
  'face_skin_scanner.settings_kpop_transform': {
    en: 'K-Pop Transform',
    th: 'แปลงเป็นไอดอล K-Pop',
    id: 'Jadi Idola K-Pop',
  },
  'face_skin_scanner.settings_passport_photo': { en: 'Passport Photo', th: 'รูปติดบัตร', id: 'Pasfoto' },
  'face_skin_scanner.settings_anime_transform': { en: 'Anime Transform', th: 'แปลงเป็นอนิเมะ', id: 'Jadi Anime' },
  'face_skin_scanner.settings_thai_era': { en: 'Thai Era', th: 'ย้อนยุคไทย', id: 'Era Thailand' },
  'face_skin_scanner.settings_bridal_transform': { en: 'Wedding', th: 'ชุดแต่งงาน', id: 'Pernikahan' },
  'face_skin_scanner.settings_hairstyle': { en: 'Hairstyle', th: 'ทรงผม', id: 'Gaya Rambut' },

  'face_skin_scanner.lightbox_share_default': {
    en: 'Check out this image from Tavoro!',
    th: 'ดูภาพนี้จาก Tavoro สิ!',
    id: 'Lihat gambar dari Tavoro ini!',
  },
  'face_skin_scanner.lightbox_share_scan': invitation(
    'Get your AI skin analysis for free!',
    'ให้ AI วิเคราะห์ผิวของคุณฟรี!',
    'Dapatkan analisis kulit AI gratis!',
  ),
  'face_skin_scanner.lightbox_share_comparison': invitation(
    'Compare skin scores with anyone using AI!',
    'ให้ AI เทียบคะแนนผิวกับใครก็ได้!',
    'Bandingkan skor kulit dengan siapa saja memakai AI!',
  ),
  'face_skin_scanner.tobe_share_message': {
    en: `Check out my future skin visualization with AI!\nDownload the Tavoro app to try it: ${STORE_PAGE}`,
    th: `ดูผิวในอนาคตของฉันที่ AI สร้างให้สิ!\nดาวน์โหลดแอป Tavoro มาลองกัน: ${STORE_PAGE}`,
    id: `Lihat gambaran kulit masa depan saya dengan AI!\nUnduh aplikasi Tavoro untuk mencobanya: ${STORE_PAGE}`,
  },
  'face_skin_scanner.baby_share_message': invitation(
    'Check out my AI-generated future baby prediction!\n\nYou can generate your own future baby for free.',
    'ดูหน้าลูกในอนาคตของฉันที่ AI ทำนายให้สิ!\n\nคุณก็ลองดูหน้าลูกของตัวเองได้ฟรี',
    'Lihat prediksi bayi masa depan saya buatan AI!\n\nAnda juga bisa membuatnya gratis.',
  ),
  'face_skin_scanner.future_self_share_message': invitation(
    'Check out my AI future self transformation!\n\nSee your future self for free.',
    'ดูตัวฉันในอนาคตที่ AI สร้างให้สิ!\n\nดูตัวคุณในอนาคตได้ฟรี',
    'Lihat diri saya di masa depan buatan AI!\n\nLihat diri masa depan Anda gratis.',
  ),
  'face_skin_scanner.gender_swap_share_message': invitation(
    'Check out my AI gender swap transformation!\n\nTry it yourself for free.',
    'ดูฉันตอนสลับเพศด้วย AI สิ!\n\nลองเองได้ฟรี',
    'Lihat saya bertukar gender dengan AI!\n\nCoba sendiri gratis.',
  ),
  'face_skin_scanner.pet_twin_share_message': invitation(
    'Check out my AI pet twin!\n\nFind your pet lookalike for free.',
    'ดูคู่แฝดสัตว์เลี้ยงของฉันจาก AI สิ!\n\nหาตัวที่หน้าเหมือนคุณได้ฟรี',
    'Lihat kembaran hewan saya dari AI!\n\nTemukan hewan yang mirip Anda gratis.',
  ),
  'face_skin_scanner.kpop_transform_share_message': invitation(
    'Check out my AI K-Pop transformation!\n\nBecome a K-Pop idol for free.',
    'ดูฉันในลุคไอดอล K-Pop จาก AI สิ!\n\nเป็นไอดอล K-Pop ได้ฟรี',
    'Lihat saya jadi idola K-Pop dengan AI!\n\nJadilah idola K-Pop gratis.',
  ),
  'face_skin_scanner.anime_transform_share_message': invitation(
    'Check out my AI anime transformation!\n\nBecome an anime character for free.',
    'ดูฉันเป็นตัวละครอนิเมะจาก AI สิ!\n\nเป็นตัวละครอนิเมะได้ฟรี',
    'Lihat saya jadi anime dengan AI!\n\nJadilah karakter anime gratis.',
  ),
  'face_skin_scanner.thai_era_transform_share_message': invitation(
    'Check out my AI Thai era transformation!\n\nTime travel through Thai fashion for free.',
    'ดูฉันย้อนยุคไทยด้วย AI สิ!\n\nท่องเวลาไปกับแฟชั่นไทยได้ฟรี',
    'Lihat saya di era Thailand tempo dulu dengan AI!\n\nJelajahi mode Thailand dari masa ke masa gratis.',
  ),
  'face_skin_scanner.bridal_transform_share_message': invitation(
    'Check out my AI bridal transformation!\n\nSee your wedding look for free.',
    'ดูฉันในลุคแต่งงานจาก AI สิ!\n\nดูลุคแต่งงานของคุณได้ฟรี',
    'Lihat penampilan pengantin saya dengan AI!\n\nLihat gaya pernikahan Anda gratis.',
  ),
  'face_skin_scanner.hairstyle_share_message': invitation(
    'Check out my new AI hairstyle!\n\nTry new hairstyles for free.',
    'ดูทรงผมใหม่ของฉันจาก AI สิ!\n\nลองทรงผมใหม่ได้ฟรี',
    'Lihat gaya rambut baru saya dari AI!\n\nCoba gaya rambut baru gratis.',
  ),
  'face_skin_scanner.passport_photo_share_message': invitation(
    'Created my ID photo with AI!\n\nCreate your passport photos for free.',
    'ฉันทำรูปติดบัตรด้วย AI!\n\nทำรูปติดบัตรของคุณได้ฟรี',
    'Pasfoto saya dibuat dengan AI!\n\nBuat pasfoto Anda gratis.',
  ),
});

declare module '@/base/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
