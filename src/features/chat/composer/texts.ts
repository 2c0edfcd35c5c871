/*
 * Hands the composer's texts to the shared table, in English, Thai and Indonesian, and makes their
 * keys known to the type checker. Other code refers to a text by its key, as `useSendFile` does
 * with 'errors.file_too_large'.
 */
import { addTexts, type TextsOf } from '@/base/texts/table';

const texts = addTexts({
  'buttons.attach_file': { en: 'Attach a file', th: 'แนบไฟล์', id: 'Lampirkan berkas' },
  'buttons.save_message': { en: 'Save', th: 'บันทึก', id: 'Simpan' },
  'buttons.send_message': { en: 'Send', th: 'ส่งข้อความ', id: 'Kirim pesan' },
  'buttons.stop_answer': { en: 'Stop', th: 'หยุดตอบ', id: 'Hentikan' },
  'errors.edit_message': { en: 'Couldn’t edit message.', th: 'แก้ไขข้อความไม่สำเร็จ', id: 'Pesan gagal diubah.' },
  'errors.file_too_large': {
    en: 'This file is too large to send.',
    th: 'ไฟล์นี้ใหญ่เกินกว่าจะส่งได้',
    id: 'Berkas ini terlalu besar untuk dikirim.',
  },
  'texts.chat_not_available': {
    en: 'Chat not available in this channel.',
    th: 'ยังส่งข้อความในห้องนี้ไม่ได้',
    id: 'Chat tidak tersedia di ruang ini.',
  },
  'texts.muted_in_chat': {
    en: 'You’re muted by the operator.',
    th: 'ผู้ดูแลปิดการส่งข้อความของคุณไว้',
    id: 'Anda dibisukan oleh operator.',
  },
});

/**
 * Merges the keys above into the shared interface, for types only: without it, `TextTable`
 * wouldn't have them, even though `addTexts` has run.
 */
declare module '@/base/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
