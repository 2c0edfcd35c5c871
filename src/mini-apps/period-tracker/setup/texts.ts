import { addSection, type TextsOf } from '@/base/texts/table';

const texts = addSection('period_tracker', {
  'prediction.title': { en: 'Cycle Predictions', th: 'คาดการณ์รอบเดือน', id: 'Prediksi Siklus' },
  'prediction.intro_info': {
    en: "Please provide below info so we can predict your period cycle. Don't worry if you're not sure – just log your next few periods and we'll calculate it for you!",
    th: 'กรอกข้อมูลด้านล่างเพื่อให้เราคาดการณ์รอบเดือนของคุณ ไม่แน่ใจก็ไม่เป็นไร แค่บันทึกประจำเดือนอีกสองสามครั้ง แล้วเราจะคำนวณให้เอง!',
    id: 'Isi data di bawah agar kami bisa memprediksi siklus haid Anda. Belum yakin? Tidak apa-apa, catat saja beberapa haid berikutnya dan kami yang menghitungnya!',
  },
  'prediction.last_period_date': {
    en: 'When did your last period start?',
    th: 'ประจำเดือนครั้งล่าสุดเริ่มวันไหน',
    id: 'Kapan haid terakhir Anda mulai?',
  },
  'prediction.average_period_length': {
    en: 'What is your average period length?',
    th: 'โดยปกติประจำเดือนมากี่วัน',
    id: 'Biasanya haid Anda berapa hari?',
  },
  'prediction.average_cycle_length': {
    en: 'What is your average cycle length?',
    th: 'โดยปกติรอบเดือนห่างกันกี่วัน',
    id: 'Biasanya siklus Anda berapa hari?',
  },
  'prediction.days_label': { en: 'day', th: 'วัน', id: 'hari' },
  'prediction.later': { en: "I'll do it later", th: 'ไว้ทีหลัง', id: 'Nanti saja' },
  'prediction.predictions_failed': {
    en: 'Failed to generate predictions',
    th: 'คาดการณ์ไม่สำเร็จ',
    id: 'Gagal membuat prediksi',
  },
  'prediction.predictions_generated': {
    en: 'Predictions generated successfully',
    th: 'คาดการณ์เรียบร้อยแล้ว',
    id: 'Prediksi berhasil dibuat',
  },
});

declare module '@/base/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
