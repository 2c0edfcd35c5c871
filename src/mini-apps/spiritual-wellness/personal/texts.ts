import { addSection, type TextsOf } from '@/base/texts/table';

const texts = addSection('spiritual_wellness', {
  // The form
  'personal_reading.header_title': {
    en: 'Your Personal\nAstrology Reading',
    th: 'คำทำนายดวงชะตา\nเฉพาะของคุณ',
    id: 'Ramalan Bintang\nPribadi Anda',
  },
  'personal_reading.header_subtitle': {
    en: 'Tell us when and where you were born,\nand see what the stars say',
    th: 'บอกวันและที่เกิดของคุณ\nแล้วดูว่าดวงดาวบอกอะไร',
    id: 'Ceritakan kapan dan di mana Anda lahir,\nlalu lihat apa kata bintang',
  },
  'personal_reading.form.birth_time_label': {
    en: 'Birth Time (Optional)',
    th: 'เวลาเกิด (ไม่บังคับ)',
    id: 'Jam Lahir (Opsional)',
  },
  'personal_reading.form.birth_time_helper': {
    en: 'For more accurate reading, leave blank if unsure',
    th: 'ช่วยให้คำทำนายแม่นขึ้น เว้นว่างไว้หากไม่แน่ใจ',
    id: 'Agar ramalan lebih tepat, kosongkan jika tidak yakin',
  },
  'personal_reading.form.birth_time_placeholder': { en: 'Select birth time', th: 'เลือกเวลาเกิด', id: 'Pilih jam lahir' },
  'personal_reading.form.clear_time': { en: 'Remove the birth time', th: 'ลบเวลาเกิด', id: 'Hapus jam lahir' },
  'personal_reading.form.birth_city_label': {
    en: 'Birth City (Optional)',
    th: 'เมืองที่เกิด (ไม่บังคับ)',
    id: 'Kota Lahir (Opsional)',
  },
  'personal_reading.form.birth_city_placeholder': {
    en: 'For example Bangkok',
    th: 'เช่น กรุงเทพฯ',
    id: 'Misalnya Bandung',
  },
  'personal_reading.form.birth_country_label': {
    en: 'Birth Country (Optional)',
    th: 'ประเทศที่เกิด (ไม่บังคับ)',
    id: 'Negara Lahir (Opsional)',
  },
  'personal_reading.form.birth_country_placeholder': {
    en: 'For example Thailand',
    th: 'เช่น ไทย',
    id: 'Misalnya Indonesia',
  },
  'personal_reading.form.privacy_note': {
    en: 'We use your birth data to write your reading and to learn how the app is used.',
    th: 'เราใช้ข้อมูลการเกิดของคุณเพื่อเขียนคำทำนายและเพื่อเรียนรู้ว่าแอปถูกใช้งานอย่างไร',
    id: 'Kami memakai data kelahiran Anda untuk menulis ramalan dan mempelajari cara aplikasi digunakan.',
  },
  'personal_reading.form.generate_button': { en: 'Generate My Reading', th: 'ดูคำทำนายของฉัน', id: 'Buat Ramalan Saya' },
  'personal_reading.date_picker.title': { en: 'Select Birth Date', th: 'เลือกวันเกิด', id: 'Pilih Tanggal Lahir' },
  'personal_reading.time_picker.title': { en: 'Select Birth Time', th: 'เลือกเวลาเกิด', id: 'Pilih Jam Lahir' },
  'personal_reading.errors.generation_error_title': {
    en: 'Something Went Wrong',
    th: 'เกิดข้อผิดพลาด',
    id: 'Terjadi Kesalahan',
  },
  'personal_reading.errors.general_error_message': {
    en: 'There was a problem generating your reading. Please try again',
    th: 'เขียนคำทำนายของคุณไม่สำเร็จ กรุณาลองอีกครั้ง',
    id: 'Ramalan Anda gagal dibuat. Silakan coba lagi',
  },

  // The report's sections: tabs and headings
  'personal_reading.report.core_personality_label': { en: 'Core Personality', th: 'ตัวตน', id: 'Kepribadian Inti' },
  'personal_reading.report.core_personality': {
    en: 'Core Personality Blueprint',
    th: 'พิมพ์เขียวตัวตนของคุณ',
    id: 'Cetak Biru Kepribadian',
  },
  'personal_reading.report.emotional_dynamics_label': { en: 'Emotional Dynamics', th: 'ความรัก', id: 'Dinamika Emosi' },
  'personal_reading.report.emotional_dynamics': {
    en: 'Emotional Dynamics & Relationships',
    th: 'อารมณ์และความสัมพันธ์',
    id: 'Dinamika Emosi & Hubungan',
  },
  'personal_reading.report.career_purpose_label': { en: 'Career & Goals', th: 'การงาน', id: 'Karier & Tujuan' },
  'personal_reading.report.career_purpose': {
    en: 'Career, Ambition & Goals',
    th: 'การงาน ความมุ่งมั่น และเป้าหมาย',
    id: 'Karier, Ambisi & Tujuan',
  },
  'personal_reading.report.current_transits_label': { en: 'Current Transits', th: 'ดาวจรช่วงนี้', id: 'Transit Saat Ini' },
  'personal_reading.report.current_transits': {
    en: 'Current Life Phase / Planetary Transits',
    th: 'ช่วงชีวิตตอนนี้ / ดาวจร',
    id: 'Fase Hidup Saat Ini / Transit Planet',
  },
  'personal_reading.report.inner_patterns_label': { en: 'Inner Patterns', th: 'ภายในใจ', id: 'Pola Batin' },
  'personal_reading.report.inner_patterns': {
    en: 'Inner Patterns & Growth Lessons',
    th: 'สิ่งที่อยู่ภายในและบทเรียนให้เติบโต',
    id: 'Pola Batin & Pelajaran untuk Bertumbuh',
  },
  'personal_reading.report.summary_label': { en: 'Summary', th: 'สรุป', id: 'Ringkasan' },
  'personal_reading.report.summary': {
    en: 'Summary & Affirmations',
    th: 'สรุปและถ้อยคำให้พลัง',
    id: 'Ringkasan & Afirmasi',
  },

  // Headings within the sections
  'personal_reading.report.sun_sign': { en: 'Sun Sign', th: 'ราศีอาทิตย์', id: 'Zodiak Matahari' },
  'personal_reading.report.moon_sign': { en: 'Moon Sign', th: 'ราศีจันทร์', id: 'Zodiak Bulan' },
  'personal_reading.report.rising_sign': { en: 'Rising Sign', th: 'ลัคนาราศี', id: 'Ascendant' },
  'personal_reading.report.love_style': { en: 'Love Style', th: 'ความรักในแบบของคุณ', id: 'Gaya Mencintai' },
  'personal_reading.report.emotional_needs': { en: 'Emotional Needs', th: 'สิ่งที่ใจต้องการ', id: 'Kebutuhan Emosi' },
  'personal_reading.report.relationship_patterns': {
    en: 'Relationship Patterns',
    th: 'รูปแบบความสัมพันธ์',
    id: 'Pola Hubungan',
  },
  'personal_reading.report.professional_strengths': {
    en: 'Professional Strengths',
    th: 'จุดแข็งในการทำงาน',
    id: 'Kekuatan dalam Bekerja',
  },
  'personal_reading.report.ideal_career_path': {
    en: 'Ideal Career Path',
    th: 'เส้นทางอาชีพที่ใช่',
    id: 'Jalur Karier Ideal',
  },
  'personal_reading.report.life_purpose': { en: 'Life Purpose', th: 'เป้าหมายชีวิต', id: 'Tujuan Hidup' },
  'personal_reading.report.current_energies': { en: 'Current Energies', th: 'พลังงานช่วงนี้', id: 'Energi Saat Ini' },
  'personal_reading.report.opportunities': { en: 'Opportunities', th: 'โอกาส', id: 'Peluang' },
  'personal_reading.report.challenges': { en: 'Challenges', th: 'ความท้าทาย', id: 'Tantangan' },
  'personal_reading.report.karmic_lessons': { en: 'Karmic Lessons', th: 'บทเรียนแห่งกรรม', id: 'Pelajaran Karma' },
  'personal_reading.report.healing_path': { en: 'Healing Path', th: 'หนทางเยียวยาใจ', id: 'Jalan Pemulihan' },
  'personal_reading.report.transformation_areas': {
    en: 'Transformation Areas',
    th: 'เรื่องที่กำลังจะเปลี่ยน',
    id: 'Bidang Perubahan',
  },
  'personal_reading.report.key_insights': { en: 'Key Insights', th: 'ประเด็นสำคัญ', id: 'Temuan Utama' },
  'personal_reading.report.your_affirmations': { en: 'Your Affirmations', th: 'ถ้อยคำให้พลังของคุณ', id: 'Afirmasi Anda' },
});

declare module '@/base/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
