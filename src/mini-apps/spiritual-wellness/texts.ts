import { addSection, type TextsOf } from '@/base/texts/table';

const texts = addSection('spiritual_wellness', {
  title: { en: 'Spiritual Wellness', th: 'ดูดวงเสริมใจ', id: 'Ketenangan Batin' },

  // The signs
  'zodiac.aries.name': { en: 'Aries', th: 'ราศีเมษ', id: 'Aries' },
  'zodiac.aries.dates': { en: 'Apr 13 - May 14', th: '13 เม.ย. - 14 พ.ค.', id: '13 Apr - 14 Mei' },
  'zodiac.taurus.name': { en: 'Taurus', th: 'ราศีพฤษภ', id: 'Taurus' },
  'zodiac.taurus.dates': { en: 'May 15 - Jun 14', th: '15 พ.ค. - 14 มิ.ย.', id: '15 Mei - 14 Jun' },
  'zodiac.gemini.name': { en: 'Gemini', th: 'ราศีเมถุน', id: 'Gemini' },
  'zodiac.gemini.dates': { en: 'Jun 15 - Jul 14', th: '15 มิ.ย. - 14 ก.ค.', id: '15 Jun - 14 Jul' },
  'zodiac.cancer.name': { en: 'Cancer', th: 'ราศีกรกฎ', id: 'Cancer' },
  'zodiac.cancer.dates': { en: 'Jul 15 - Aug 15', th: '15 ก.ค. - 15 ส.ค.', id: '15 Jul - 15 Agt' },
  'zodiac.leo.name': { en: 'Leo', th: 'ราศีสิงห์', id: 'Leo' },
  'zodiac.leo.dates': { en: 'Aug 16 - Sep 16', th: '16 ส.ค. - 16 ก.ย.', id: '16 Agt - 16 Sep' },
  'zodiac.virgo.name': { en: 'Virgo', th: 'ราศีกันย์', id: 'Virgo' },
  'zodiac.virgo.dates': { en: 'Sep 17 - Oct 16', th: '17 ก.ย. - 16 ต.ค.', id: '17 Sep - 16 Okt' },
  'zodiac.libra.name': { en: 'Libra', th: 'ราศีตุล', id: 'Libra' },
  'zodiac.libra.dates': { en: 'Oct 17 - Nov 15', th: '17 ต.ค. - 15 พ.ย.', id: '17 Okt - 15 Nov' },
  'zodiac.scorpio.name': { en: 'Scorpio', th: 'ราศีพิจิก', id: 'Scorpio' },
  'zodiac.scorpio.dates': { en: 'Nov 16 - Dec 15', th: '16 พ.ย. - 15 ธ.ค.', id: '16 Nov - 15 Des' },
  'zodiac.sagittarius.name': { en: 'Sagittarius', th: 'ราศีธนู', id: 'Sagitarius' },
  'zodiac.sagittarius.dates': { en: 'Dec 16 - Jan 14', th: '16 ธ.ค. - 14 ม.ค.', id: '16 Des - 14 Jan' },
  'zodiac.capricorn.name': { en: 'Capricorn', th: 'ราศีมังกร', id: 'Capricorn' },
  'zodiac.capricorn.dates': { en: 'Jan 15 - Feb 12', th: '15 ม.ค. - 12 ก.พ.', id: '15 Jan - 12 Feb' },
  'zodiac.aquarius.name': { en: 'Aquarius', th: 'ราศีกุมภ์', id: 'Aquarius' },
  'zodiac.aquarius.dates': { en: 'Feb 13 - Mar 14', th: '13 ก.พ. - 14 มี.ค.', id: '13 Feb - 14 Mar' },
  'zodiac.pisces.name': { en: 'Pisces', th: 'ราศีมีน', id: 'Pisces' },
  'zodiac.pisces.dates': { en: 'Mar 15 - Apr 12', th: '15 มี.ค. - 12 เม.ย.', id: '15 Mar - 12 Apr' },

  // Home
  'home.daily_forecasts': { en: 'Daily Forecasts', th: 'ดวงรายวัน', id: 'Ramalan Harian' },
  'home.monthly_forecasts': { en: 'Monthly Forecasts', th: 'ดวงรายเดือน', id: 'Ramalan Bulanan' },
  'home.tarot': { en: 'Tarot', th: 'ไพ่ทาโรต์', id: 'Tarot' },
  'home.get_free_reading': { en: 'Get Free Personal Reading', th: 'ดูดวงส่วนตัวฟรี', id: 'Ramalan Pribadi Gratis' },

  // One sign's forecast
  'forecast.title.daily': { en: 'Daily Forecast', th: 'ดวงรายวัน', id: 'Ramalan Harian' },
  'forecast.title.monthly': { en: 'Monthly Forecast', th: 'ดวงรายเดือน', id: 'Ramalan Bulanan' },
  'forecast.title.coming_soon': {
    en: 'Daily forecasts coming soon...',
    th: 'คำทำนายกำลังจะมาเร็ว ๆ นี้...',
    id: 'Ramalan segera hadir...',
  },
  'forecast.title.get_free_reading': {
    en: 'Get Free Personal Reading',
    th: 'ดูดวงส่วนตัวฟรี',
    id: 'Ramalan Pribadi Gratis',
  },
  'forecast.share.daily_template': {
    en: `Check out my {{signName}} daily horoscope for {{date}}!

{{signIcon}} {{signNameUpper}} DAILY FORECAST
{{dateUpper}}

{{forecast}}

🌟 Free daily and monthly forecasts for all 12 signs, plus free personal astrology and tarot readings, in the Tavoro app.

👉 Download it here: {{link}}`,
    th: `ดูดวงรายวัน{{signName}}ของฉัน ประจำวันที่ {{date}}!

{{signIcon}} ดวงรายวัน{{signNameUpper}}
{{dateUpper}}

{{forecast}}

🌟 ดูดวงรายวันและรายเดือนครบ 12 ราศี พร้อมดูดวงส่วนตัวและไพ่ทาโรต์ ฟรีในแอป Tavoro

👉 ดาวน์โหลดได้ที่ {{link}}`,
    id: `Lihat ramalan harian {{signName}} saya untuk {{date}}!

{{signIcon}} RAMALAN HARIAN {{signNameUpper}}
{{dateUpper}}

{{forecast}}

🌟 Ramalan harian dan bulanan untuk 12 zodiak, plus ramalan pribadi dan tarot, semuanya gratis di aplikasi Tavoro.

👉 Unduh di sini: {{link}}`,
  },
  'forecast.share.monthly_template': {
    en: `Check out my {{signName}} monthly horoscope for {{month}}!

{{signIcon}} {{signNameUpper}} MONTHLY FORECAST
{{monthUpper}}

{{firstParagraph}}

{{truncatedSecond}}... read the full monthly forecast in the Tavoro app: {{link}}

🌟 Free daily and monthly forecasts for all 12 signs, plus free personal astrology and tarot readings, in the Tavoro app.

👉 Download it here: {{link}}`,
    th: `ดูดวงรายเดือน{{signName}}ของฉัน ประจำเดือน{{month}}!

{{signIcon}} ดวงรายเดือน{{signNameUpper}}
{{monthUpper}}

{{firstParagraph}}

{{truncatedSecond}}... อ่านคำทำนายรายเดือนฉบับเต็มในแอป Tavoro: {{link}}

🌟 ดูดวงรายวันและรายเดือนครบ 12 ราศี พร้อมดูดวงส่วนตัวและไพ่ทาโรต์ ฟรีในแอป Tavoro

👉 ดาวน์โหลดได้ที่ {{link}}`,
    id: `Lihat ramalan bulanan {{signName}} saya untuk {{month}}!

{{signIcon}} RAMALAN BULANAN {{signNameUpper}}
{{monthUpper}}

{{firstParagraph}}

{{truncatedSecond}}... baca ramalan bulanan lengkapnya di aplikasi Tavoro: {{link}}

🌟 Ramalan harian dan bulanan untuk 12 zodiak, plus ramalan pribadi dan tarot, semuanya gratis di aplikasi Tavoro.

👉 Unduh di sini: {{link}}`,
  },

  // Spreads
  'tarot.default_title': { en: 'Tarot Reading', th: 'ดูไพ่ทาโรต์', id: 'Ramalan Tarot' },
  'tarot.spreads.single.name': { en: 'Single Message', th: 'ไพ่ใบเดียว', id: 'Satu Pesan' },
  'tarot.spreads.three_card.name': { en: 'Past-Present-Future', th: 'อดีต-ปัจจุบัน-อนาคต', id: 'Masa Lalu-Kini-Depan' },
  'tarot.spreads.five_card.name': { en: 'Weekly Energy', th: 'พลังงานประจำสัปดาห์', id: 'Energi Mingguan' },
  'tarot.spreads.celtic_cross.name': { en: 'Celtic Cross', th: 'เซลติกครอส', id: 'Celtic Cross' },

  // Sharing a reading
  'tarot.report.share_reading': { en: 'Share Your Reading', th: 'แชร์คำทำนายของคุณ', id: 'Bagikan Ramalan Anda' },
  'tarot.report.creating_link': { en: 'Creating link...', th: 'กำลังสร้างลิงก์...', id: 'Membuat tautan...' },
  'personal_reading.report.your_personal_reading': {
    en: 'Your Personal Reading',
    th: 'คำทำนายส่วนตัวของคุณ',
    id: 'Ramalan Pribadi Anda',
  },
  'common.failed_share': {
    en: 'Your reading could not be shared. Please try again.',
    th: 'แชร์คำทำนายไม่ได้ กรุณาลองอีกครั้ง',
    id: 'Ramalan tidak bisa dibagikan. Silakan coba lagi.',
  },
  'share.error.failed_generate': {
    en: 'The link could not be made. Please try again.',
    th: 'สร้างลิงก์ไม่ได้ กรุณาลองอีกครั้ง',
    id: 'Tautan tidak bisa dibuat. Silakan coba lagi.',
  },
  'share.error.failed_share': {
    en: 'The link could not be made. Please check your connection and try again.',
    th: 'สร้างลิงก์ไม่ได้ กรุณาตรวจสอบการเชื่อมต่อแล้วลองอีกครั้ง',
    id: 'Tautan tidak bisa dibuat. Periksa koneksi Anda, lalu coba lagi.',
  },
});

declare module '@/base/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
