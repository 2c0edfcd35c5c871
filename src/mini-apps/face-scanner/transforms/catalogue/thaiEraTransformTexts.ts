import { addSection, type TextsOf } from '@/base/texts/table';
import { invitation } from '../../features/invitation';

const texts = addSection('face_skin_scanner', {
  thai_era_transform: { en: 'Thai Era', th: 'ย้อนยุคไทย', id: 'Era Thailand' },
  thai_era_transform_card: {
    en: 'Time travel to different decades',
    th: 'ย้อนเวลาไปแต่งตัวตามยุคต่าง ๆ',
    id: 'Menjelajah gaya dari berbagai dekade',
  },
  thai_era_transform_share_message: invitation(
    'Check out my AI Thai era transformation!\n\nTime travel through Thai fashion for free.',
    'ดูฉันย้อนยุคไทยด้วย AI สิ!\n\nท่องเวลาไปกับแฟชั่นไทยได้ฟรี',
    'Lihat saya di era Thailand tempo dulu dengan AI!\n\nJelajahi mode Thailand dari masa ke masa gratis.',
  ),
  thai_era_transform_in_history: { en: 'Thai era transformation', th: 'ย้อนยุคไทย', id: 'Perubahan era Thailand' },
  loading_time_traveling: { en: 'Time Traveling', th: 'กำลังย้อนเวลา', id: 'Menjelajah Waktu' },
  loading_era_look: { en: 'Then', th: 'ลุคย้อนยุค', id: 'Tempo Dulu' },
  loading_applying_era: { en: 'Turning back the clock...', th: 'กำลังหมุนเวลากลับ...', id: 'Memutar balik waktu...' },
  loading_adding_period: {
    en: 'Choosing clothes of the time...',
    th: 'กำลังเลือกเสื้อผ้ายุคนั้น...',
    id: 'Memilih busana zaman itu...',
  },
  loading_completing: { en: 'Arriving soon...', th: 'ใกล้ถึงแล้ว...', id: 'Segera tiba...' },

  thai_era_transform_title: {
    en: 'Thailand, Back Then',
    th: 'ย้อนเวลากลับเมืองไทย',
    id: 'Kembali ke Thailand Tempo Dulu',
  },
  thai_era_transform_subtitle: {
    en: 'Add a photo and dress for another decade',
    th: 'เพิ่มรูป แล้วแต่งตัวในยุคอื่น',
    id: 'Tambahkan foto dan berdandan ala dekade lain',
  },
  thai_era_transform_select: { en: 'Choose a Decade', th: 'เลือกยุค', id: 'Pilih Dekade' },
  thai_era_transform_success_badge_style: { en: '%{era} Look', th: 'ลุค%{era}', id: 'Gaya %{era}' },
  thai_era_1960s: { en: '1960s', th: 'ยุค 60', id: '1960-an' },
  thai_era_1960s_desc: { en: 'Neat suits and beehives', th: 'สูทเรียบกับผมทรงรังผึ้ง', id: 'Jas rapi dan sanggul tinggi' },
  thai_era_1970s: { en: '1970s', th: 'ยุค 70', id: '1970-an' },
  thai_era_1970s_desc: {
    en: 'Flares and bright prints',
    th: 'กางเกงขาม้าและลายสดใส',
    id: 'Celana cutbray dan motif cerah',
  },
  thai_era_1980s: { en: '1980s', th: 'ยุค 80', id: '1980-an' },
  thai_era_1980s_desc: { en: 'Big hair, big shoulders', th: 'ผมฟู เสริมไหล่', id: 'Rambut besar, bahu lebar' },
  thai_era_1990s: { en: '1990s', th: 'ยุค 90', id: '1990-an' },
  thai_era_1990s_desc: { en: 'Denim and loose shirts', th: 'ยีนส์กับเสื้อตัวหลวม', id: 'Denim dan kemeja longgar' },
  thai_era_2000s: { en: '2000s', th: 'ยุค 2000', id: '2000-an' },
  thai_era_2000s_desc: { en: 'Low waists and gloss', th: 'เอวต่ำและปากวาว', id: 'Pinggang rendah dan lip gloss' },
  thai_era_2010s: { en: '2010s', th: 'ยุค 2010', id: '2010-an' },
  thai_era_2010s_desc: { en: 'Street style and selfies', th: 'สตรีทและเซลฟี', id: 'Gaya jalanan dan swafoto' },

  thai_era_transform_generate: { en: 'Travel Back', th: 'ย้อนเวลาเลย', id: 'Kembali ke Masa Itu' },
  thai_era_transform_try_another: { en: 'Try Another Decade', th: 'ลองยุคอื่น', id: 'Coba Dekade Lain' },
  thai_era_transform_generation_failed: { en: 'The Journey Stopped', th: 'ย้อนเวลาไม่สำเร็จ', id: 'Perjalanan Terhenti' },
  thai_era_transform_saved_message: {
    en: 'Your retro look is in your photo gallery.',
    th: 'บันทึกลุคย้อนยุคไว้ในคลังภาพแล้ว',
    id: 'Gaya tempo dulu Anda sudah ada di galeri.',
  },
  thai_era_transform_feature_share_message: invitation(
    'Travel through Thai fashion with AI!',
    'ย้อนเวลาไปกับแฟชั่นไทยด้วย AI!',
    'Jelajahi mode Thailand dari masa ke masa dengan AI!',
  ),
  thai_era_transform_success_badge: { en: 'You in the %{style}!', th: 'คุณใน%{style}!', id: 'Anda di era %{style}!' },
});

declare module '@/base/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
