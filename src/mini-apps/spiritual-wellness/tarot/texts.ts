import { addSection, type TextsOf } from '@/base/texts/table';

const texts = addSection('spiritual_wellness', {
  // The spreads
  'tarot.screen_title_top': { en: 'Let the cards', th: 'ให้ไพ่บอก', id: 'Biarkan kartu' },
  'tarot.screen_title_bottom': { en: 'speak to you', th: 'ทางของคุณ', id: 'berbicara' },
  'tarot.screen_subtitle': {
    en: 'Think of what moves you, then choose a spread',
    th: 'นึกถึงเรื่องที่อยู่ในใจ แล้วเลือกแบบการเปิดไพ่',
    id: 'Pikirkan hal yang mengusik hati, lalu pilih sebaran kartu',
  },
  'tarot.card_count': {
    en: { one: '%{count} card', other: '%{count} cards' },
    th: { one: 'ไพ่ %{count} ใบ', other: 'ไพ่ %{count} ใบ' },
    id: { one: '%{count} kartu', other: '%{count} kartu' },
  },
  'tarot.alerts.limit_notice_title': { en: 'Limited Readings', th: 'จำนวนครั้งใกล้หมด', id: 'Ramalan Terbatas' },
  'tarot.alerts.limit_notice_message': {
    en: 'You have %{count} reading%{plural} left today. You can reset the limit at midnight',
    th: 'วันนี้คุณดูไพ่ได้อีก %{count} ครั้ง จำนวนครั้งจะเริ่มนับใหม่ตอนเที่ยงคืน',
    id: 'Hari ini tersisa %{count} ramalan. Jatahnya dihitung ulang pada tengah malam',
  },
  'tarot.alerts.daily_limit_message': {
    en: 'You have %{limit} tarot readings per day. Please come back tomorrow for more insights',
    th: 'คุณดูไพ่ทาโรต์ได้วันละ %{limit} ครั้ง กลับมาดูใหม่ได้ในวันพรุ่งนี้',
    id: 'Anda mendapat %{limit} ramalan tarot per hari. Silakan kembali besok untuk ramalan berikutnya',
  },
  'tarot.alerts.generation_failed': {
    en: 'Unable to generate reading. Please try again',
    th: 'เปิดไพ่ไม่สำเร็จ กรุณาลองอีกครั้ง',
    id: 'Ramalan tidak bisa dibuat. Silakan coba lagi',
  },

  // A reading's sections
  'tarot.report.your_cards': { en: 'Your Cards', th: 'ไพ่ของคุณ', id: 'Kartu Anda' },
  'tarot.report.overall_message': { en: 'Overall Message', th: 'ภาพรวมคำทำนาย', id: 'Pesan Utama' },
  'tarot.report.interpretations': { en: 'Card Interpretations', th: 'ความหมายของไพ่', id: 'Arti Setiap Kartu' },
  'tarot.report.astrological': {
    en: 'Astrological Connections',
    th: 'ความเชื่อมโยงกับดวงดาว',
    id: 'Kaitan dengan Bintang',
  },
  'tarot.report.guidance': { en: 'Guidance', th: 'คำแนะนำ', id: 'Petunjuk' },
  'tarot.report.affirmation': { en: 'Affirmation', th: 'ถ้อยคำให้พลัง', id: 'Afirmasi' },

  // One card
  'tarot.tarot_card_number': { en: 'Card %{number}', th: 'ไพ่ใบที่ %{number}', id: 'Kartu %{number}' },
  'tarot.tarot_upright': { en: 'Upright', th: 'หัวตั้ง', id: 'Tegak' },
  'tarot.tarot_reversed': { en: 'Reversed', th: 'กลับหัว', id: 'Terbalik' },
  'tarot.tarot_no_interpretation': {
    en: 'No interpretation available',
    th: 'ยังไม่มีคำอธิบายของไพ่ใบนี้',
    id: 'Belum ada arti untuk kartu ini',
  },
  'tarot.tarot_pagination': {
    en: '%{current} of %{total}',
    th: '%{current} จาก %{total}',
    id: '%{current} dari %{total}',
  },
});

declare module '@/base/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
