import { addTexts, type TextsOf } from '@/base/texts/table';

const texts = addTexts({
  'buttons.copy_message': { en: 'Copy', th: 'คัดลอก', id: 'Salin' },
  'buttons.delete_message': { en: 'Delete', th: 'ลบ', id: 'Hapus' },
  'buttons.edit_message': { en: 'Edit', th: 'แก้ไข', id: 'Ubah' },
  'buttons.newest_messages': { en: 'To the newest messages', th: 'ไปที่ข้อความล่าสุด', id: 'Ke pesan terbaru' },
  'buttons.remove_message': { en: 'Remove', th: 'นำออก', id: 'Hapus' },
  'buttons.retry_message': { en: 'Retry', th: 'ส่งอีกครั้ง', id: 'Kirim lagi' },
  'buttons.save_file': { en: 'Save', th: 'บันทึก', id: 'Simpan' },
  'errors.delete_message': { en: 'Couldn’t delete message.', th: 'ลบข้อความไม่สำเร็จ', id: 'Pesan tidak dapat dihapus.' },
  'errors.download_file': {
    en: 'Couldn’t download file.',
    th: 'ดาวน์โหลดไฟล์ไม่สำเร็จ',
    id: 'Berkas tidak dapat diunduh.',
  },
  'errors.send_message': { en: 'Couldn’t send message.', th: 'ส่งข้อความไม่สำเร็จ', id: 'Pesan tidak dapat dikirim.' },
  'texts.channel_frozen': { en: 'Channel is frozen', th: 'แชทนี้ปิดรับข้อความอยู่', id: 'Chat ini sedang ditutup' },
  'texts.chat_ruvo_loading': {
    en: 'I’m looking for the answer. I only need no more than 1 minute.',
    th: 'กำลังหาคำตอบให้ ใช้เวลาไม่เกิน 1 นาที',
    id: 'Saya sedang mencari jawabannya. Tidak sampai 1 menit.',
  },
  'texts.copied': { en: 'Copied', th: 'คัดลอกแล้ว', id: 'Disalin' },
  'texts.delete_message_question': { en: 'Delete message?', th: 'ลบข้อความนี้ไหม', id: 'Hapus pesan?' },
  'texts.downloading': { en: 'Downloading...', th: 'กำลังดาวน์โหลด...', id: 'Mengunduh...' },
  'texts.file_saved': { en: 'File saved', th: 'บันทึกไฟล์แล้ว', id: 'Berkas disimpan' },
  'texts.message_not_sent': {
    en: 'Not sent. Tap to try again.',
    th: 'ยังไม่ได้ส่ง แตะเพื่อส่งอีกครั้ง',
    id: 'Belum terkirim. Ketuk untuk mencoba lagi.',
  },
  'texts.new_messages': {
    en: { one: 'new message', other: '%{count} new messages' },
    th: { one: 'ข้อความใหม่', other: 'ข้อความใหม่ %{count} ข้อความ' },
    id: { one: 'pesan baru', other: '%{count} pesan baru' },
  },

  'texts.main_empty_chat_text': {
    en: 'Hello I’m Ruvo, your AI assistant. Let’s see what can I do for you?\nYou can ask me about health knowledge, product suggestions, reservation or refund.',
    th: 'สวัสดี ฉันคือ Ruvo ผู้ช่วย AI ของคุณ วันนี้ให้ช่วยเรื่องอะไรดี\nถามได้ทั้งเรื่องสุขภาพ แพ็กเกจที่เหมาะกับคุณ การนัดหมาย หรือการคืนเงิน',
    id: 'Halo, saya Ruvo, asisten AI Anda. Apa yang bisa saya bantu?\nTanyakan apa saja soal kesehatan.',
  },
});

declare module '@/base/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
