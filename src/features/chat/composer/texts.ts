import { addTexts, type TextsOf } from '@/base/texts/table';

const texts = addTexts({
  'buttons.attach_file': { en: 'Attach a file', th: 'แนบไฟล์', id: 'Lampirkan berkas' },
  'buttons.save_message': { en: 'Save', th: 'บันทึก', id: 'Simpan' },
  'buttons.send_message': { en: 'Send', th: 'ส่งข้อความ', id: 'Kirim pesan' },
  'buttons.stop_answer': { en: 'Stop', th: 'หยุดตอบ', id: 'Hentikan' },
  'texts.chat_not_available': {
    en: 'Chat not available in this channel.',
    th: 'ยังส่งข้อความในห้องนี้ไม่ได้',
    id: 'Chat tidak tersedia di ruang ini.',
  },
  'texts.message_not_changed': {
    en: 'Couldn’t edit message.',
    th: 'แก้ไขข้อความไม่สำเร็จ',
    id: 'Pesan gagal diubah.',
  },
  'texts.muted_in_chat': {
    en: 'You’re muted by the operator.',
    th: 'ผู้ดูแลปิดการส่งข้อความของคุณไว้',
    id: 'Anda dibisukan oleh operator.',
  },
});

declare module '@/base/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
