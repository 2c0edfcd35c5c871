/*
 * Provides the English, Thai and Indonesian wording for the K-Pop transform, from the card and the
 * waiting steps to the result and the invitations. Everything goes into the face_skin_scanner
 * section in one call, made as the module loads, and the type of that call's result feeds the
 * declaration at the end. kpopTransform.ts then picks the texts by key, partly with keys it builds
 * from the style value.
 */
import { addSection, type TextsOf } from '@/base/texts/table';
import { invitation } from '../../features/invitation';

/**
 * Two prefixes are in use: kpop_transform_ for the screens and kpop_style_ for the five styles.
 * The style keys are put together in kpopTransform.ts, so a search for kpop_style_cool_desc won't
 * find its use there; look for the template instead. The badge is stored as a whole sentence
 * because %{style} moves between languages: near the start in English, after "Gaya idola" in
 * Indonesian, and with no spaces around it in Thai. With "Cute" as the style, the English badge
 * would read "Your Cute idol look!".
 */
const texts = addSection('face_skin_scanner', {
  kpop_transform: { en: 'K-Pop Transform', th: 'แปลงเป็นไอดอล K-Pop', id: 'Jadi Idola K-Pop' },
  kpop_transform_card: { en: 'Become a K-Pop idol', th: 'เป็นไอดอลเกาหลีสักวัน', id: 'Tampil seperti idola K-Pop' },
  kpop_transform_share_message: invitation(
    'Check out my AI K-Pop transformation!\n\nBecome a K-Pop idol for free.',
    'ดูฉันในลุคไอดอล K-Pop จาก AI สิ!\n\nเป็นไอดอล K-Pop ได้ฟรี',
    'Lihat saya jadi idola K-Pop dengan AI!\n\nJadilah idola K-Pop gratis.',
  ),
  kpop_transform_in_history: { en: 'K-Pop transformation', th: 'แปลงเป็นไอดอล K-Pop', id: 'Perubahan K-Pop' },
  loading_becoming_kpop: { en: 'Becoming an Idol', th: 'กำลังเป็นไอดอล', id: 'Menjadi Idola' },
  loading_kpop_idol: { en: 'K-Pop Idol', th: 'ไอดอล K-Pop', id: 'Idola K-Pop' },
  loading_analyzing_face: { en: 'Reading your face...', th: 'กำลังอ่านใบหน้า...', id: 'Membaca wajah Anda...' },
  loading_styling_makeup: { en: 'Doing hair and makeup...', th: 'กำลังแต่งหน้าทำผม...', id: 'Merias wajah dan rambut...' },
  loading_applying_idol: {
    en: 'Choosing the stage outfit...',
    th: 'กำลังเลือกชุดขึ้นเวที...',
    id: 'Memilih kostum panggung...',
  },
  loading_perfecting: { en: 'Setting the lights...', th: 'กำลังจัดไฟ...', id: 'Mengatur lampu...' },

  kpop_transform_title: { en: 'Your K-Pop Debut', th: 'เดบิวต์เป็นไอดอล K-Pop', id: 'Debut K-Pop Anda' },
  kpop_transform_subtitle: {
    en: 'Add a photo and step on stage as an idol',
    th: 'เพิ่มรูป แล้วขึ้นเวทีในลุคไอดอล',
    id: 'Tambahkan foto dan tampil di panggung sebagai idola',
  },
  kpop_transform_select: { en: 'Choose Your Concept', th: 'เลือกคอนเซปต์', id: 'Pilih Konsep' },
  kpop_style_auto: { en: 'Auto', th: 'อัตโนมัติ', id: 'Otomatis' },
  kpop_style_auto_desc: { en: 'Whatever suits you', th: 'แบบที่เข้ากับคุณ', id: 'Yang cocok untuk Anda' },
  kpop_style_cute: { en: 'Cute', th: 'น่ารัก', id: 'Imut' },
  kpop_style_cute_desc: { en: 'Sweet and bright', th: 'หวานสดใส', id: 'Manis dan ceria' },
  kpop_style_cool: { en: 'Cool', th: 'เท่', id: 'Keren' },
  kpop_style_cool_desc: { en: 'Calm and modern', th: 'นิ่งและทันสมัย', id: 'Tenang dan modern' },
  kpop_style_elegant: { en: 'Elegant', th: 'หรูหรา', id: 'Elegan' },
  kpop_style_elegant_desc: { en: 'Fine and classic', th: 'เรียบหรูคลาสสิก', id: 'Anggun dan klasik' },
  kpop_style_fierce: { en: 'Fierce', th: 'แรง', id: 'Garang' },
  kpop_style_fierce_desc: { en: 'Bold and strong', th: 'เข้มและมั่นใจ', id: 'Berani dan kuat' },

  kpop_transform_generate: { en: 'Make Me an Idol', th: 'เปลี่ยนฉันเป็นไอดอล', id: 'Jadikan Saya Idola' },
  kpop_transform_try_another: { en: 'Try Another Concept', th: 'ลองคอนเซปต์อื่น', id: 'Coba Konsep Lain' },
  kpop_transform_generation_failed: { en: 'The Debut Has to Wait', th: 'ยังเดบิวต์ไม่ได้', id: 'Debut Tertunda' },
  kpop_transform_saved_message: {
    en: 'Your idol look is in your photo gallery.',
    th: 'บันทึกลุคไอดอลไว้ในคลังภาพแล้ว',
    id: 'Tampilan idola Anda sudah ada di galeri.',
  },
  kpop_transform_feature_share_message: invitation(
    'Become a K-Pop idol with AI!',
    'เป็นไอดอล K-Pop ด้วย AI!',
    'Jadi idola K-Pop dengan AI!',
  ),
  kpop_transform_success_badge: {
    en: 'Your %{style} idol look!',
    th: 'ลุคไอดอลแบบ%{style}ของคุณ!',
    id: 'Gaya idola %{style} Anda!',
  },
});

/**
 * Other text modules in this folder augment the same interface; TypeScript merges the
 * declarations, so each adds its keys without touching the others.
 */
declare module '@/base/texts/table' {
  // Extending is what lets a computed type contribute members here, as a type alias couldn't be
  // merged.
  interface TextTable extends TextsOf<typeof texts> {}
}
