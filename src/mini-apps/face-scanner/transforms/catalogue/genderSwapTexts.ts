/*
 * Supplies the three-language wording of the gender transform: its card, waiting steps, choice
 * screen, result and sharing. The strings join the face_skin_scanner section when this module is
 * loaded, and the closing declaration makes their keys known to the compiler. genderSwap.ts refers
 * to them by full key for labels, but by bare name for the waiting texts, such as
 * loading_transforming.
 */
import { addSection, type TextsOf } from '@/base/texts/table';
import { invitation } from '../../features/invitation';

/**
 * Four keys follow the option values in genderSwap.ts: gender_swap_male and gender_swap_female
 * name the options, and the same names with _version label the result. Renaming one means changing
 * the templates there too, because those keys are put together from the value. In the stored line
 * the Thai text runs straight into {{choice}}, as Thai puts no spaces between words, while English
 * and Indonesian need the space after the colon.
 */
const texts = addSection('face_skin_scanner', {
  gender_swap: { en: 'Gender Swap', th: 'สลับเพศ', id: 'Tukar Gender' },
  gender_swap_card: {
    en: 'See yourself as another gender',
    th: 'ถ้าเป็นอีกเพศ จะหน้าตาแบบไหน',
    id: 'Lihat diri Anda sebagai gender lain',
  },
  gender_swap_share_message: invitation(
    'Check out my AI gender swap transformation!\n\nTry it yourself for free.',
    'ดูฉันตอนสลับเพศด้วย AI สิ!\n\nลองเองได้ฟรี',
    'Lihat saya bertukar gender dengan AI!\n\nCoba sendiri gratis.',
  ),
  gender_swap_in_history: { en: 'Gender swap', th: 'สลับเพศ', id: 'Tukar gender' },
  gender_swap_stored: { en: 'Target: {{choice}}', th: 'เปลี่ยนเป็น{{choice}}', id: 'Menjadi: {{choice}}' },
  loading_transforming: { en: 'Changing Your Look', th: 'กำลังเปลี่ยนลุค', id: 'Mengubah Penampilan' },
  loading_transformed: { en: 'New Look', th: 'ลุคใหม่', id: 'Tampilan Baru' },
  loading_applying_features: {
    en: 'Changing the features...',
    th: 'กำลังเปลี่ยนโครงหน้า...',
    id: 'Mengubah raut wajah...',
  },
  loading_refining: { en: 'Refining the look...', th: 'กำลังปรับลุคให้เนียน...', id: 'Menghaluskan penampilan...' },

  gender_swap_title: { en: 'The Other You', th: 'คุณในอีกเพศหนึ่ง', id: 'Versi Lain Diri Anda' },
  gender_swap_subtitle: {
    en: 'Add a photo and see your face as a man or a woman',
    th: 'เพิ่มรูป แล้วดูหน้าคุณในแบบผู้ชายหรือผู้หญิง',
    id: 'Tambahkan foto dan lihat wajah Anda sebagai pria atau wanita',
  },
  gender_swap_select: { en: 'See Me As', th: 'อยากเห็นฉันเป็น', id: 'Lihat Saya Sebagai' },
  gender_swap_male: { en: 'Male', th: 'ผู้ชาย', id: 'Pria' },
  gender_swap_female: { en: 'Female', th: 'ผู้หญิง', id: 'Wanita' },
  gender_swap_male_version: { en: 'Male Version', th: 'เวอร์ชันผู้ชาย', id: 'Versi Pria' },
  gender_swap_female_version: { en: 'Female Version', th: 'เวอร์ชันผู้หญิง', id: 'Versi Wanita' },

  gender_swap_generate: { en: 'Swap My Look', th: 'เปลี่ยนลุคเลย', id: 'Ubah Penampilan' },
  gender_swap_try_another: { en: 'Try Another Photo', th: 'ลองรูปอื่น', id: 'Coba Foto Lain' },
  gender_swap_generation_failed: { en: 'No Swap This Time', th: 'เปลี่ยนลุคไม่สำเร็จ', id: 'Penampilan Belum Berubah' },
  gender_swap_saved_message: {
    en: 'Your new look is in your photo gallery.',
    th: 'บันทึกลุคใหม่ไว้ในคลังภาพแล้ว',
    id: 'Penampilan baru Anda sudah ada di galeri.',
  },
  gender_swap_feature_share_message: invitation(
    'See yourself as another gender with AI!',
    'ดูตัวเองในอีกเพศหนึ่งด้วย AI!',
    'Lihat diri Anda dalam gender lain dengan AI!',
  ),
  gender_swap_success_badge: {
    en: 'Your look: %{style}!',
    th: 'ลุคใหม่ของคุณ: %{style}!',
    id: 'Penampilan Anda: %{style}!',
  },
});

/**
 * Merging happens by module name, so this path has to resolve to the same module as the addSection
 * import.
 */
declare module '@/base/texts/table' {
  // Takes the keys from the value above, which keeps the type and the registered texts in step.
  interface TextTable extends TextsOf<typeof texts> {}
}
