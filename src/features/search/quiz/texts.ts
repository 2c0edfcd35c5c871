import { addTexts, type TextsOf } from '@/base/texts/table';

const texts = addTexts({
  'buttons.back_to_quiz': { en: 'Go back', th: 'ย้อนกลับ', id: 'Kembali' },
  'buttons.go_to_dental_page': { en: 'Go to dental page', th: 'ดูหน้าทันตกรรม', id: 'Ke halaman gigi' },
  'buttons.next_question': { en: 'Next', th: 'ถัดไป', id: 'Lanjut' },
  'buttons.skip_view_list': { en: 'Skip, view list', th: 'ข้ามไปดูรายการ', id: 'Lewati, lihat daftar' },
  'inputs.enter_your_location': { en: 'Enter your location', th: 'ระบุสถานที่เอง', id: 'Masukkan lokasi Anda' },
  'inputs.search_location': {
    en: 'Enter address or point of interest',
    th: 'พิมพ์ที่อยู่หรือชื่อสถานที่',
    id: 'Ketik alamat atau nama tempat',
  },
  'inputs.use_current_location': {
    en: 'Use current location',
    th: 'ใช้ตำแหน่งปัจจุบัน',
    id: 'Gunakan lokasi saat ini',
  },
  'texts.no_places_found': {
    en: 'No such place found. Try a district or a station nearby.',
    th: 'ไม่พบสถานที่นี้ ลองพิมพ์ชื่อเขตหรือสถานีใกล้เคียง',
    id: 'Tempat tidak ditemukan. Coba nama kecamatan atau stasiun terdekat.',
  },
  'texts.position_unknown': {
    en: 'We can’t tell where you are right now. Try again, or enter your location.',
    th: 'ตอนนี้ยังหาตำแหน่งของคุณไม่พบ กรุณาลองอีกครั้งหรือระบุสถานที่เอง',
    id: 'Lokasi Anda belum ditemukan. Coba lagi, atau masukkan lokasi Anda.',
  },
  'texts.quiz_heading': {
    en: 'What service do you need?',
    th: 'กำลังมองหาบริการอะไรอยู่',
    id: 'Layanan apa yang Anda butuhkan?',
  },
  'texts.quiz_location_heading': {
    en: 'Which area are you looking for a clinic?',
    th: 'อยากหาคลินิกย่านไหน',
    id: 'Di daerah mana Anda mencari klinik?',
  },
  'texts.quiz_no_result_text': {
    en: 'No clinic fits all your answers. Change one of them and try again.',
    th: 'ยังไม่มีคลินิกที่ตรงกับทุกคำตอบ ลองเปลี่ยนคำตอบบางข้อดูนะ',
    id: 'Belum ada klinik yang cocok dengan semua jawaban. Ubah salah satunya lalu coba lagi.',
  },
  'texts.quiz_question_heading': {
    en: 'What brings you in today?',
    th: 'วันนี้อยากให้ช่วยเรื่องอะไร',
    id: 'Apa yang Anda butuhkan hari ini?',
  },
  'texts.step_one_of': {
    en: 'Step %{start} of %{end}',
    th: 'ขั้นตอนที่ %{start} จาก %{end}',
    id: 'Langkah %{start} dari %{end}',
  },
  'texts.your_results': { en: 'Your Results', th: 'คลินิกที่ใช่สำหรับคุณ', id: 'Hasil Anda' },
});

declare module '@/base/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
