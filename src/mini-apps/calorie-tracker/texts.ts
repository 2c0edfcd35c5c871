import { addSection, type TextsOf } from '@/base/texts/table';

const texts = addSection('calories', {
  title: { en: 'Calorie Tracker', th: 'นับแคลอรี', id: 'Penghitung Kalori' },
  unknown: { en: 'N/A', th: 'ไม่มีข้อมูล', id: 'Tidak ada data' },

  'nutrient.calories': { en: 'Calories', th: 'แคลอรี', id: 'Kalori' },
  'nutrient.carbs': { en: 'Carbs', th: 'คาร์บ', id: 'Karbo' },
  'nutrient.protein': { en: 'Protein', th: 'โปรตีน', id: 'Protein' },
  'nutrient.fats': { en: 'Fats', th: 'ไขมัน', id: 'Lemak' },
  'nutrient.sugar': { en: 'Sugar', th: 'น้ำตาล', id: 'Gula' },

  // The feed
  settings: { en: 'Settings', th: 'การตั้งค่า', id: 'Pengaturan' },
  totals_today: { en: 'Today’s Totals', th: 'รวมวันนี้', id: 'Total hari ini' },
  totals_yesterday: { en: 'Yesterday’s Totals', th: 'รวมเมื่อวาน', id: 'Total kemarin' },
  totals_of: { en: "%{date}'s Totals", th: 'รวมวันที่ %{date}', id: 'Total %{date}' },
  did_you_know: { en: 'Did You Know?', th: 'รู้หรือไม่', id: 'Tahukah Anda?' },
  find_out: {
    en: 'Find out calories, carbs & \nmore by just taking a simple \npicture of your meal!',
    th: 'แค่ถ่ายรูปอาหาร\nก็รู้แคลอรี คาร์บ\nและอื่น ๆ ได้ทันที!',
    id: 'Cukup foto makanan Anda\nuntuk tahu kalori, karbo,\ndan lainnya!',
  },
  no_meals: {
    en: 'No meal logs yet. Click on the blue ➕ button to capture your first meal and start tracking calories!',
    th: 'ยังไม่มีบันทึกมื้ออาหาร แตะปุ่ม ➕ สีฟ้าเพื่อถ่ายรูปมื้อแรกและเริ่มนับแคลอรี!',
    id: 'Belum ada catatan makanan. Ketuk tombol ➕ biru untuk memotret makanan pertama Anda dan mulai menghitung kalori!',
  },
  add_meal: { en: 'Add a meal', th: 'เพิ่มมื้ออาหาร', id: 'Tambah makanan' },
  incomplete: {
    en: 'Some meals may be missing.',
    th: 'บางมื้ออาจยังไม่แสดง',
    id: 'Sebagian makanan mungkin belum tampil.',
  },

  // Adding a meal
  before_photo: { en: 'Before taking a photo', th: 'ก่อนถ่ายรูป', id: 'Sebelum memotret' },
  before_photo_description: {
    en: 'Place your food inside the frame of the camera, as in these examples.',
    th: 'จัดอาหารให้อยู่ในกรอบของกล้อง ตามตัวอย่างนี้',
    id: 'Letakkan makanan di dalam bingkai kamera, seperti contoh ini.',
  },
  good_photo: { en: 'Good photo example', th: 'ตัวอย่างรูปที่ดี', id: 'Contoh foto yang baik' },
  bad_photo: { en: 'Bad photo example', th: 'ตัวอย่างรูปที่ไม่ดี', id: 'Contoh foto yang kurang baik' },
  analyzing: { en: 'Analyzing your meal...', th: 'กำลังวิเคราะห์อาหาร...', id: 'Menganalisis makanan Anda...' },
  analyzing_description: {
    en: "Please don't close app or lock your device. This could take up to 10 seconds depending on your connection.",
    th: 'กรุณาอย่าปิดแอปหรือล็อกหน้าจอ อาจใช้เวลาถึง 10 วินาที ขึ้นอยู่กับอินเทอร์เน็ตของคุณ',
    id: 'Jangan tutup aplikasi atau kunci layar. Proses ini bisa memakan waktu hingga 10 detik, tergantung koneksi Anda.',
  },
  want_to_refine: {
    en: 'Not quite right? Tap “Update details” to tell us more about this meal.',
    th: 'ยังไม่ตรงใช่ไหม แตะ “แก้รายละเอียด” เพื่อบอกเราเพิ่มเติม',
    id: 'Kurang tepat? Ketuk “Ubah detail” untuk memberi tahu kami lebih banyak.',
  },
  update_details: { en: 'Update details', th: 'แก้รายละเอียด', id: 'Ubah detail' },
  add_to_log: { en: 'Add to log', th: 'บันทึกมื้อนี้', id: 'Catat makanan' },
  adding: { en: 'Adding', th: 'กำลังบันทึก', id: 'Mencatat' },
  details: { en: 'Details', th: 'รายละเอียด', id: 'Detail' },
  share_input: { en: 'Share your input here!', th: 'บอกเราเพิ่มเติมได้ที่นี่!', id: 'Tulis masukan Anda di sini!' },
  refine_hint: {
    en: 'Include details like portion, size, or ingredients to help us make accurate changes!',
    th: 'ใส่รายละเอียด เช่น ปริมาณ ขนาด หรือส่วนผสม เพื่อให้เราปรับได้แม่นยำขึ้น!',
    id: 'Sertakan porsi, ukuran, atau bahannya agar perubahan kami lebih akurat!',
  },
  update: { en: 'Update', th: 'อัปเดต', id: 'Perbarui' },
  enjoying: {
    en: 'Enjoying Calorie Tracker by Tavoro?',
    th: 'ชอบนับแคลอรีกับ Tavoro ไหม',
    id: 'Suka Penghitung Kalori dari Tavoro?',
  },

  // A logged meal
  add_comments: {
    en: 'Add comments about this meal...',
    th: 'เขียนโน้ตเกี่ยวกับมื้อนี้...',
    id: 'Tambahkan catatan tentang makanan ini...',
  },
  delete: { en: 'Delete', th: 'ลบ', id: 'Hapus' },
  save_edits: { en: 'Save edits', th: 'บันทึกการแก้ไข', id: 'Simpan perubahan' },
  confirm_delete: { en: 'Delete meal?', th: 'ลบมื้อนี้ไหม', id: 'Hapus makanan?' },
  confirm_delete_message: {
    en: 'Are you sure you want to delete this meal?',
    th: 'แน่ใจไหมว่าต้องการลบมื้อนี้',
    id: 'Yakin ingin menghapus makanan ini?',
  },

  // Settings: the profile
  customize: { en: 'Customize Your Settings', th: 'ปรับการตั้งค่า', id: 'Sesuaikan Pengaturan' },
  profile: { en: 'User Profile', th: 'ข้อมูลของคุณ', id: 'Profil Anda' },
  profile_description: {
    en: "We'll use this to calculate your daily macro needs",
    th: 'เราใช้ข้อมูลนี้คำนวณสารอาหารที่คุณต้องการต่อวัน',
    id: 'Kami gunakan untuk menghitung kebutuhan makro harian Anda',
  },
  age: { en: 'Age', th: 'อายุ', id: 'Usia' },
  weight: { en: 'Weight', th: 'น้ำหนัก', id: 'Berat badan' },
  height: { en: 'Height', th: 'ส่วนสูง', id: 'Tinggi badan' },
  weight_unit: { en: 'kg', th: 'กก.', id: 'kg' },
  height_unit: { en: 'cm', th: 'ซม.', id: 'cm' },
  occupation: { en: 'Occupation', th: 'อาชีพ', id: 'Pekerjaan' },
  workout_hours: {
    en: 'Workout Regime (Hours Week)',
    th: 'ออกกำลังกาย (ชั่วโมงต่อสัปดาห์)',
    id: 'Olahraga (jam per minggu)',
  },
  calculate: { en: 'Calculate & Save My Macros', th: 'คำนวณและบันทึก', id: 'Hitung & Simpan Makro Saya' },
  occupations: {
    en: [
      'Office worker',
      'Teacher',
      'Healthcare worker',
      'Construction worker',
      'Retail worker',
      'Student',
      'Engineer',
      'IT professional',
      'Sales',
      'Self-employed',
      'Unemployed',
      'Retired',
      'Other',
    ],
    th: [
      'พนักงานออฟฟิศ',
      'ครู',
      'บุคลากรทางการแพทย์',
      'คนงานก่อสร้าง',
      'พนักงานร้านค้า',
      'นักเรียน/นักศึกษา',
      'วิศวกร',
      'พนักงานไอที',
      'พนักงานขาย',
      'ธุรกิจส่วนตัว',
      'ว่างงาน',
      'เกษียณ',
      'อื่น ๆ',
    ],
    id: [
      'Karyawan kantor',
      'Guru',
      'Tenaga kesehatan',
      'Pekerja konstruksi',
      'Pegawai toko',
      'Pelajar/mahasiswa',
      'Insinyur',
      'Profesional TI',
      'Sales',
      'Wiraswasta',
      'Tidak bekerja',
      'Pensiunan',
      'Lainnya',
    ],
  },

  // Settings: targets and what was eaten
  comparison: {
    en: 'Recommended Daily Macros & Comparison',
    th: 'สารอาหารที่แนะนำต่อวันและการเปรียบเทียบ',
    id: 'Rekomendasi Makro Harian & Perbandingan',
  },
  compare_with: { en: 'Compare with', th: 'เทียบกับ', id: 'Bandingkan dengan' },
  select_date: { en: 'Please Select Date Below', th: 'เลือกวันที่ด้านล่าง', id: 'Pilih tanggal di bawah' },
  macro: { en: 'Macro', th: 'สารอาหาร', id: 'Makro' },
  recommended: { en: 'Recommended', th: 'แนะนำ', id: 'Rekomendasi' },
  actual: { en: 'Actual', th: 'กินจริง', id: 'Aktual' },

  trend: { en: 'Last 14 Day Trend', th: 'แนวโน้ม 14 วันล่าสุด', id: 'Tren 14 Hari Terakhir' },
  select_nutrient: { en: 'Select macro nutrient', th: 'เลือกสารอาหาร', id: 'Pilih nutrisi makro' },
  select_nutrient_title: { en: 'Select Macro Nutrient', th: 'เลือกสารอาหาร', id: 'Pilih Nutrisi Makro' },
  loading_chart: { en: 'Loading chart data...', th: 'กำลังโหลดกราฟ...', id: 'Memuat data grafik...' },
  actual_intake: { en: 'Actual intake', th: 'ที่กินจริง', id: 'Asupan aktual' },
  tap_point: {
    en: '💡 Tap any data point to see detailed information',
    th: '💡 แตะจุดบนกราฟเพื่อดูรายละเอียด',
    id: '💡 Ketuk titik mana pun untuk melihat detailnya',
  },
  no_trend: {
    en: 'No meal data available for the last 14 days.',
    th: 'ไม่มีข้อมูลมื้ออาหารใน 14 วันที่ผ่านมา',
    id: 'Tidak ada data makanan selama 14 hari terakhir.',
  },
  start_tracking: {
    en: 'Start tracking your meals to see your trend!',
    th: 'เริ่มบันทึกมื้ออาหารเพื่อดูแนวโน้มของคุณ!',
    id: 'Mulai catat makanan Anda untuk melihat trennya!',
  },

  // Settings: the report
  'report.offer': {
    en: 'Free Health & Diet Analysis',
    th: 'วิเคราะห์สุขภาพและอาหารฟรี',
    id: 'Analisis Kesehatan & Diet Gratis',
  },
  'report.powered': { en: 'Powered by Ruvo AI', th: 'โดย Ruvo AI', id: 'Didukung Ruvo AI' },
  'report.click': {
    en: 'Click to generate a report based on your calorie tracker entries and data. Includes analysis, recommendations, and summary.',
    th: 'แตะเพื่อสร้างรายงานจากข้อมูลที่คุณบันทึกไว้ มีทั้งบทวิเคราะห์ คำแนะนำ และสรุป',
    id: 'Ketuk untuk membuat laporan dari catatan kalori Anda, lengkap dengan analisis, saran, dan ringkasan.',
  },
  'report.duration': {
    en: "Ruvo AI can take up to 1 minute to generate your report. Please don't close app or lock your device.",
    th: 'Ruvo AI อาจใช้เวลาถึง 1 นาที กรุณาอย่าปิดแอปหรือล็อกหน้าจอ',
    id: 'Ruvo AI perlu waktu hingga 1 menit untuk membuat laporan. Jangan tutup aplikasi atau kunci layar.',
  },
  'report.generate': { en: 'Generate Free Report Now', th: 'สร้างรายงานฟรีเลย', id: 'Buat Laporan Gratis Sekarang' },
  'report.generating': { en: 'Generating Report...', th: 'กำลังสร้างรายงาน...', id: 'Membuat laporan...' },
  'report.notice': {
    en: 'Ruvo AI is not a medical professional.\nAlways consult a doctor or dietician.',
    th: 'Ruvo AI ไม่ใช่บุคลากรทางการแพทย์\nควรปรึกษาแพทย์หรือนักโภชนาการเสมอ',
    id: 'Ruvo AI bukan tenaga medis.\nSelalu konsultasikan dengan dokter atau ahli gizi.',
  },
  'report.title': {
    en: 'Ruvo AI Health Analysis Report',
    th: 'รายงานสุขภาพจาก Ruvo AI',
    id: 'Laporan Analisis Ruvo AI',
  },
  'report.risk': { en: 'Overall Risk Level', th: 'ระดับความเสี่ยงโดยรวม', id: 'Tingkat Risiko Keseluruhan' },
  'report.summary': { en: 'Summary', th: 'สรุป', id: 'Ringkasan' },
  'report.insights': { en: 'Key Insights', th: 'ประเด็นสำคัญ', id: 'Temuan Utama' },
  'report.analysis': { en: 'Analysis', th: 'บทวิเคราะห์', id: 'Analisis' },
  'report.recommendations': { en: 'Recommendations', th: 'คำแนะนำ', id: 'Saran' },
  'report.disclaimer': {
    en: 'This analysis is for your information only. It does not replace the advice of a doctor or another medical professional.',
    th: 'บทวิเคราะห์นี้ให้ไว้เพื่อเป็นข้อมูลเท่านั้น ไม่สามารถใช้แทนคำแนะนำของแพทย์หรือผู้เชี่ยวชาญได้',
    id: 'Analisis ini hanya untuk informasi dan tidak menggantikan saran dokter atau tenaga medis lainnya.',
  },
});

declare module '@/base/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
