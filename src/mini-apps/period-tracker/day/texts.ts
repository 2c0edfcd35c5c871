import { addSection, type TextsOf } from '@/base/texts/table';

const texts = addSection('period_tracker', {
  // Followed by a day: "Tracked Yesterday". Not used in Thai.
  'day_details.entries_for': { en: 'Tracked', th: 'บันทึกของ', id: 'Tercatat' },
  'time_of_day.morning': { en: 'Morning', th: 'ช่วงเช้า', id: 'Pagi' },
  'time_of_day.afternoon': { en: 'Afternoon', th: 'ช่วงบ่าย', id: 'Siang' },
  'time_of_day.evening': { en: 'Evening', th: 'ช่วงเย็น', id: 'Malam' },
  'day_details.vaginal_discharge_report': {
    en: 'Vaginal Discharge Report',
    th: 'รายงานผลตกขาว',
    id: 'Laporan Keputihan',
  },
});

declare module '@/base/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
