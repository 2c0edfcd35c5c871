/*
 * Brings in the wording of the pet lookalike transform in English, Thai and Indonesian and makes
 * its keys part of the shared table type. The strings are handed to addSection as the module
 * loads, under the same face_skin_scanner section as the other transforms in this folder, so a key
 * has to differ from theirs; the pet_twin prefix keeps most of them apart. petTwin.ts uses the
 * results by key for options, captions and labels.
 */
import { addSection, type TextsOf } from '@/base/texts/table';
import { invitation } from '../../features/invitation';

/**
 * Dog and cat each appear in three forms, for three uses in petTwin.ts: pet_twin_dog names the
 * option and the stored choice, pet_twin_dog_twin captions an example, and pet_twin_your_dog_twin
 * labels the user's own result. A third animal would need its own set. The loading_ keys carry no
 * pet_twin prefix, so general names such as loading_finishing are the ones to check for a clash
 * when another transform adds waiting texts.
 */
const texts = addSection('face_skin_scanner', {
  pet_twin: { en: 'Pet Twin', th: 'คู่แฝดสัตว์เลี้ยง', id: 'Kembaran Hewan' },
  pet_twin_card: {
    en: 'Find your pet lookalike',
    th: 'หาน้องหมาน้องแมวที่หน้าเหมือนคุณ',
    id: 'Temukan hewan yang mirip Anda',
  },
  pet_twin_share_message: invitation(
    'Check out my AI pet twin!\n\nFind your pet lookalike for free.',
    'ดูคู่แฝดสัตว์เลี้ยงของฉันจาก AI สิ!\n\nหาตัวที่หน้าเหมือนคุณได้ฟรี',
    'Lihat kembaran hewan saya dari AI!\n\nTemukan hewan yang mirip Anda gratis.',
  ),
  pet_twin_in_history: { en: 'Pet twin', th: 'คู่แฝดสัตว์เลี้ยง', id: 'Kembaran hewan' },
  pet_twin_stored: { en: 'Pet: {{choice}}', th: 'สัตว์เลี้ยง: {{choice}}', id: 'Hewan: {{choice}}' },
  loading_finding_pet: { en: 'Finding Your Pet Twin', th: 'กำลังหาแฝดสัตว์เลี้ยง', id: 'Mencari Kembaran Hewan' },
  loading_pet_twin: { en: 'Pet Twin', th: 'แฝดสัตว์เลี้ยง', id: 'Kembaran' },
  loading_searching_pets: {
    en: 'Asking cats and dogs...',
    th: 'กำลังถามหมาแมว...',
    id: 'Bertanya pada kucing dan anjing...',
  },
  loading_creating_pet: { en: 'Painting your twin...', th: 'กำลังวาดแฝดของคุณ...', id: 'Melukis kembaran Anda...' },
  loading_finishing: { en: 'Almost there...', th: 'ใกล้เสร็จแล้ว...', id: 'Hampir selesai...' },

  pet_twin_title: { en: 'Who Is Your Pet Twin?', th: 'สัตว์เลี้ยงตัวไหนเหมือนคุณ', id: 'Siapa Kembaran Hewan Anda?' },
  pet_twin_subtitle: {
    en: 'Add a photo and find the dog or cat that looks like you',
    th: 'เพิ่มรูป แล้วพบหมาหรือแมวที่หน้าเหมือนคุณ',
    id: 'Tambahkan foto dan temukan anjing atau kucing yang mirip Anda',
  },
  pet_twin_select: { en: 'Dog or Cat?', th: 'หมาหรือแมวดี', id: 'Anjing atau Kucing?' },
  pet_twin_dog: { en: 'Dog', th: 'หมา', id: 'Anjing' },
  pet_twin_cat: { en: 'Cat', th: 'แมว', id: 'Kucing' },
  pet_twin_dog_twin: { en: 'Dog Twin', th: 'แฝดหมา', id: 'Kembaran Anjing' },
  pet_twin_cat_twin: { en: 'Cat Twin', th: 'แฝดแมว', id: 'Kembaran Kucing' },
  pet_twin_your_dog_twin: { en: 'Your Dog Twin', th: 'หมาแฝดของคุณ', id: 'Kembaran Anjing Anda' },
  pet_twin_your_cat_twin: { en: 'Your Cat Twin', th: 'แมวแฝดของคุณ', id: 'Kembaran Kucing Anda' },

  pet_twin_generate: { en: 'Find My Twin', th: 'หาแฝดของฉัน', id: 'Cari Kembaran Saya' },
  pet_twin_try_another: { en: 'Find Another Twin', th: 'หาแฝดตัวอื่น', id: 'Cari Kembaran Lain' },
  pet_twin_generation_failed: { en: 'No Twin Found', th: 'ยังไม่เจอแฝดของคุณ', id: 'Kembaran Belum Ditemukan' },
  pet_twin_saved_message: {
    en: 'Your pet twin is in your photo gallery.',
    th: 'บันทึกแฝดสัตว์เลี้ยงไว้ในคลังภาพแล้ว',
    id: 'Kembaran hewan Anda sudah ada di galeri.',
  },
  pet_twin_feature_share_message: invitation(
    'Find the pet that looks like you with AI!',
    'หาสัตว์เลี้ยงที่หน้าเหมือนคุณด้วย AI!',
    'Temukan hewan yang mirip dengan Anda lewat AI!',
  ),
  pet_twin_success_badge: { en: 'Your twin is a %{style}!', th: 'แฝดของคุณคือ%{style}!', id: 'Kembaran Anda: %{style}!' },
});

/**
 * The path must stay equal to the one in the import, or the keys would be added to a different
 * module's types.
 */
declare module '@/base/texts/table' {
  // TextsOf works from the inferred type of texts, so the constant has to stay even though nothing
  // reads its value here.
  interface TextTable extends TextsOf<typeof texts> {}
}
