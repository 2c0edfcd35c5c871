/** Sentences that stand under the names of several transforms. */

export const PHOTO_ADVICE = {
  en: 'For the best picture, use even lighting, look straight into the camera and take off your glasses.',
  th: 'เพื่อภาพที่สวยที่สุด ถ่ายในที่แสงสม่ำเสมอ มองตรงมาที่กล้อง และถอดแว่นตา',
  id: 'Agar hasilnya bagus, gunakan cahaya merata, tatap kamera, dan lepas kacamata.',
};

export const FOR_FUN = {
  en: 'For fun only: this picture is made by AI and shows an imagined look.',
  th: 'ภาพนี้สร้างด้วย AI เพื่อความสนุกเท่านั้น ไม่ใช่ภาพจริง',
  id: 'Hanya untuk hiburan: gambar ini dibuat oleh AI dan bukan penampilan nyata.',
};

export const NO_PICTURE = {
  en: 'Your photo could not be turned into a new picture. Please try again.',
  th: 'สร้างภาพใหม่จากรูปของคุณไม่สำเร็จ กรุณาลองอีกครั้ง',
  id: 'Foto Anda belum bisa diubah. Silakan coba lagi.',
};
