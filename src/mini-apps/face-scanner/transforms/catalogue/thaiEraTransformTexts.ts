import { addTexts, type TextsOf } from '@/base/texts/table';
import { invitation } from '../../features/invitation';

const texts = addTexts({
  'face_skin_scanner.thai_era_transform': { en: 'Thai Era', th: 'ย้อนยุคไทย', id: 'Era Thailand' },
  'face_skin_scanner.thai_era_transform_card': {
    en: 'Time travel to different decades',
    th: 'ย้อนเวลาไปแต่งตัวตามยุคต่าง ๆ',
    id: 'Menjelajah gaya dari berbagai dekade',
  },
  'face_skin_scanner.thai_era_transform_share_message': invitation(
    'Check out my AI Thai era transformation!\n\nTime travel through Thai fashion for free.',
    'ดูฉันย้อนยุคไทยด้วย AI สิ!\n\nท่องเวลาไปกับแฟชั่นไทยได้ฟรี',
    'Lihat saya di era Thailand tempo dulu dengan AI!\n\nJelajahi mode Thailand dari masa ke masa gratis.',
  ),
  'face_skin_scanner.thai_era_transform_in_history': {
    en: 'Thai era transformation',
    th: 'ย้อนยุคไทย',
    id: 'Perubahan era Thailand',
  },
  'face_skin_scanner.loading_time_traveling': { en: 'Time Traveling', th: 'กำลังย้อนเวลา', id: 'Menjelajah Waktu' },
  'face_skin_scanner.loading_era_look': { en: 'Then', th: 'ลุคย้อนยุค', id: 'Tempo Dulu' },
  'face_skin_scanner.loading_applying_era': {
    en: 'Turning back the clock...',
    th: 'กำลังหมุนเวลากลับ...',
    id: 'Memutar balik waktu...',
  },
  'face_skin_scanner.loading_adding_period': {
    en: 'Choosing clothes of the time...',
    th: 'กำลังเลือกเสื้อผ้ายุคนั้น...',
    id: 'Memilih busana zaman itu...',
  },
  'face_skin_scanner.loading_completing': { en: 'Arriving soon...', th: 'ใกล้ถึงแล้ว...', id: 'Segera tiba...' },

  'face_skin_scanner.thai_era_transform_title': {
    en: 'Thailand, Back Then',
    th: 'ย้อนเวลากลับเมืองไทย',
    id: 'Kembali ke Thailand Tempo Dulu',
  },
  'face_skin_scanner.thai_era_transform_subtitle': {
    en: 'Add a photo and dress for another decade',
    th: 'เพิ่มรูป แล้วแต่งตัวในยุคอื่น',
    id: 'Tambahkan foto dan berdandan ala dekade lain',
  },
  'face_skin_scanner.thai_era_transform_select': { en: 'Choose a Decade', th: 'เลือกยุค', id: 'Pilih Dekade' },
  'face_skin_scanner.thai_era_transform_success_badge_style': { en: '%{era} Look', th: 'ลุค%{era}', id: 'Gaya %{era}' },
  'face_skin_scanner.thai_era_1960s': { en: '1960s', th: 'ยุค 60', id: '1960-an' },
  'face_skin_scanner.thai_era_1960s_desc': {
    en: 'Neat suits and beehives',
    th: 'สูทเรียบกับผมทรงรังผึ้ง',
    id: 'Jas rapi dan sanggul tinggi',
  },
  'face_skin_scanner.thai_era_1970s': { en: '1970s', th: 'ยุค 70', id: '1970-an' },
  'face_skin_scanner.thai_era_1970s_desc': {
    en: 'Flares and bright prints',
    th: 'กางเกงขาม้าและลายสดใส',
    id: 'Celana cutbray dan motif cerah',
  },
  'face_skin_scanner.thai_era_1980s': { en: '1980s', th: 'ยุค 80', id: '1980-an' },
  'face_skin_scanner.thai_era_1980s_desc': {
    en: 'Big hair, big shoulders',
    th: 'ผมฟู เสริมไหล่',
    id: 'Rambut besar, bahu lebar',
  },
  'face_skin_scanner.thai_era_1990s': { en: '1990s', th: 'ยุค 90', id: '1990-an' },
  'face_skin_scanner.thai_era_1990s_desc': {
    en: 'Denim and loose shirts',
    th: 'ยีนส์กับเสื้อตัวหลวม',
    id: 'Denim dan kemeja longgar',
  },
  'face_skin_scanner.thai_era_2000s': { en: '2000s', th: 'ยุค 2000', id: '2000-an' },
  'face_skin_scanner.thai_era_2000s_desc': {
    en: 'Low waists and gloss',
    th: 'เอวต่ำและปากวาว',
    id: 'Pinggang rendah dan lip gloss',
  },
  'face_skin_scanner.thai_era_2010s': { en: '2010s', th: 'ยุค 2010', id: '2010-an' },
  'face_skin_scanner.thai_era_2010s_desc': {
    en: 'Street style and selfies',
    th: 'สตรีทและเซลฟี',
    id: 'Gaya jalanan dan swafoto',
  },

  'face_skin_scanner.thai_era_transform_generate': { en: 'Travel Back', th: 'ย้อนเวลาเลย', id: 'Kembali ke Masa Itu' },
  'face_skin_scanner.thai_era_transform_try_another': {
    en: 'Try Another Decade',
    th: 'ลองยุคอื่น',
    id: 'Coba Dekade Lain',
  },
  'face_skin_scanner.thai_era_transform_generation_failed': {
    en: 'The Journey Stopped',
    th: 'ย้อนเวลาไม่สำเร็จ',
    id: 'Perjalanan Terhenti',
  },
  'face_skin_scanner.thai_era_transform_saved_message': {
    en: 'Your retro look is in your photo gallery.',
    th: 'บันทึกลุคย้อนยุคไว้ในคลังภาพแล้ว',
    id: 'Gaya tempo dulu Anda sudah ada di galeri.',
  },
  'face_skin_scanner.thai_era_transform_feature_share_message': invitation(
    'Travel through Thai fashion with AI!',
    'ย้อนเวลาไปกับแฟชั่นไทยด้วย AI!',
    'Jelajahi mode Thailand dari masa ke masa dengan AI!',
  ),
  'face_skin_scanner.thai_era_transform_success_badge': {
    en: 'You in the %{style}!',
    th: 'คุณใน%{style}!',
    id: 'Anda di era %{style}!',
  },
});

declare module '@/base/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
