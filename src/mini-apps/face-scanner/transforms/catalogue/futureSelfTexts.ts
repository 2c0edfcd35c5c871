/*
 * Registers the wording of the age transform in English, Thai and Indonesian under the
 * face_skin_scanner section, and adds its keys to the type of the shared text table. The
 * addSection call does the run-time half when the module is loaded; the declaration at the end
 * does the type half and leaves nothing behind at run time. Nothing is exported, so other code
 * names these strings by key, as futureSelf.ts does with face_skin_scanner.future_self_stored.
 */
import { addSection, type TextsOf } from '@/base/texts/table';
import { invitation } from '../../features/invitation';

/**
 * Placeholder names are a contract with the caller: formatStyleLabel in futureSelf.ts passes { age
 * }, so a translation that renamed %{age} would no longer receive the number. The stored line uses
 * the other form, {{choice}}, and each line has to keep the form it has. invitation takes bare
 * strings in the order English, Thai, Indonesian, with no labels to reveal a mix-up. The two
 * example labels have 70 and 65 written into their wording, so an example picture for another age
 * needs a key of its own.
 */
const texts = addSection('face_skin_scanner', {
  future_self: { en: 'Future Self', th: 'ตัวฉันในอนาคต', id: 'Diri Masa Depan' },
  future_self_card: {
    en: 'See yourself at any age',
    th: 'ดูหน้าตัวเองในวัยที่อยากรู้',
    id: 'Lihat diri Anda di usia berapa pun',
  },
  future_self_share_message: invitation(
    'Check out my AI future self transformation!\n\nSee your future self for free.',
    'ดูตัวฉันในอนาคตที่ AI สร้างให้สิ!\n\nดูตัวคุณในอนาคตได้ฟรี',
    'Lihat diri saya di masa depan buatan AI!\n\nLihat diri masa depan Anda gratis.',
  ),
  future_self_stored: { en: 'Age: {{choice}} years', th: 'อายุ {{choice}} ปี', id: 'Usia: {{choice}} tahun' },
  future_self_in_history: { en: 'Age transformation', th: 'เปลี่ยนช่วงวัย', id: 'Perubahan usia' },
  loading_future_self: { en: 'Meeting Your Future Self', th: 'กำลังพบตัวคุณในอนาคต', id: 'Menemui Diri Masa Depan' },
  loading_applying_age: { en: 'Adding the years...', th: 'กำลังเติมวัย...', id: 'Menambahkan usia...' },
  loading_generating_future: {
    en: 'Painting the years to come...',
    th: 'กำลังวาดปีที่จะมาถึง...',
    id: 'Melukis tahun-tahun mendatang...',
  },
  loading_adding_details: {
    en: 'Adding fine details...',
    th: 'กำลังเติมรายละเอียด...',
    id: 'Menambahkan detail halus...',
  },

  future_self_title: { en: 'Meet Your Future Self', th: 'พบตัวคุณในอนาคต', id: 'Temui Diri Anda di Masa Depan' },
  future_self_subtitle: {
    en: 'Add a photo, choose an age and see how you may look by then',
    th: 'เพิ่มรูป เลือกอายุ แล้วดูว่าวันนั้นคุณจะเป็นอย่างไร',
    id: 'Tambahkan foto, pilih usia, dan lihat penampilan Anda nanti',
  },
  future_self_select: { en: 'Choose an Age', th: 'เลือกอายุ', id: 'Pilih Usia' },
  years_old: { en: 'years old', th: 'ปี', id: 'tahun' },
  future_self_example_70: { en: 'At 70', th: 'ตอนอายุ 70', id: 'Usia 70' },
  future_self_example_65: { en: 'At 65', th: 'ตอนอายุ 65', id: 'Usia 65' },
  future_self_age_badge: { en: 'Age %{age}', th: 'อายุ %{age}', id: 'Usia %{age}' },

  future_self_generate: { en: 'See My Future Self', th: 'ดูตัวฉันในอนาคต', id: 'Lihat Diri Saya Nanti' },
  future_self_result_disclaimer: {
    en: 'An imagined picture made by AI. How you really age depends on your health and your habits.',
    th: 'ภาพจากจินตนาการของ AI วัยที่เปลี่ยนไปจริง ๆ ขึ้นอยู่กับสุขภาพและการใช้ชีวิตของคุณ',
    id: 'Gambar rekaan AI. Penuaan Anda yang sebenarnya bergantung pada kesehatan dan kebiasaan.',
  },
  future_self_try_another: { en: 'Try Another Age', th: 'ลองอายุอื่น', id: 'Coba Usia Lain' },
  future_self_generation_failed: { en: 'No Future Picture Yet', th: 'ยังไม่ได้ภาพในอนาคต', id: 'Gambar Belum Jadi' },
  future_self_saved_message: {
    en: 'Your future self is in your photo gallery.',
    th: 'บันทึกภาพตัวคุณในอนาคตไว้ในคลังภาพแล้ว',
    id: 'Gambar diri Anda nanti sudah ada di galeri.',
  },
  future_self_feature_share_message: invitation(
    'See how you will look at any age with AI!',
    'ดูตัวเองในทุกช่วงอายุด้วย AI!',
    'Lihat penampilan Anda di usia berapa pun dengan AI!',
  ),
  future_self_success_badge: { en: 'You at %{style}!', th: 'คุณในวัย %{style} ปี!', id: 'Anda di usia %{style}!' },
});

/**
 * The imports above make this file a module, so the block extends the existing table module
 * instead of declaring a new one.
 */
declare module '@/base/texts/table' {
  // An empty body is enough, since the members come from the type of texts: a key added above
  // needs no second entry here.
  interface TextTable extends TextsOf<typeof texts> {}
}
