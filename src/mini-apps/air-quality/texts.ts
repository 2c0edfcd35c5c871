import { addSection, type TextsOf } from '@/base/texts/table';

const texts = addSection('aqi', {
  title: { en: 'PM 2.5 Tracker', th: 'เช็กฝุ่น PM\u00a02.5', id: 'Pantau PM 2.5' },
  loading: {
    en: 'Getting air quality data...',
    th: 'กำลังโหลดข้อมูลคุณภาพอากาศ...',
    id: 'Mengambil data kualitas udara...',
  },
  error: { en: 'Unable to load data', th: 'โหลดข้อมูลไม่ได้', id: 'Data tidak bisa dimuat' },
  try_again: { en: 'Try Again', th: 'ลองอีกครั้ง', id: 'Coba Lagi' },
  here: { en: 'Current Location', th: 'ตำแหน่งปัจจุบัน', id: 'Lokasi Saat Ini' },
  bangkok: { en: 'Bangkok', th: 'กรุงเทพฯ', id: 'Bangkok' },
  jakarta: { en: 'Jakarta', th: 'จาการ์ตา', id: 'Jakarta' },
  hourly: { en: '48-Hour Forecast', th: 'พยากรณ์ 48 ชั่วโมง', id: 'Prakiraan 48 Jam' },
  daily: { en: 'Daily Forecast', th: 'พยากรณ์รายวัน', id: 'Prakiraan Harian' },
  pollutants: { en: 'Air Pollutants', th: 'มลพิษในอากาศ', id: 'Polutan Udara' },
  sources: {
    en: 'Data provided by IQAir. Additional pollutant data from the World Air Quality Index Project (WAQI).',
    th: 'ข้อมูลจาก IQAir ข้อมูลมลพิษเพิ่มเติมจาก World Air Quality Index Project (WAQI)',
    id: 'Data dari IQAir. Data polutan tambahan dari World Air Quality Index Project (WAQI).',
  },
  sources_updated: {
    en: 'IQAir data last updated at %{time}.',
    th: 'ข้อมูล IQAir อัปเดตล่าสุดเวลา %{time}',
    id: 'Data IQAir terakhir diperbarui pukul %{time}.',
  },
  prompt: {
    en: 'I have questions about air quality and health.',
    th: 'มีคำถามเกี่ยวกับคุณภาพอากาศและสุขภาพ',
    id: 'Saya punya pertanyaan tentang kualitas udara dan kesehatan.',
  },

  // The scale
  'band.good': { en: 'Good', th: 'ดี', id: 'Baik' },
  'band.moderate': { en: 'Moderate', th: 'ปานกลาง', id: 'Sedang' },
  'band.sensitive': { en: 'Unhealthy for Sensitive', th: 'มีผลต่อกลุ่มเสี่ยง', id: 'Tidak Sehat bagi Kelompok Sensitif' },
  'band.unhealthy': { en: 'Unhealthy', th: 'มีผลต่อสุขภาพ', id: 'Tidak Sehat' },
  'band.very_unhealthy': { en: 'Very Unhealthy', th: 'มีผลต่อสุขภาพมาก', id: 'Sangat Tidak Sehat' },
  'band.hazardous': { en: 'Hazardous', th: 'อันตราย', id: 'Berbahaya' },
  'about.good': {
    en: 'Air quality is satisfactory, and air pollution poses little or no risk',
    th: 'คุณภาพอากาศดี มลพิษแทบไม่มีความเสี่ยงต่อสุขภาพ',
    id: 'Kualitas udara memuaskan, polusi hampir tidak berisiko',
  },
  'about.moderate': {
    en: 'Acceptable for most, but sensitive groups may experience minor issues',
    th: 'คนส่วนใหญ่ใช้ชีวิตได้ตามปกติ แต่กลุ่มเสี่ยงอาจมีอาการเล็กน้อย',
    id: 'Aman bagi kebanyakan orang, tetapi kelompok sensitif bisa merasakan gangguan ringan',
  },
  'about.sensitive': {
    en: 'Sensitive groups may experience health effects',
    th: 'กลุ่มเสี่ยงอาจได้รับผลกระทบต่อสุขภาพ',
    id: 'Kelompok sensitif bisa mengalami gangguan kesehatan',
  },
  'about.unhealthy': {
    en: 'Everyone may begin to experience health effects',
    th: 'ทุกคนอาจเริ่มได้รับผลกระทบต่อสุขภาพ',
    id: 'Semua orang bisa mulai merasakan dampak kesehatan',
  },
  'about.very_unhealthy': {
    en: 'Health alert: everyone may experience serious effects',
    th: 'เตือนภัยสุขภาพ: ทุกคนอาจได้รับผลกระทบรุนแรง',
    id: 'Peringatan kesehatan: semua orang bisa mengalami dampak serius',
  },
  'about.hazardous': {
    en: 'Emergency conditions: everyone is likely to be affected',
    th: 'ภาวะฉุกเฉิน: ทุกคนมีแนวโน้มได้รับผลกระทบ',
    id: 'Kondisi darurat: semua orang kemungkinan terdampak',
  },

  // The card
  us_aqi: { en: 'US AQI*', th: 'US AQI*', id: 'US AQI*' },
  main_pollutant: { en: 'Main pollutant:', th: 'มลพิษหลัก:', id: 'Polutan utama:' },
  updated_at: { en: 'Updated at %{time}', th: 'อัปเดตเมื่อ %{time}', id: 'Diperbarui pukul %{time}' },

  // What the scale means
  scale_title: {
    en: 'US Air Quality Index (AQI)',
    th: 'ดัชนีคุณภาพอากาศสหรัฐฯ (AQI)',
    id: 'Indeks Kualitas Udara AS (AQI)',
  },
  scale_subtitle: {
    en: 'EPA Standard for Air Quality Measurement',
    th: 'มาตรฐานการวัดคุณภาพอากาศของ EPA',
    id: 'Standar Pengukuran Kualitas Udara EPA',
  },
  scale_definition: {
    en: 'The Air Quality Index tells how clean the air is. The US Environmental Protection Agency uses it. It runs from 0 to 500: the higher the number, the worse the air.',
    th: 'ดัชนีคุณภาพอากาศบอกว่าอากาศสะอาดแค่ไหน ใช้โดยสำนักงานปกป้องสิ่งแวดล้อมสหรัฐฯ มีค่าตั้งแต่ 0 ถึง 500 ยิ่งตัวเลขสูง อากาศยิ่งแย่',
    id: 'Indeks Kualitas Udara menunjukkan seberapa bersih udara. Indeks ini dipakai Badan Perlindungan Lingkungan AS. Nilainya 0 sampai 500: makin tinggi, makin buruk udaranya.',
  },

  // The assistant
  questions_title: {
    en: 'Have Air Quality or Allergy Related Questions?',
    th: 'มีคำถามเรื่องคุณภาพอากาศ\nหรือภูมิแพ้ไหม',
    id: 'Ada Pertanyaan tentang Udara atau Alergi?',
  },
  questions_description: {
    en: 'Get free immediate answers\nwith Ruvo AI Health Assistant.\nSoothe your worries today.',
    th: 'รับคำตอบทันที ฟรี\nจาก Ruvo AI ผู้ช่วยสุขภาพ\nคลายกังวลได้วันนี้',
    id: 'Dapatkan jawaban langsung gratis dari Asisten Kesehatan Ruvo AI. Redakan kekhawatiran Anda hari ini.',
  },
  ask_assistant: {
    en: 'Ask Ruvo AI Health Assistant for Free',
    th: 'ถาม Ruvo AI ผู้ช่วยสุขภาพ ฟรี',
    id: 'Tanya Asisten Kesehatan Ruvo AI Gratis',
  },
  disclaimer: {
    en: 'Ruvo AI is not a medical professional.\nAlways consult a doctor or allergist.',
    th: 'Ruvo AI ไม่ใช่บุคลากรทางการแพทย์\nควรปรึกษาแพทย์หรือผู้เชี่ยวชาญภูมิแพ้เสมอ',
    id: 'Ruvo AI bukan tenaga medis.\nSelalu konsultasikan dengan dokter atau ahli alergi.',
  },

  // The map
  map_title: { en: 'Air Quality Index Map', th: 'แผนที่ดัชนีคุณภาพอากาศ', id: 'Peta Indeks Kualitas Udara' },
  your_location: { en: 'Your Location', th: 'ตำแหน่งของคุณ', id: 'Lokasi Anda' },
  station: { en: 'Station: %{name}', th: 'สถานี: %{name}', id: 'Stasiun: %{name}' },
  aqi: { en: 'AQI', th: 'AQI', id: 'AQI' },
  temperature: { en: 'Temperature', th: 'อุณหภูมิ', id: 'Suhu' },
  humidity: { en: 'Humidity', th: 'ความชื้น', id: 'Kelembapan' },
  wind_speed: { en: 'Wind speed', th: 'ความเร็วลม', id: 'Kecepatan angin' },
  kmh: { en: 'km/h', th: 'กม./ชม.', id: 'km/jam' },
  not_available: { en: 'N/A', th: 'ไม่มีข้อมูล', id: 'Tidak ada data' },
  station_error: {
    en: 'Unable to load station details',
    th: 'โหลดข้อมูลสถานีไม่ได้',
    id: 'Detail stasiun tidak bisa dimuat',
  },

  // Forecasts
  now: { en: 'Now', th: 'ตอนนี้', id: 'Kini' },
  today: { en: 'Today', th: 'วันนี้', id: 'Hari ini' },
  days: { en: 'Number of days', th: 'จำนวนวัน', id: 'Jumlah hari' },
  days_3: { en: '3d', th: '3 วัน', id: '3 hr' },
  days_7: { en: '7d', th: '7 วัน', id: '7 hr' },

  // Pollutants
  'pollutant.pm25': { en: 'Fine Particulate Matter', th: 'ฝุ่นละอองขนาดเล็ก', id: 'Partikel Halus' },
  'pollutant.pm10': { en: 'Coarse Particulate Matter', th: 'ฝุ่นหยาบ', id: 'Partikel Kasar' },
  'pollutant.o3': { en: 'Ozone', th: 'โอโซน', id: 'Ozon' },
  'pollutant.no2': { en: 'Nitrogen Dioxide', th: 'ไนโตรเจนไดออกไซด์', id: 'Nitrogen Dioksida' },
  'pollutant.so2': { en: 'Sulfur Dioxide', th: 'ซัลเฟอร์ไดออกไซด์', id: 'Sulfur Dioksida' },
  'pollutant.co': { en: 'Carbon Monoxide', th: 'คาร์บอนมอนอกไซด์', id: 'Karbon Monoksida' },
  // In English for all languages.
  no_pollutants: {
    en: 'No pollutant data available',
    th: 'No pollutant data available',
    id: 'No pollutant data available',
  },
  guideline_before: {
    en: 'PM2.5 concentration is currently',
    th: 'ความเข้มข้นของ PM2.5 ขณะนี้เป็น',
    id: 'Konsentrasi PM2.5 saat ini',
  },
  guideline_after: {
    en: 'times the WHO annual PM2.5 guideline value',
    th: 'เท่าของค่าแนะนำรายปีจาก WHO',
    id: 'kali nilai pedoman tahunan PM2.5 dari WHO',
  },

  // Advice
  advice: { en: 'Health Recommendations', th: 'คำแนะนำด้านสุขภาพ', id: 'Saran Kesehatan' },
  get_report: {
    en: 'Get a more detailed recommendation',
    th: 'ขอคำแนะนำที่ละเอียดขึ้น',
    id: 'Dapatkan saran lebih lengkap',
  },
  'tip.good_exercise': { en: 'Exercise Freely', th: 'ออกกำลังกายได้เต็มที่', id: 'Bebas Berolahraga' },
  'tip.good_exercise_text': {
    en: 'Air quality is excellent for outdoor activities and exercise.',
    th: 'อากาศดีมาก เหมาะกับกิจกรรมและการออกกำลังกายกลางแจ้ง',
    id: 'Udara sangat baik untuk kegiatan dan olahraga di luar.',
  },
  'tip.good_windows': { en: 'Open Windows', th: 'เปิดหน้าต่าง', id: 'Buka Jendela' },
  'tip.good_windows_text': {
    en: 'Great time to ventilate your home with fresh air.',
    th: 'เป็นเวลาที่ดีในการรับอากาศบริสุทธิ์เข้าบ้าน',
    id: 'Saat yang tepat untuk mengalirkan udara segar ke rumah.',
  },
  'tip.moderate_cautious': {
    en: 'Sensitive Groups: Be Cautious',
    th: 'กลุ่มเสี่ยง: ควรระวัง',
    id: 'Kelompok Sensitif: Waspada',
  },
  'tip.moderate_cautious_text': {
    en: 'People with respiratory conditions should limit prolonged outdoor activities.',
    th: 'ผู้มีโรคทางเดินหายใจควรลดเวลาทำกิจกรรมกลางแจ้ง',
    id: 'Penderita gangguan pernapasan sebaiknya membatasi kegiatan lama di luar.',
  },
  'tip.moderate_normal': {
    en: 'Others: Normal Activity',
    th: 'คนทั่วไป: ทำกิจกรรมได้ปกติ',
    id: 'Masyarakat Umum: Aktivitas Normal',
  },
  'tip.moderate_normal_text': {
    en: 'Healthy individuals can continue normal outdoor activities.',
    th: 'ผู้ที่สุขภาพแข็งแรงทำกิจกรรมกลางแจ้งได้ตามปกติ',
    id: 'Orang sehat bisa tetap beraktivitas di luar seperti biasa.',
  },
  'tip.sensitive_limit': {
    en: 'Limit Outdoor Exertion',
    th: 'ลดการออกแรงกลางแจ้ง',
    id: 'Batasi Aktivitas Berat di Luar',
  },
  'tip.sensitive_limit_text': {
    en: 'Sensitive groups should avoid prolonged outdoor exertion.',
    th: 'กลุ่มเสี่ยงควรเลี่ยงการออกแรงกลางแจ้งเป็นเวลานาน',
    id: 'Kelompok sensitif sebaiknya menghindari aktivitas berat yang lama di luar.',
  },
  'tip.sensitive_mask': { en: 'Wear a Mask', th: 'สวมหน้ากาก', id: 'Pakai Masker' },
  'tip.sensitive_mask_text': {
    en: 'Consider wearing N95 masks when going outside.',
    th: 'ควรสวมหน้ากาก N95 เมื่อออกนอกบ้าน',
    id: 'Pertimbangkan memakai masker N95 saat keluar.',
  },
  'tip.sensitive_indoors': { en: 'Stay Indoors', th: 'อยู่ในอาคาร', id: 'Tetap di Dalam' },
  'tip.sensitive_indoors_text': {
    en: 'Keep windows closed and use air purifiers if available.',
    th: 'ปิดหน้าต่างและเปิดเครื่องฟอกอากาศถ้ามี',
    id: 'Tutup jendela dan nyalakan pembersih udara bila ada.',
  },
  'tip.unhealthy_avoid': { en: 'Avoid Outdoor Activities', th: 'เลี่ยงกิจกรรมกลางแจ้ง', id: 'Hindari Aktivitas Luar' },
  'tip.unhealthy_avoid_text': {
    en: 'Everyone should avoid prolonged or heavy outdoor exertion.',
    th: 'ทุกคนควรเลี่ยงการออกแรงหนักหรือเป็นเวลานานกลางแจ้ง',
    id: 'Semua orang sebaiknya menghindari aktivitas lama atau berat di luar.',
  },
  'tip.unhealthy_mask': { en: 'Wear N95 Masks', th: 'สวมหน้ากาก N95', id: 'Pakai Masker N95' },
  'tip.unhealthy_mask_text': {
    en: 'Use protective masks if you must go outside.',
    th: 'สวมหน้ากากป้องกันหากจำเป็นต้องออกนอกบ้าน',
    id: 'Gunakan masker pelindung jika harus keluar.',
  },
  'tip.unhealthy_purifier': { en: 'Use Air Purifiers', th: 'เปิดเครื่องฟอกอากาศ', id: 'Nyalakan Pembersih Udara' },
  'tip.unhealthy_purifier_text': {
    en: 'Run air purifiers indoors and keep windows closed.',
    th: 'เปิดเครื่องฟอกอากาศในบ้านและปิดหน้าต่างไว้',
    id: 'Nyalakan pembersih udara di dalam dan tutup jendela.',
  },
  'tip.very_unhealthy_stay': { en: 'Stay Indoors', th: 'อยู่ในอาคาร', id: 'Tetap di Dalam' },
  'tip.very_unhealthy_stay_text': {
    en: 'Everyone should avoid all outdoor activities.',
    th: 'ทุกคนควรงดกิจกรรมกลางแจ้งทั้งหมด',
    id: 'Semua orang sebaiknya menghindari segala aktivitas di luar.',
  },
  'tip.very_unhealthy_air': { en: 'Air Purification Critical', th: 'ต้องฟอกอากาศ', id: 'Udara Harus Disaring' },
  'tip.very_unhealthy_air_text': {
    en: 'Use HEPA air purifiers and seal windows/doors.',
    th: 'ใช้เครื่องฟอกอากาศแบบ HEPA และปิดหน้าต่างกับประตูให้สนิท',
    id: 'Gunakan pembersih udara HEPA dan tutup rapat jendela serta pintu.',
  },
  'tip.very_unhealthy_health': { en: 'Monitor Health', th: 'สังเกตอาการ', id: 'Pantau Kesehatan' },
  'tip.very_unhealthy_health_text': {
    en: 'Watch for symptoms and seek medical attention if needed.',
    th: 'คอยสังเกตอาการและพบแพทย์หากจำเป็น',
    id: 'Perhatikan gejala dan temui dokter bila perlu.',
  },
  'tip.hazardous_stay': { en: 'HAZARDOUS - Stay Indoors', th: 'อันตราย - อยู่ในอาคาร', id: 'BERBAHAYA - Tetap di Dalam' },
  'tip.hazardous_stay_text': {
    en: 'Do not go outside under any circumstances.',
    th: 'ห้ามออกนอกอาคารไม่ว่ากรณีใด',
    id: 'Jangan keluar dalam keadaan apa pun.',
  },
  'tip.hazardous_emergency': { en: 'Emergency Measures', th: 'มาตรการฉุกเฉิน', id: 'Tindakan Darurat' },
  'tip.hazardous_emergency_text': {
    en: 'Use maximum air filtration. Seek medical help if experiencing symptoms.',
    th: 'เปิดเครื่องฟอกอากาศให้แรงที่สุด หากมีอาการให้พบแพทย์',
    id: 'Gunakan penyaring udara maksimal. Cari bantuan medis bila muncul gejala.',
  },
  'tip.hazardous_evacuate': { en: 'Consider Evacuation', th: 'พิจารณาอพยพชั่วคราว', id: 'Pertimbangkan Mengungsi' },
  'tip.hazardous_evacuate_text': {
    en: 'If possible, relocate to areas with better air quality.',
    th: 'หากทำได้ ให้ย้ายไปยังพื้นที่ที่อากาศดีกว่า',
    id: 'Jika bisa, pindahlah ke daerah dengan udara lebih baik.',
  },

  // The report
  report_title: {
    en: 'Ruvo AI Air Quality Analysis Report',
    th: 'รายงานคุณภาพอากาศโดย Ruvo AI',
    id: 'Laporan Kualitas Udara Ruvo AI',
  },
  report_loading: {
    en: 'Analyzing air quality data...',
    th: 'กำลังวิเคราะห์คุณภาพอากาศ...',
    id: 'Menganalisis data kualitas udara...',
  },
  report_loading_text: {
    en: "Ruvo AI is generating personalized recommendations for you.\n\nPlease don't close app or lock your device. This could take up to 10 seconds depending on your connection.",
    th: 'Ruvo AI กำลังเขียนคำแนะนำสำหรับคุณโดยเฉพาะ\n\nกรุณาอย่าปิดแอปหรือล็อกหน้าจอ อาจใช้เวลาถึง 10 วินาที ขึ้นอยู่กับอินเทอร์เน็ตของคุณ',
    id: 'Ruvo AI sedang menyusun saran khusus untuk Anda.\n\nJangan tutup aplikasi atau kunci layar. Proses ini bisa memakan waktu hingga 10 detik, tergantung koneksi Anda.',
  },
  report_error: { en: 'Unable to load analysis', th: 'โหลดรายงานไม่ได้', id: 'Analisis tidak bisa dimuat' },
  report_error_text: {
    en: 'Failed to get AI recommendations',
    th: 'ยังรับคำแนะนำจาก AI ไม่ได้',
    id: 'Gagal mengambil saran dari AI',
  },
  conditions: { en: 'Current Conditions', th: 'สภาพอากาศขณะนี้', id: 'Kondisi Saat Ini' },
  location: { en: 'Location', th: 'สถานที่', id: 'Lokasi' },
  personal: { en: 'Personalized Recommendations', th: 'คำแนะนำสำหรับคุณ', id: 'Saran untuk Anda' },
  report_question: {
    en: 'Have Air Quality or Allergy Related Questions?',
    th: 'มีคำถามเรื่องคุณภาพอากาศหรือภูมิแพ้ไหม',
    id: 'Ada Pertanyaan tentang Udara atau Alergi?',
  },
});

declare module '@/base/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
