/*
 * Adds the texts of the comments box and its editor to the `period_tracker` section, and their
 * keys to the type of the text table.
 */
import { addSection, type TextsOf } from '@/base/texts/table';

const texts = addSection('period_tracker', {
  'add_log.add_comments': { en: 'Add Comments', th: 'เพิ่มโน้ต', id: 'Tambah Keterangan' },
  'add_log.comments_placeholder': {
    en: 'Write your notes here...',
    th: 'เขียนโน้ตของคุณที่นี่...',
    id: 'Tulis catatan Anda di sini...',
  },
});

declare module '@/base/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
