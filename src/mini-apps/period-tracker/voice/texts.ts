import { addSection, type TextsOf } from '@/base/texts/table';

const texts = addSection('period_tracker', {
  'add_log.add_voice_message': {
    en: 'Add comments via voice message',
    th: 'เพิ่มโน้ตด้วยเสียง',
    id: 'Tambah keterangan lewat pesan suara',
  },
  'voice_modal.title': {
    en: 'Record & Transcribe Voice Message',
    th: 'อัดเสียงแล้วแปลงเป็นข้อความ',
    id: 'Rekam & Transkripsi Pesan Suara',
  },
  'voice_modal.start_instructions': {
    en: 'Tap the microphone to start recording.\nSupports Thai language only.',
    th: 'แตะไมโครโฟนเพื่อเริ่มอัดเสียง\nรองรับภาษาไทยเท่านั้น',
    id: 'Ketuk mikrofon untuk mulai merekam.\nHanya mendukung bahasa Thai.',
  },
  'voice_modal.recording_instructions': {
    en: 'Recording... Tap pause or stop when done',
    th: 'กำลังอัดเสียง... แตะหยุดเมื่อพูดจบ',
    id: 'Merekam... Ketuk berhenti jika sudah selesai',
  },
  'voice_modal.preview_instructions': {
    en: "Please don't close app or lock device as we transcribe your recording…  This may take up to 30 seconds.",
    th: 'กรุณาอย่าปิดแอปหรือล็อกหน้าจอระหว่างที่เราแปลงเสียงเป็นข้อความ อาจใช้เวลาถึง 30 วินาที',
    id: 'Jangan tutup aplikasi atau kunci layar selagi kami mentranskripsi rekaman Anda. Proses ini bisa memakan waktu hingga 30 detik.',
  },
  'voice_modal.transcription': { en: 'Transcription:', th: 'ข้อความที่ได้:', id: 'Transkripsi:' },
  'voice_modal.rerecord': { en: 'Re-record', th: 'อัดใหม่', id: 'Rekam ulang' },
  'voice_modal.save_transcription': { en: 'Save Transcription', th: 'บันทึกข้อความ', id: 'Simpan Transkripsi' },
  'voice_modal.start': { en: 'Start recording', th: 'เริ่มอัดเสียง', id: 'Mulai merekam' },
  'voice_modal.stop': { en: 'Stop recording', th: 'หยุดอัดเสียง', id: 'Berhenti merekam' },
  'voice_modal.permission_required': {
    en: 'Microphone Permission Required',
    th: 'ต้องอนุญาตให้ใช้ไมโครโฟน',
    id: 'Izin Mikrofon Diperlukan',
  },
  'voice_modal.permission_required_description': {
    en: 'Please grant microphone permission in Settings to record voice messages.',
    th: 'กรุณาอนุญาตให้ใช้ไมโครโฟนในการตั้งค่าเพื่ออัดข้อความเสียง',
    id: 'Izinkan penggunaan mikrofon di Pengaturan untuk merekam pesan suara.',
  },
  'voice_modal.recording_error': { en: 'Recording Error', th: 'อัดเสียงไม่สำเร็จ', id: 'Perekaman Gagal' },
  'voice_modal.recording_error_description': {
    en: 'Failed to start recording. Please try again.',
    th: 'เริ่มอัดเสียงไม่ได้ กรุณาลองอีกครั้ง',
    id: 'Perekaman tidak dapat dimulai. Silakan coba lagi.',
  },
  'voice_modal.max_duration_reached': {
    en: 'Maximum Duration Reached',
    th: 'ครบเวลาสูงสุดแล้ว',
    id: 'Durasi Maksimal Tercapai',
  },
  'voice_modal.max_duration_reached_message': {
    en: 'Recording stopped at {{seconds}} seconds.',
    th: 'หยุดอัดเสียงที่ {{seconds}} วินาที',
    id: 'Perekaman berhenti pada {{seconds}} detik.',
  },
  'voice_modal.transcription_failed': { en: 'Transcription Failed', th: 'แปลงเสียงไม่สำเร็จ', id: 'Transkripsi Gagal' },
  'voice_modal.transcription_failed_description': {
    en: 'Could not transcribe the audio. Please record it again or type your comments.',
    th: 'แปลงเสียงเป็นข้อความไม่ได้ กรุณาอัดใหม่หรือพิมพ์เอง',
    id: 'Audio tidak dapat ditranskripsi. Silakan rekam ulang atau ketik catatan Anda.',
  },
});

declare module '@/base/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
