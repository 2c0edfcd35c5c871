import { addSection, type TextsOf } from '@/base/texts/table';

const texts = addSection('period_tracker', {
  'add_log.title': { en: 'Add Log', th: 'เพิ่มบันทึก', id: 'Tambah Catatan' },
  'add_log.title_with_type': { en: 'Add %{type} Log', th: 'เพิ่มบันทึก%{type}', id: 'Tambah Catatan %{type}' },
  'add_log.select_date': { en: 'Select Date', th: 'เลือกวันที่', id: 'Pilih Tanggal' },
  'add_log.select_type': { en: 'What would you like to log?', th: 'อยากบันทึกอะไร', id: 'Apa yang ingin Anda catat?' },
  'add_log.period_start_or_end': {
    en: 'Is this the first day of your period?',
    th: 'วันที่เลือกเป็นวันแรกของประจำเดือนไหม',
    id: 'Apakah ini hari pertama haid Anda?',
  },
  'add_log.period_helps_predictions': {
    en: 'This helps us make more accurate predictions',
    th: 'ช่วยให้เราคาดการณ์ได้แม่นยำขึ้น',
    id: 'Ini membantu kami membuat prediksi yang lebih akurat',
  },
  'add_log.first_day': { en: 'First Day', th: 'วันแรก', id: 'Hari Pertama' },
  'add_log.first_day_description': {
    en: 'This is day 1 of my period',
    th: 'เป็นวันแรกที่ประจำเดือนมา',
    id: 'Ini hari ke-1 haid saya',
  },
  'add_log.ongoing_day': { en: 'Ongoing Day', th: 'ยังมีต่อเนื่อง', id: 'Masih Berlangsung' },
  'add_log.ongoing_description': {
    en: 'My period is ongoing',
    th: 'ประจำเดือนยังไม่หมด',
    id: 'Haid saya masih berlangsung',
  },
  'add_log.log_failed': { en: 'Failed to save log', th: 'บันทึกไม่สำเร็จ', id: 'Gagal menyimpan catatan' },
});

declare module '@/base/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
