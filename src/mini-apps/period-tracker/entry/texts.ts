import { addSection, type TextsOf } from '@/base/texts/table';

const texts = addSection('period_tracker', {
  'entry_details.example_badge': { en: 'Example Entry', th: 'ตัวอย่างบันทึก', id: 'Contoh Catatan' },
  'entry_details.comments': { en: 'Comments', th: 'โน้ต', id: 'Keterangan' },
  'entry_details.example_notice': {
    en: 'This is an example entry to help you get started. You can delete it or add your own entries.',
    th: 'นี่คือตัวอย่างเพื่อช่วยให้คุณเริ่มต้น คุณลบทิ้งหรือเพิ่มบันทึกของตัวเองได้',
    id: 'Ini contoh catatan untuk membantu Anda memulai. Anda bisa menghapusnya atau menambah catatan sendiri.',
  },
  'entry_details.save_edits': { en: 'Save Edits', th: 'บันทึกการแก้ไข', id: 'Simpan Perubahan' },
  'entry_details.update_failed': {
    en: 'Failed to update entry',
    th: 'แก้ไขบันทึกไม่สำเร็จ',
    id: 'Gagal memperbarui catatan',
  },
  'entry_details.overwrite_entry_title': { en: 'Overwrite Entry?', th: 'เขียนทับบันทึกเดิมไหม', id: 'Timpa Catatan?' },
  'entry_details.overwrite_entry_message': {
    en: 'Saving your transcribed voice message will overwrite your previous entry. Would you like to proceed?',
    th: 'ข้อความจากเสียงของคุณจะแทนที่บันทึกเดิม ต้องการดำเนินการต่อไหม',
    id: 'Menyimpan transkripsi pesan suara akan menimpa catatan sebelumnya. Lanjutkan?',
  },
});

declare module '@/base/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
