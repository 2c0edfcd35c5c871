import { addSection, type TextsOf } from '@/base/texts/table';

const texts = addSection('aqi', {
  'alerts.title': { en: 'Notification Settings', th: 'ตั้งค่าการแจ้งเตือน', id: 'Pengaturan Notifikasi' },
  'alerts.save': { en: 'Save Settings', th: 'บันทึกการตั้งค่า', id: 'Simpan Pengaturan' },
  'alerts.saving': { en: 'Loading', th: 'กำลังบันทึก', id: 'Menyimpan' },

  // Preferences
  'alerts.preferences': { en: 'Notification Preferences', th: 'แจ้งเตือนเรื่องอะไร', id: 'Preferensi Notifikasi' },
  'alerts.daily': { en: 'Daily Updates', th: 'อัปเดตทุกวัน', id: 'Kabar Harian' },
  'alerts.daily_text': {
    en: 'Get daily air quality updates at specific time',
    th: 'รับรายงานคุณภาพอากาศทุกวันตามเวลาที่เลือก',
    id: 'Terima kabar kualitas udara setiap hari pada jam tertentu',
  },
  'alerts.daily_time': { en: 'Select Daily Update Time', th: 'เลือกเวลารับอัปเดต', id: 'Pilih Jam Kabar Harian' },
  'alerts.worsening': { en: 'Air Quality Worsening Alert', th: 'เตือนเมื่ออากาศแย่ลง', id: 'Peringatan Udara Memburuk' },
  'alerts.worsening_text': {
    en: 'Get notified when AQI gets above',
    th: 'แจ้งเตือนเมื่อ AQI สูงกว่า',
    id: 'Beri tahu saya saat AQI di atas',
  },
  'alerts.improvement': { en: 'Air Quality Improvement Alert', th: 'บอกเมื่ออากาศดีขึ้น', id: 'Kabar Udara Membaik' },
  'alerts.improvement_text': {
    en: 'Get notified when AQI gets better than',
    th: 'แจ้งเตือนเมื่อ AQI ดีกว่า',
    id: 'Beri tahu saya saat AQI lebih baik dari',
  },

  // Channels
  'alerts.channels': { en: 'Notification Channels', th: 'ช่องทางการแจ้งเตือน', id: 'Saluran Notifikasi' },
  'alerts.push': {
    en: 'App push notifications (default)',
    th: 'แจ้งเตือนในแอป (ค่าเริ่มต้น)',
    id: 'Notifikasi aplikasi (bawaan)',
  },
  'alerts.push_text': {
    en: 'Get notified when AQI is unhealthy',
    th: 'แจ้งเตือนเมื่อ AQI มีผลต่อสุขภาพ',
    id: 'Beri tahu saya saat AQI tidak sehat',
  },
  'alerts.confirmed': { en: 'Confirmed: %{to}', th: 'ยืนยันแล้ว: %{to}', id: 'Terkonfirmasi: %{to}' },
  'alerts.pending': { en: 'Pending verification...', th: 'รอการยืนยัน...', id: 'Menunggu verifikasi...' },
  'alerts.no_permission': {
    en: 'Notification Permission Required',
    th: 'ต้องอนุญาตการแจ้งเตือน',
    id: 'Izin Notifikasi Diperlukan',
  },
  'alerts.no_permission_text': {
    en: 'Please enable notifications in your device settings to receive air quality alerts.',
    th: 'กรุณาเปิดการแจ้งเตือนในการตั้งค่าเครื่องเพื่อรับแจ้งเตือนคุณภาพอากาศ',
    id: 'Aktifkan notifikasi di pengaturan ponsel untuk menerima peringatan kualitas udara.',
  },
  'alerts.permission_failed': {
    en: 'Failed to request notification permissions. Please try again.',
    th: 'ขออนุญาตแจ้งเตือนไม่สำเร็จ กรุณาลองอีกครั้ง',
    id: 'Gagal meminta izin notifikasi. Silakan coba lagi.',
  },

  // Saving
  'alerts.complete': { en: 'Complete', th: 'เสร็จสิ้น', id: 'Selesai' },
  'alerts.saved': {
    en: 'Settings saved successfully!',
    th: 'บันทึกการตั้งค่าเรียบร้อย!',
    id: 'Pengaturan berhasil disimpan!',
  },
  'alerts.saved_for': {
    en: 'Settings saved! Monitoring air quality in %{place}',
    th: 'บันทึกแล้ว! เรากำลังติดตามคุณภาพอากาศใน %{place}',
    id: 'Pengaturan disimpan! Memantau kualitas udara di %{place}',
  },
  'alerts.no_channel': {
    en: 'You will get no alerts yet: please switch on a notification channel.',
    th: 'คุณจะยังไม่ได้รับการแจ้งเตือน กรุณาเปิดช่องทางการแจ้งเตือน',
    id: 'Anda belum akan menerima peringatan: aktifkan salah satu saluran notifikasi.',
  },
  'alerts.not_kept': {
    en: 'Your settings could not be saved. Please try again.',
    th: 'บันทึกการตั้งค่าไม่สำเร็จ กรุณาลองอีกครั้ง',
    id: 'Pengaturan Anda tidak bisa disimpan. Silakan coba lagi.',
  },
  'alerts.only_here': { en: 'Settings Saved Locally', th: 'บันทึกไว้ในเครื่องแล้ว', id: 'Disimpan di Ponsel Ini' },
  'alerts.only_here_text': {
    en: 'Your settings are kept on this phone, but our service could not be reached. You will get no alerts yet: please save again later.',
    th: 'การตั้งค่าถูกเก็บไว้ในเครื่องนี้ แต่ยังส่งถึงระบบของเราไม่ได้ คุณจะยังไม่ได้รับการแจ้งเตือน กรุณาบันทึกอีกครั้งภายหลัง',
    id: 'Pengaturan tersimpan di ponsel ini, tetapi layanan kami tidak bisa dihubungi. Anda belum akan menerima peringatan: simpan lagi nanti.',
  },
  'alerts.no_place': { en: 'Location Unavailable', th: 'ไม่พบตำแหน่ง', id: 'Lokasi Tidak Tersedia' },
  'alerts.no_place_text': {
    en: 'We could not find out where you are. Alerts will be about the air in %{place}.',
    th: 'เราหาตำแหน่งของคุณไม่พบ จึงจะแจ้งเตือนคุณภาพอากาศของ%{place}',
    id: 'Kami tidak bisa menemukan lokasi Anda. Peringatan yang Anda terima adalah untuk udara di %{place}.',
  },

  // Confirmation of a phone number or email address
  'alerts.failed_reason': {
    en: 'an unknown error occurred',
    th: 'เกิดข้อผิดพลาดที่ไม่ทราบสาเหตุ',
    id: 'terjadi kesalahan yang tidak diketahui',
  },
  'alerts.sms': { en: 'SMS reminders', th: 'แจ้งเตือนทาง SMS', id: 'Pengingat SMS' },
  'alerts.sms.setup': { en: 'Set up SMS reminders', th: 'ตั้งค่าการแจ้งเตือนทาง SMS', id: 'Siapkan pengingat SMS' },
  'alerts.sms.label': { en: 'Mobile phone number', th: 'เบอร์มือถือ', id: 'Nomor ponsel' },
  'alerts.sms.hint': {
    en: 'We’ll send you a verification link by SMS.\nOpen it to confirm your number.\nThen come back: the app updates automatically.',
    th: 'เราจะส่งลิงก์ยืนยันทาง SMS\nเปิดลิงก์เพื่อยืนยันเบอร์ของคุณ\nเมื่อกลับมาที่แอป สถานะจะอัปเดตเอง',
    id: 'Kami akan mengirim tautan verifikasi lewat SMS.\nBuka tautan itu untuk mengonfirmasi nomor Anda.\nStatusnya diperbarui otomatis saat Anda kembali ke aplikasi.',
  },
  'alerts.sms.send': { en: 'Send Verification SMS', th: 'ส่ง SMS ยืนยัน', id: 'Kirim SMS Verifikasi' },
  'alerts.sms.missing': { en: 'Missing Phone Number', th: 'ยังไม่ได้ใส่เบอร์โทรศัพท์', id: 'Nomor Ponsel Kosong' },
  'alerts.sms.missing_text': {
    en: 'Please enter your mobile phone number to continue.',
    th: 'กรุณาใส่เบอร์โทรศัพท์มือถือเพื่อดำเนินการต่อ',
    id: 'Masukkan nomor ponsel Anda untuk melanjutkan.',
  },
  'alerts.sms.sent': { en: 'SMS Sent Successfully!', th: 'ส่ง SMS แล้ว!', id: 'SMS Terkirim!' },
  'alerts.sms.sent_text': {
    en: 'We have sent a link to %{to}. Open it to confirm your number.\n\nThen come back to the app: it updates automatically.',
    th: 'เราส่งลิงก์ไปที่ %{to} แล้ว เปิดลิงก์เพื่อยืนยันเบอร์ของคุณ\n\nเมื่อกลับมาที่แอป สถานะจะอัปเดตเอง',
    id: 'Kami sudah mengirim tautan ke %{to}. Buka tautan itu untuk mengonfirmasi nomor Anda.\n\nStatusnya diperbarui otomatis saat Anda kembali ke aplikasi.',
  },
  'alerts.sms.failed': { en: 'SMS Verification Failed', th: 'ยืนยันทาง SMS ไม่สำเร็จ', id: 'Verifikasi SMS Gagal' },
  'alerts.sms.failed_text': {
    en: 'We could not send the SMS: %{reason}',
    th: 'เราส่ง SMS ไม่ได้: %{reason}',
    id: 'SMS tidak bisa dikirim: %{reason}',
  },
  'alerts.sms.not_sent': { en: 'Failed to send SMS', th: 'ส่ง SMS ไม่สำเร็จ', id: 'Gagal mengirim SMS' },
  'alerts.sms.complete': { en: 'SMS Verification Complete!', th: 'ยืนยันเบอร์เรียบร้อย!', id: 'Verifikasi SMS Selesai!' },
  'alerts.sms.complete_text': {
    en: 'Your mobile number has been verified! SMS reminders are now enabled.',
    th: 'ยืนยันเบอร์มือถือของคุณแล้ว! เปิดการแจ้งเตือนทาง SMS แล้ว',
    id: 'Nomor ponsel Anda sudah terverifikasi! Pengingat SMS sekarang aktif.',
  },
  'alerts.sms.complete_back_text': {
    en: 'Your mobile number has been verified successfully. You will now receive SMS reminders.',
    th: 'ยืนยันเบอร์มือถือของคุณเรียบร้อยแล้ว จากนี้คุณจะได้รับการแจ้งเตือนทาง SMS',
    id: 'Nomor ponsel Anda berhasil diverifikasi. Anda akan menerima pengingat SMS.',
  },
  'alerts.sms.timeout': { en: 'SMS Verification Timeout', th: 'หมดเวลารอยืนยัน SMS', id: 'Waktu Verifikasi SMS Habis' },
  'alerts.sms.timeout_text': {
    en: "We're still waiting for your SMS verification. You can check manually by toggling SMS reminders off and on again.",
    th: 'เรายังรอการยืนยันทาง SMS อยู่ คุณตรวจสอบเองได้โดยปิดแล้วเปิดการแจ้งเตือนทาง SMS อีกครั้ง',
    id: 'Kami masih menunggu verifikasi SMS Anda. Anda bisa memeriksa sendiri dengan mematikan lalu menyalakan lagi pengingat SMS.',
  },
  'alerts.sms.disable': { en: 'Disable SMS Reminders', th: 'ปิดการแจ้งเตือนทาง SMS', id: 'Matikan Pengingat SMS' },
  'alerts.sms.disable_text': {
    en: 'This will stop SMS notifications. You can re-enable them anytime.',
    th: 'คุณจะไม่ได้รับการแจ้งเตือนทาง SMS อีก เปิดใหม่ได้ทุกเมื่อ',
    id: 'Notifikasi SMS akan berhenti. Anda bisa mengaktifkannya lagi kapan saja.',
  },

  'alerts.email': { en: 'Email reminders', th: 'แจ้งเตือนทางอีเมล', id: 'Pengingat email' },
  'alerts.email.setup': { en: 'Set up email reminders', th: 'ตั้งค่าการแจ้งเตือนทางอีเมล', id: 'Siapkan pengingat email' },
  'alerts.email.label': { en: 'Email address', th: 'อีเมล', id: 'Alamat email' },
  'alerts.email.hint': {
    en: 'We’ll send you a verification link by email.\nOpen it to confirm your address.\nThen come back: the app updates automatically.',
    th: 'เราจะส่งลิงก์ยืนยันทางอีเมล\nเปิดลิงก์เพื่อยืนยันอีเมลของคุณ\nเมื่อกลับมาที่แอป สถานะจะอัปเดตเอง',
    id: 'Kami akan mengirim tautan verifikasi lewat email.\nBuka tautan itu untuk mengonfirmasi alamat Anda.\nStatusnya diperbarui otomatis saat Anda kembali ke aplikasi.',
  },
  'alerts.email.send': { en: 'Send Verification Email', th: 'ส่งอีเมลยืนยัน', id: 'Kirim Email Verifikasi' },
  'alerts.email.missing': { en: 'Missing Email Address', th: 'ยังไม่ได้ใส่อีเมล', id: 'Alamat Email Kosong' },
  'alerts.email.missing_text': {
    en: 'Please enter your email address to continue.',
    th: 'กรุณาใส่อีเมลเพื่อดำเนินการต่อ',
    id: 'Masukkan alamat email Anda untuk melanjutkan.',
  },
  'alerts.email.invalid': { en: 'Invalid Email Address', th: 'อีเมลไม่ถูกต้อง', id: 'Alamat Email Tidak Valid' },
  'alerts.email.invalid_text': {
    en: 'Please enter an address such as name@example.com.',
    th: 'กรุณาใส่อีเมลในรูปแบบ name@example.com',
    id: 'Masukkan alamat seperti name@example.com.',
  },
  'alerts.email.sent': { en: 'Email Sent Successfully!', th: 'ส่งอีเมลแล้ว!', id: 'Email Terkirim!' },
  'alerts.email.sent_text': {
    en: 'We have sent a link to %{to}. Open it to confirm your address.\n\nThen come back to the app: it updates automatically.',
    th: 'เราส่งลิงก์ไปที่ %{to} แล้ว เปิดลิงก์เพื่อยืนยันอีเมลของคุณ\n\nเมื่อกลับมาที่แอป สถานะจะอัปเดตเอง',
    id: 'Kami sudah mengirim tautan ke %{to}. Buka tautan itu untuk mengonfirmasi alamat Anda.\n\nStatusnya diperbarui otomatis saat Anda kembali ke aplikasi.',
  },
  'alerts.email.failed': { en: 'Email Verification Failed', th: 'ยืนยันทางอีเมลไม่สำเร็จ', id: 'Verifikasi Email Gagal' },
  'alerts.email.failed_text': {
    en: 'We could not send the email: %{reason}',
    th: 'เราส่งอีเมลไม่ได้: %{reason}',
    id: 'Email tidak bisa dikirim: %{reason}',
  },
  'alerts.email.not_sent': { en: 'Failed to send email', th: 'ส่งอีเมลไม่สำเร็จ', id: 'Gagal mengirim email' },
  'alerts.email.complete': {
    en: 'Email Verification Complete!',
    th: 'ยืนยันอีเมลเรียบร้อย!',
    id: 'Verifikasi Email Selesai!',
  },
  'alerts.email.complete_text': {
    en: 'Your email address has been verified! Email reminders are now enabled.',
    th: 'ยืนยันอีเมลของคุณแล้ว! เปิดการแจ้งเตือนทางอีเมลแล้ว',
    id: 'Alamat email Anda sudah terverifikasi! Pengingat email sekarang aktif.',
  },
  'alerts.email.complete_back_text': {
    en: 'Your email address has been verified successfully. You will now receive email reminders.',
    th: 'ยืนยันอีเมลของคุณเรียบร้อยแล้ว จากนี้คุณจะได้รับการแจ้งเตือนทางอีเมล',
    id: 'Alamat email Anda berhasil diverifikasi. Anda akan menerima pengingat email.',
  },
  'alerts.email.timeout': {
    en: 'Email Verification Timeout',
    th: 'หมดเวลารอยืนยันอีเมล',
    id: 'Waktu Verifikasi Email Habis',
  },
  'alerts.email.timeout_text': {
    en: "We're still waiting for your email verification. You can check manually by toggling email reminders off and on again.",
    th: 'เรายังรอการยืนยันทางอีเมลอยู่ คุณตรวจสอบเองได้โดยปิดแล้วเปิดการแจ้งเตือนทางอีเมลอีกครั้ง',
    id: 'Kami masih menunggu verifikasi email Anda. Anda bisa memeriksa sendiri dengan mematikan lalu menyalakan lagi pengingat email.',
  },
  'alerts.email.disable': { en: 'Disable Email Reminders', th: 'ปิดการแจ้งเตือนทางอีเมล', id: 'Matikan Pengingat Email' },
  'alerts.email.disable_text': {
    en: 'This will stop email notifications. You can re-enable them anytime.',
    th: 'คุณจะไม่ได้รับการแจ้งเตือนทางอีเมลอีก เปิดใหม่ได้ทุกเมื่อ',
    id: 'Notifikasi email akan berhenti. Anda bisa mengaktifkannya lagi kapan saja.',
  },
});

declare module '@/base/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
