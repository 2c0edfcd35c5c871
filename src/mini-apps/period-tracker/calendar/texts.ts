import { addTexts, type TextsOf } from '@/base/texts/table';

const texts = addTexts({
  'period_tracker.calendar.month_view': { en: 'Calendar View', th: 'มุมมองปฏิทิน', id: 'Tampilan Kalender' },
  'period_tracker.calendar.jump_to_today': { en: 'Jump to Today', th: 'ไปที่วันนี้', id: 'Ke Hari Ini' },

  'period_tracker.weekdays.sun': { en: 'S', th: 'อา', id: 'M' },
  'period_tracker.weekdays.mon': { en: 'M', th: 'จ', id: 'S' },
  'period_tracker.weekdays.tue': { en: 'T', th: 'อ', id: 'S' },
  'period_tracker.weekdays.wed': { en: 'W', th: 'พ', id: 'R' },
  'period_tracker.weekdays.thu': { en: 'T', th: 'พฤ', id: 'K' },
  'period_tracker.weekdays.fri': { en: 'F', th: 'ศ', id: 'J' },
  'period_tracker.weekdays.sat': { en: 'S', th: 'ส', id: 'S' },
});

declare module '@/base/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
