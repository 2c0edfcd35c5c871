import { addSection, type TextsOf } from '@/base/texts/table';

const texts = addSection('face_skin_scanner', {
  choose_different_photo: { en: 'Choose a Different Photo', th: 'เลือกรูปอื่น', id: 'Pilih Foto Lain' },
  done: { en: 'Done', th: 'เสร็จแล้ว', id: 'Selesai' },

  transform_disclaimer: {
    en: 'For the best picture, use even lighting, look straight into the camera and take off your glasses.',
    th: 'เพื่อภาพที่สวยที่สุด ถ่ายในที่แสงสม่ำเสมอ มองตรงมาที่กล้อง และถอดแว่นตา',
    id: 'Agar hasilnya bagus, gunakan cahaya merata, tatap kamera, dan lepas kacamata.',
  },
  transform_result_disclaimer: {
    en: 'For fun only: this picture is made by AI and shows an imagined look.',
    th: 'ภาพนี้สร้างด้วย AI เพื่อความสนุกเท่านั้น ไม่ใช่ภาพจริง',
    id: 'Hanya untuk hiburan: gambar ini dibuat oleh AI dan bukan penampilan nyata.',
  },
  transform_failed_message: {
    en: 'Your photo could not be turned into a new picture. Please try again.',
    th: 'สร้างภาพใหม่จากรูปของคุณไม่สำเร็จ กรุณาลองอีกครั้ง',
    id: 'Foto Anda belum bisa diubah. Silakan coba lagi.',
  },
  transform_stored: { en: 'Style: {{choice}}', th: 'สไตล์: {{choice}}', id: 'Gaya: {{choice}}' },
});

declare module '@/base/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
