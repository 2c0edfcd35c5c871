import { addSection, type TextsOf } from '@/base/texts/table';

const texts = addSection('face_skin_scanner', {
  picture: { en: 'Picture', th: 'ภาพ', id: 'Gambar' },
  save_picture: { en: 'Save picture', th: 'บันทึกภาพ', id: 'Simpan gambar' },
  share_picture: { en: 'Share picture', th: 'แชร์ภาพ', id: 'Bagikan gambar' },
  picture_not_loaded: {
    en: 'This picture could not be loaded. Please try again later.',
    th: 'โหลดภาพนี้ไม่สำเร็จ กรุณาลองอีกครั้งภายหลัง',
    id: 'Gambar ini belum bisa dimuat. Silakan coba lagi nanti.',
  },

  success_saved: { en: 'Saved!', th: 'บันทึกแล้ว!', id: 'Tersimpan!' },
  image_saved_gallery: {
    en: 'Image saved to your photo gallery.',
    th: 'บันทึกภาพลงในคลังภาพของคุณแล้ว',
    id: 'Gambar tersimpan di galeri foto Anda.',
  },
  saved_to_gallery: {
    en: 'Your picture is in your photo gallery now.',
    th: 'ภาพของคุณอยู่ในคลังภาพแล้ว',
    id: 'Gambar Anda kini ada di galeri foto.',
  },
  error_save_failed: {
    en: 'Could not save the image. Please try again.',
    th: 'บันทึกภาพไม่สำเร็จ กรุณาลองอีกครั้ง',
    id: 'Gambar belum bisa disimpan. Silakan coba lagi.',
  },
  share_message: {
    en: 'Look what AI made of my photo! I tried it for free with Tavoro.',
    th: 'ดูสิว่า AI เปลี่ยนรูปฉันเป็นแบบไหน! ฉันลองฟรีกับ Tavoro',
    id: 'Lihat hasil AI dari foto saya! Saya mencobanya gratis di Tavoro.',
  },
  feature_share_message: {
    en: 'Try out new looks on your own photo, free with Tavoro.',
    th: 'ลองลุคใหม่ ๆ กับรูปของคุณเองได้ฟรีกับ Tavoro',
    id: 'Coba berbagai penampilan baru pada foto Anda sendiri, gratis di Tavoro.',
  },
});

declare module '@/base/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
