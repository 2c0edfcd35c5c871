/*
 * Adds the calendar's texts to the `period_tracker` section when the module is loaded, and their
 * keys to the type of the text table.
 */
import { addSection, type TextsOf } from '@/base/texts/table';

const texts = addSection('period_tracker', {
  'calendar.month_view': { en: 'Calendar View', th: 'มุมมองปฏิทิน', id: 'Tampilan Kalender' },
  'calendar.jump_to_today': { en: 'Jump to Today', th: 'ไปที่วันนี้', id: 'Ke Hari Ini' },

  'weekdays.sun': { en: 'S', th: 'อา', id: 'M' },
  'weekdays.mon': { en: 'M', th: 'จ', id: 'S' },
  'weekdays.tue': { en: 'T', th: 'อ', id: 'S' },
  'weekdays.wed': { en: 'W', th: 'พ', id: 'R' },
  'weekdays.thu': { en: 'T', th: 'พฤ', id: 'K' },
  'weekdays.fri': { en: 'F', th: 'ศ', id: 'J' },
  'weekdays.sat': { en: 'S', th: 'ส', id: 'S' },
});

/**
 * Merges the keys into the shared interface, so that a key like `calendar.month_view` passes the
 * type check.
 */
declare module '@/base/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
