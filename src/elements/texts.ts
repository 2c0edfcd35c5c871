import { addTexts, type TextsOf } from '@/base/texts/table';

const texts = addTexts({
  'buttons.change': { en: 'Change', th: 'เปลี่ยน', id: 'Ubah' },
  'buttons.chat_width_agent': { en: 'Chat with Agent', th: 'แชทกับเจ้าหน้าที่', id: 'Chat dengan admin' },
  'buttons.clear': { en: 'Clear', th: 'ล้าง', id: 'Hapus' },
  'buttons.clear_all': { en: 'Clear all', th: 'ล้างทั้งหมด', id: 'Hapus semua' },
  'buttons.close_modal': { en: 'close modal', th: 'ปิดหน้าต่างนี้', id: 'tutup jendela ini' },
  'buttons.next': { en: 'Next', th: 'ถัดไป', id: 'Lanjut' },
  'buttons.post': { en: 'Post', th: 'ส่ง', id: 'Kirim' },
  'buttons.search': { en: 'Search', th: 'ค้นหา', id: 'Cari' },
  'buttons.select_all': { en: 'Select all', th: 'เลือกทั้งหมด', id: 'Pilih semua' },
  'buttons.sign_in': { en: 'Login', th: 'เข้าสู่ระบบ', id: 'Masuk' },
  'buttons.confirm': { en: 'Confirm', th: 'ยืนยัน', id: 'Konfirmasi' },
  'inputs.date_of_birth': { en: 'Date of Birth', th: 'วันเกิด', id: 'Tanggal lahir' },
  'inputs.day': { en: 'Day', th: 'วันที่', id: 'Tanggal' },
  'inputs.female': { en: 'Female', th: 'หญิง', id: 'Perempuan' },
  'inputs.first_name': { en: 'First name', th: 'ชื่อ', id: 'Nama depan' },
  'inputs.gender': { en: 'Gender', th: 'เพศ', id: 'Jenis kelamin' },
  'inputs.hour': { en: 'Hour', th: 'ชั่วโมง', id: 'Jam' },
  'inputs.last_name': { en: 'Last name', th: 'นามสกุล', id: 'Nama belakang' },
  'inputs.male': { en: 'Male', th: 'ชาย', id: 'Laki-laki' },
  'inputs.minute': { en: 'Minute', th: 'นาที', id: 'Menit' },
  'inputs.month': { en: 'Month', th: 'เดือน', id: 'Bulan' },
  'inputs.name': { en: 'Name', th: 'ชื่อ-นามสกุล', id: 'Nama' },
  'inputs.other': { en: 'LGBTQ+', th: 'LGBTQ+', id: 'LGBTQ+' },
  'inputs.year': { en: 'Year', th: 'ปี', id: 'Tahun' },
  'texts.added_to_cart': { en: 'Added to cart!', th: 'เพิ่มลงตะกร้าแล้ว!', id: 'Sudah masuk keranjang!' },
  'texts.error': { en: 'Error', th: 'เกิดข้อผิดพลาด', id: 'Terjadi kesalahan' },
  'texts.loading': { en: 'Loading', th: 'กำลังโหลด', id: 'Memuat' },
  'texts.not_loaded': { en: 'This could not be loaded.', th: 'โหลดข้อมูลไม่สำเร็จ', id: 'Ini gagal dimuat.' },
  'texts.no_content': { en: 'There is nothing here.', th: 'ไม่มีข้อมูลให้แสดงในขณะนี้', id: 'Belum ada apa-apa di sini.' },
  'texts.no_options': { en: 'No options available', th: 'ไม่มีตัวเลือก', id: 'Tidak ada pilihan' },
  'texts.not_found_search_text': {
    en: "We couldn't find what you're looking for, try another search or chat with our agent to get help",
    th: 'ไม่พบสิ่งที่คุณกำลังหา ลองค้นหาด้วยคำอื่น หรือแชทกับเจ้าหน้าที่เพื่อขอความช่วยเหลือ',
    id: 'Yang Anda cari tidak ditemukan. Coba kata lain, atau chat dengan admin kami untuk dibantu',
  },
  'texts.oh_oh': { en: 'Uh oh!', th: 'ขออภัย', id: 'Ups!' },
  'texts.search_not_found_text': {
    en: 'I’m looking for %{text} but can’t find anything. Can you please help?',
    th: 'กำลังหา %{text} แต่ไม่พบเลย ช่วยหน่อยได้ไหม',
    id: 'Saya mencari %{text} tetapi tidak menemukannya. Bisa dibantu?',
  },
  'texts.select_an_option': { en: 'Select an option', th: 'เลือกหนึ่งรายการ', id: 'Pilih salah satu' },
  'validations.greater_zero': {
    en: '%{name} must be greater than zero',
    th: '%{name}ต้องมากกว่าศูนย์',
    id: '%{name} harus lebih dari nol',
  },
  'validations.invalid': { en: '%{name} is invalid', th: '%{name}ไม่ถูกต้อง', id: '%{name} tidak valid' },
  'validations.max': {
    en: 'Must contain no more than %{number} characters',
    th: 'ต้องไม่เกิน %{number} ตัวอักษร',
    id: 'Maksimal %{number} karakter',
  },
  'validations.numeric': {
    en: '%{name} must be numeric',
    th: '%{name}ต้องเป็นตัวเลข',
    id: '%{name} harus berupa angka',
  },
  'validations.required': { en: '%{name} is required', th: 'กรุณาระบุ%{name}', id: '%{name} wajib diisi' },
});

declare module '@/base/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
