import { addTexts, type TextsOf } from '@/base/texts/table';
import { invitation } from '../../features/invitation';

const texts = addTexts({
  'face_skin_scanner.pet_twin_screen_title': {
    en: 'Who Is Your Pet Twin?',
    th: 'สัตว์เลี้ยงตัวไหนเหมือนคุณ',
    id: 'Siapa Kembaran Hewan Anda?',
  },
  'face_skin_scanner.pet_twin_screen_subtitle': {
    en: 'Add a photo and find the dog or cat that looks like you',
    th: 'เพิ่มรูป แล้วพบหมาหรือแมวที่หน้าเหมือนคุณ',
    id: 'Tambahkan foto dan temukan anjing atau kucing yang mirip Anda',
  },
  'face_skin_scanner.pet_twin_select_type': { en: 'Dog or Cat?', th: 'หมาหรือแมวดี', id: 'Anjing atau Kucing?' },
  'face_skin_scanner.pet_twin_dog': { en: 'Dog', th: 'หมา', id: 'Anjing' },
  'face_skin_scanner.pet_twin_cat': { en: 'Cat', th: 'แมว', id: 'Kucing' },
  'face_skin_scanner.pet_twin_dog_twin': { en: 'Dog Twin', th: 'แฝดหมา', id: 'Kembaran Anjing' },
  'face_skin_scanner.pet_twin_cat_twin': { en: 'Cat Twin', th: 'แฝดแมว', id: 'Kembaran Kucing' },
  'face_skin_scanner.pet_twin_your_dog_twin': { en: 'Your Dog Twin', th: 'หมาแฝดของคุณ', id: 'Kembaran Anjing Anda' },
  'face_skin_scanner.pet_twin_your_cat_twin': { en: 'Your Cat Twin', th: 'แมวแฝดของคุณ', id: 'Kembaran Kucing Anda' },

  'face_skin_scanner.pet_twin_generate': { en: 'Find My Twin', th: 'หาแฝดของฉัน', id: 'Cari Kembaran Saya' },
  'face_skin_scanner.pet_twin_disclaimer': {
    en: 'For the best picture, use even lighting, look straight into the camera and take off your glasses.',
    th: 'เพื่อภาพที่สวยที่สุด ถ่ายในที่แสงสม่ำเสมอ มองตรงมาที่กล้อง และถอดแว่นตา',
    id: 'Agar hasilnya bagus, gunakan cahaya merata, tatap kamera, dan lepas kacamata.',
  },
  'face_skin_scanner.pet_twin_result_disclaimer': {
    en: 'For fun only: this picture is made by AI and shows an imagined look.',
    th: 'ภาพนี้สร้างด้วย AI เพื่อความสนุกเท่านั้น ไม่ใช่ภาพจริง',
    id: 'Hanya untuk hiburan: gambar ini dibuat oleh AI dan bukan penampilan nyata.',
  },
  'face_skin_scanner.pet_twin_try_another': { en: 'Find Another Twin', th: 'หาแฝดตัวอื่น', id: 'Cari Kembaran Lain' },
  'face_skin_scanner.pet_twin_generation_failed': {
    en: 'No Twin Found',
    th: 'ยังไม่เจอแฝดของคุณ',
    id: 'Kembaran Belum Ditemukan',
  },
  'face_skin_scanner.pet_twin_generation_failed_message': {
    en: 'Your photo could not be turned into a new picture. Please try again.',
    th: 'สร้างภาพใหม่จากรูปของคุณไม่สำเร็จ กรุณาลองอีกครั้ง',
    id: 'Foto Anda belum bisa diubah. Silakan coba lagi.',
  },
  'face_skin_scanner.pet_twin_saved_message': {
    en: 'Your pet twin is in your photo gallery.',
    th: 'บันทึกแฝดสัตว์เลี้ยงไว้ในคลังภาพแล้ว',
    id: 'Kembaran hewan Anda sudah ada di galeri.',
  },
  'face_skin_scanner.pet_twin_feature_share_message': invitation(
    'Find the pet that looks like you with AI!',
    'หาสัตว์เลี้ยงที่หน้าเหมือนคุณด้วย AI!',
    'Temukan hewan yang mirip denganmu lewat AI!',
  ),
  'face_skin_scanner.pet_twin_success_badge': {
    en: 'Your twin is a %{style}!',
    th: 'แฝดของคุณคือ%{style}!',
    id: 'Kembaran Anda: %{style}!',
  },
});

declare module '@/base/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
