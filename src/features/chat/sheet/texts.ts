import { addTexts, type TextsOf } from '@/base/texts/table';

const texts = addTexts({
  'buttons.chat_upload_camera_photo': { en: 'Upload camera photo', th: 'ถ่ายรูปแล้วส่ง', id: 'Unggah foto kamera' },
  'buttons.chat_upload_files': { en: 'Upload files', th: 'ส่งไฟล์', id: 'Unggah berkas' },
  'buttons.chat_upload_photo_library': { en: 'Upload photo library', th: 'ส่งรูปจากคลังภาพ', id: 'Unggah dari galeri' },
  'buttons.upload_file': { en: 'Upload file', th: 'อัปโหลดไฟล์', id: 'Unggah berkas' },
  'buttons.upload_photo': { en: 'Upload photo', th: 'อัปโหลดรูป', id: 'Unggah foto' },
  'errors.open_camera': { en: 'Couldn’t open camera.', th: 'เปิดกล้องไม่ได้', id: 'Kamera tidak dapat dibuka.' },
  'errors.open_files': { en: 'Couldn’t open this file.', th: 'เปิดไฟล์นี้ไม่ได้', id: 'Berkas ini tidak dapat dibuka.' },
  'errors.open_photos': {
    en: 'Couldn’t open photo library.',
    th: 'เปิดคลังภาพไม่ได้',
    id: 'Galeri foto tidak dapat dibuka.',
  },
  'texts.choose_health_report': {
    en: 'Choose from gallery\n(JPG, PNG)',
    th: 'เลือกจากคลังภาพ\n(JPG, PNG)',
    id: 'Pilih dari galeri\n(JPG, PNG)',
  },
  'texts.open_camera_to_capture_ehr': {
    en: 'Open camera app to capture your health report',
    th: 'เปิดกล้องถ่ายผลตรวจสุขภาพของคุณ',
    id: 'Buka kamera untuk memotret hasil tes Anda',
  },
  'texts.open_camera_to_capture_photo': {
    en: 'Open camera app to capture a photo',
    th: 'เปิดกล้องเพื่อถ่ายรูป',
    id: 'Buka kamera untuk mengambil foto',
  },
  'texts.pick_pdf_file_from_phone': {
    en: 'Pick a PDF file from your phone',
    th: 'เลือกไฟล์ PDF จากเครื่อง',
    id: 'Pilih berkas PDF dari ponsel Anda',
  },
});

declare module '@/base/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
