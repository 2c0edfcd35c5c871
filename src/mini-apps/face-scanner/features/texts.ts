/*
 * Registers the names of the skin attributes and the messages that go with shared results, in
 * three languages. The attribute keys are the ones that the score names refer to without the
 * section's prefix, so renaming one means changing both places. Most messages get their closing
 * line with the app's link from the invitation helper.
 */
import { APP_LINK } from '@/base/config';
import { addSection, type TextsOf } from '@/base/texts/table';
import { invitation } from './invitation';

/**
 * The helper puts its line after a single line break, so a message brings along just its own
 * breaks, like the blank line in the baby text. The message about future skin has a different
 * closing line and therefore adds the link itself.
 */
const texts = addSection('face_skin_scanner', {
  attr_texture: { en: 'Texture', th: 'ความเรียบเนียน', id: 'Tekstur' },
  attr_pores: { en: 'Pores', th: 'รูขุมขน', id: 'Pori-pori' },
  attr_pigmentation: { en: 'Pigmentation', th: 'ความสม่ำเสมอของสีผิว', id: 'Pigmentasi' },
  attr_wrinkles: { en: 'Fine Lines & Wrinkles', th: 'ริ้วรอยและร่องลึก', id: 'Garis Halus & Kerutan' },
  attr_redness: { en: 'Redness & Sensitivity', th: 'รอยแดงและความไวของผิว', id: 'Kemerahan & Sensitivitas' },
  attr_hydration: { en: 'Hydration', th: 'ความชุ่มชื้น', id: 'Kelembapan' },
  attr_radiance: { en: 'Radiance', th: 'ความกระจ่างใส', id: 'Kecerahan' },
  attr_firmness: { en: 'Firmness & Elasticity', th: 'ความกระชับและยืดหยุ่น', id: 'Kekencangan & Elastisitas' },
  attr_acne: { en: 'Acne & Blemishes', th: 'สิวและรอยสิว', id: 'Jerawat & Noda' },
  attr_under_eye: { en: 'Under-eye Area', th: 'ผิวใต้ตา', id: 'Area Bawah Mata' },
  attr_oil_balance: { en: 'Oil Balance', th: 'สมดุลความมัน', id: 'Keseimbangan Minyak' },

  lightbox_share_scan: invitation(
    'Get your AI skin analysis for free!',
    'ให้ AI วิเคราะห์ผิวของคุณฟรี!',
    'Dapatkan analisis kulit AI gratis!',
  ),
  lightbox_share_comparison: invitation(
    'Compare skin scores with anyone using AI!',
    'ให้ AI เทียบคะแนนผิวกับใครก็ได้!',
    'Bandingkan skor kulit dengan siapa saja memakai AI!',
  ),
  tobe_share_message: {
    en: `Check out my future skin visualization with AI!\nDownload the Tavoro app to try it: ${APP_LINK}`,
    th: `ดูผิวในอนาคตของฉันที่ AI สร้างให้สิ!\nดาวน์โหลดแอป Tavoro มาลองกัน: ${APP_LINK}`,
    id: `Lihat gambaran kulit masa depan saya dengan AI!\nUnduh aplikasi Tavoro untuk mencobanya: ${APP_LINK}`,
  },
  baby_share_message: invitation(
    'Check out my AI-generated future baby prediction!\n\nYou can generate your own future baby for free.',
    'ดูหน้าลูกในอนาคตของฉันที่ AI ทำนายให้สิ!\n\nคุณก็ลองดูหน้าลูกของตัวเองได้ฟรี',
    'Lihat prediksi bayi masa depan saya buatan AI!\n\nAnda juga bisa membuatnya gratis.',
  ),
});

declare module '@/base/texts/table' {
  // The empty body is enough: the interface inherits the keys from the texts above and merges with
  // the table's other declarations.
  interface TextTable extends TextsOf<typeof texts> {}
}
