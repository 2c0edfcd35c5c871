/*
 * Holds the wording of the search pages and of the quiz that leads to a clinic, in English, Thai
 * and Indonesian. The object goes through addTexts when the module is first imported, and the type
 * of the result is then merged into the shared TextTable. Both halves are needed: the call
 * supplies the texts at run time, while the declaration exists only for the type checker. Screens
 * read an entry by its key, so renaming a key here means changing each place that uses it.
 */
import { addTexts, type TextsOf } from '@/base/texts/table';

/**
 * Each entry needs its en, th and id wording. Names in %{...} are filled from values passed by the
 * caller and must be spelled the same in each language that uses them: texts.step_one_of with
 * start 2 and end 5 reads "Step 2 of 5" in English and "Langkah 2 dari 5" in Indonesian. A
 * language may leave a value out, as validations.answer_required does: only its English wording
 * uses %{name}. Keys must be unique within this object, or TypeScript rejects it. Write
 * apostrophes as ’, because a straight one would end the single-quoted string.
 */
const texts = addTexts({
  'buttons.all_tags': { en: 'All treatments', th: 'บริการทั้งหมด', id: 'Semua perawatan' },
  'buttons.click_collapse': { en: 'Collapse', th: 'ย่อ', id: 'Tutup' },
  'buttons.collect_all': { en: 'Collect all', th: 'เก็บคูปองทั้งหมด', id: 'Ambil semua' },
  'prompts.ask_for_category': {
    en: 'I’m looking for %{name}. What would you recommend?',
    th: 'กำลังสนใจ %{name} มีอะไรแนะนำบ้าง',
    id: 'Saya sedang mencari %{name}. Apa rekomendasinya?',
  },
  'texts.coupon_for_new_customers': {
    en: 'Coupon for new customers',
    th: 'คูปองสำหรับลูกค้าใหม่',
    id: 'Kupon pelanggan baru',
  },
  'texts.quiz_banner_subtitle': {
    en: 'Quick survey, AI matches your needs',
    th: 'ตอบคำถามสั้น ๆ ให้ AI เลือกให้ตรงใจ',
    id: 'Survei singkat, AI mencarikan yang cocok',
  },
  'texts.quiz_banner_title': {
    en: 'Find Products Just for You',
    th: 'หาแพ็กเกจที่ใช่สำหรับคุณ',
    id: 'Cari paket yang pas',
  },
  'texts.recommend': { en: 'Recommended', th: 'แนะนำ', id: 'Pilihan' },
  'texts.selected_brands': { en: 'Selected Brands', th: 'แบรนด์แนะนำ', id: 'Brand pilihan' },

  'texts.recent_search': { en: 'Recent searches', th: 'ค้นหาล่าสุด', id: 'Pencarian terakhir' },
  'texts.search_discovery': { en: 'Popular searches', th: 'คำค้นยอดนิยม', id: 'Pencarian populer' },
  'texts.top_brands': { en: 'Top Brands', th: 'แบรนด์ยอดนิยม', id: 'Brand Terlaris' },
  'texts.top_products': { en: 'Top Products', th: 'แพ็กเกจขายดี', id: 'Produk Terlaris' },

  'buttons.branches': { en: 'Branches', th: 'สาขา', id: 'Cabang' },
  'buttons.product': { en: 'Products', th: 'แพ็กเกจ', id: 'Produk' },
  'prompts.ask_for_search': {
    en: 'I’m searching for %{name}. Can you tell me more about it?',
    th: 'กำลังหาข้อมูลเรื่อง %{name} ช่วยแนะนำหน่อยได้ไหม',
    id: 'Saya sedang mencari %{name}. Bisa ceritakan lebih lanjut?',
  },
  'texts.search_results': { en: 'Search results', th: 'ผลการค้นหา', id: 'Hasil pencarian' },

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
  'texts.error_please_try_again': {
    en: 'An error occurred, please try again.',
    th: 'เกิดข้อผิดพลาด กรุณาลองอีกครั้ง',
    id: 'Terjadi kesalahan, silakan coba lagi.',
  },
  'texts.no_data': { en: 'No data', th: 'ยังไม่มีข้อมูล', id: 'Belum ada data' },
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
  'validations.answer_required': {
    en: '%{name} is required',
    th: 'กรุณาตอบคำถามนี้',
    id: 'Harap jawab pertanyaan ini',
  },
  'texts.your_results': { en: 'Your Results', th: 'คลินิกที่ใช่สำหรับคุณ', id: 'Hasil Anda' },
});

/**
 * Merges with the TextTable interface of that module instead of replacing it. The members come
 * from typeof texts, so a new entry above needs no second edit here. The import at the top keeps
 * this file a module; without one, the block would declare a module and not extend the existing
 * one.
 */
declare module '@/base/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
