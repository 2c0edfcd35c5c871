import { addSection, type TextsOf } from '@/base/texts/table';

const texts = addSection('period_tracker', {
  'prediction.period_question': {
    en: 'Did you have a period %{date} like we predicted?',
    th: '%{date} คุณมีประจำเดือนตามที่เราคาดการณ์ไหม',
    id: 'Apakah Anda haid %{date} sesuai prediksi kami?',
  },
  'prediction.ovulation_question': {
    en: 'Did you ovulate %{date} like we predicted?',
    th: '%{date} คุณไข่ตกตามที่เราคาดการณ์ไหม',
    id: 'Apakah Anda berovulasi %{date} sesuai prediksi kami?',
  },
  'prediction.fertile_question': {
    en: 'Were you in your fertile window %{date} like we predicted?',
    th: '%{date} คุณอยู่ในช่วงตั้งครรภ์ง่ายตามที่เราคาดการณ์ไหม',
    id: 'Apakah Anda dalam masa subur %{date} sesuai prediksi kami?',
  },
  'prediction.pms_question': {
    en: 'Did you experience PMS %{date} like we predicted?',
    th: '%{date} คุณมีอาการก่อนมีประจำเดือนตามที่เราคาดการณ์ไหม',
    id: 'Apakah Anda mengalami PMS %{date} sesuai prediksi kami?',
  },
  'prediction.default_question': {
    en: 'Did this prediction for %{date} match your experience?',
    th: 'คำคาดการณ์สำหรับ%{date}ตรงกับที่เกิดขึ้นจริงไหม',
    id: 'Apakah prediksi untuk %{date} sesuai dengan yang Anda alami?',
  },
  'prediction.recalculate_notice': {
    en: "If not, we'll re-calculate your period cycle going forward.",
    th: 'ถ้าไม่ตรง เราจะคำนวณรอบเดือนของคุณใหม่',
    id: 'Jika tidak, kami akan menghitung ulang siklus haid Anda ke depannya.',
  },
  'entry_details.feedback_modal_title': {
    en: 'Thanks for Your Feedback',
    th: 'ขอบคุณที่บอกเรา',
    id: 'Terima Kasih atas Masukan Anda',
  },
  'entry_details.feedback_modal_message': {
    en: 'Your predictions will update automatically within a few hours.',
    th: 'การคาดการณ์ของคุณจะอัปเดตอัตโนมัติภายในไม่กี่ชั่วโมง',
    id: 'Prediksi Anda akan diperbarui otomatis dalam beberapa jam.',
  },

  // Dictated comments
  'entry_details.uploading_voice': {
    en: 'Uploading voice note...',
    th: 'กำลังส่งข้อความเสียง...',
    id: 'Mengunggah catatan suara...',
  },
  'entry_details.uploading_subtext': {
    en: 'This may take a few seconds',
    th: 'อาจใช้เวลาไม่กี่วินาที',
    id: 'Ini mungkin memakan waktu beberapa detik',
  },
  'entry_details.transcription_failed': { en: 'Transcription Failed', th: 'แปลงเสียงไม่สำเร็จ', id: 'Transkripsi Gagal' },
  'entry_details.transcription_failed_message': {
    en: 'Could not transcribe the audio. Please try again or type your comments manually.',
    th: 'แปลงเสียงเป็นข้อความไม่ได้ กรุณาลองอีกครั้งหรือพิมพ์เอง',
    id: 'Audio tidak dapat ditranskripsi. Silakan coba lagi atau ketik catatan Anda.',
  },
  'entry_details.upload_failed': { en: 'Upload Failed', th: 'ส่งไม่สำเร็จ', id: 'Gagal Mengunggah' },
  'entry_details.upload_failed_message': {
    en: 'Could not upload voice note. Please try again.',
    th: 'ส่งข้อความเสียงไม่ได้ กรุณาลองอีกครั้ง',
    id: 'Catatan suara tidak dapat diunggah. Silakan coba lagi.',
  },
  'entry_details.transcribed_voice_message': {
    en: 'Transcribed Voice Message',
    th: 'ข้อความจากเสียง',
    id: 'Transkripsi Pesan Suara',
  },
  'entry_details.edit_transcription_placeholder': {
    en: 'Edit your transcribed text here...',
    th: 'แก้ไขข้อความที่นี่...',
    id: 'Ubah teks transkripsi di sini...',
  },
  discard_changes: { en: 'Discard Changes?', th: 'ทิ้งการเปลี่ยนแปลงไหม', id: 'Buang Perubahan?' },
  discard_changes_confirmation: {
    en: 'You have unsaved changes. Are you sure you want to discard them?',
    th: 'คุณยังไม่ได้บันทึกการเปลี่ยนแปลง แน่ใจไหมว่าจะทิ้ง',
    id: 'Ada perubahan yang belum disimpan. Yakin ingin membuangnya?',
  },
  keep_editing: { en: 'Keep Editing', th: 'แก้ไขต่อ', id: 'Lanjut Mengedit' },
  discard: { en: 'Discard', th: 'ทิ้ง', id: 'Buang' },
});

declare module '@/base/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
