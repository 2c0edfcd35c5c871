import { addTexts, type TextsOf } from '@/base/texts/table';

const texts = addTexts({
  'period_tracker.calendar.month_view': { en: 'Calendar View', th: 'มุมมองปฏิทิน', id: 'Tampilan Kalender' },
  'period_tracker.calendar.jump_to_today': { en: 'Jump to Today', th: 'ไปที่วันนี้', id: 'Ke Hari Ini' },

  'period_tracker.months.january': { en: 'January', th: 'มกราคม', id: 'Januari' },
  'period_tracker.months.february': { en: 'February', th: 'กุมภาพันธ์', id: 'Februari' },
  'period_tracker.months.march': { en: 'March', th: 'มีนาคม', id: 'Maret' },
  'period_tracker.months.april': { en: 'April', th: 'เมษายน', id: 'April' },
  'period_tracker.months.may': { en: 'May', th: 'พฤษภาคม', id: 'Mei' },
  'period_tracker.months.june': { en: 'June', th: 'มิถุนายน', id: 'Juni' },
  'period_tracker.months.july': { en: 'July', th: 'กรกฎาคม', id: 'Juli' },
  'period_tracker.months.august': { en: 'August', th: 'สิงหาคม', id: 'Agustus' },
  'period_tracker.months.september': { en: 'September', th: 'กันยายน', id: 'September' },
  'period_tracker.months.october': { en: 'October', th: 'ตุลาคม', id: 'Oktober' },
  'period_tracker.months.november': { en: 'November', th: 'พฤศจิกายน', id: 'November' },
  'period_tracker.months.december': { en: 'December', th: 'ธันวาคม', id: 'Desember' },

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
