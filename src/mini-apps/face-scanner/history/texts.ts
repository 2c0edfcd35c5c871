import { addSection, type TextsOf } from '@/base/texts/table';

const texts = addSection('face_skin_scanner', {
  settings_loading_history: { en: 'Loading history...', th: 'กำลังโหลดประวัติ...', id: 'Memuat riwayat...' },
  settings_no_history: { en: 'No History Yet', th: 'ยังไม่มีประวัติ', id: 'Belum Ada Riwayat' },
  settings_no_history_desc: {
    en: 'Your scans, comparisons, and transformations will appear here.',
    th: 'ผลสแกน ผลเปรียบเทียบ และภาพที่คุณสร้างจะอยู่ตรงนี้',
    id: 'Hasil pindai, perbandingan, dan gambar Anda akan muncul di sini.',
  },

  history_scan_subtitle: {
    en: 'Score: {{score}}/100 • Skin Age: {{age}}',
    th: 'คะแนน: {{score}}/100 • อายุผิว: {{age}}',
    id: 'Skor: {{score}}/100 • Usia Kulit: {{age}}',
  },
  history_scan_subtitle_score_only: {
    en: 'Score: {{score}}/100',
    th: 'คะแนน: {{score}}/100',
    id: 'Skor: {{score}}/100',
  },
  history_comparison_tie: { en: 'Tie', th: 'เสมอ', id: 'Seri' },
  history_comparison_subtitle_full: {
    en: '{{scoreA}} vs {{scoreB}} • Winner: {{winner}}',
    th: '{{scoreA}} ต่อ {{scoreB}} • ผู้ชนะ: {{winner}}',
    id: '{{scoreA}} vs {{scoreB}} • Pemenang: {{winner}}',
  },
  history_comparison_subtitle_winner: { en: 'Winner: {{winner}}', th: 'ผู้ชนะ: {{winner}}', id: 'Pemenang: {{winner}}' },
  history_baby_subtitle: {
    en: 'Baby prediction generated',
    th: 'สร้างภาพทำนายหน้าลูกแล้ว',
    id: 'Prediksi bayi sudah dibuat',
  },
  close: { en: 'Close', th: 'ปิด', id: 'Tutup' },
  settings_delete_item: { en: 'Delete Item?', th: 'ลบรายการนี้หรือไม่', id: 'Hapus Item Ini?' },
  settings_delete_item_message: {
    en: 'This will permanently delete this item. This action cannot be undone.',
    th: 'รายการนี้จะถูกลบถาวร และกู้คืนไม่ได้',
    id: 'Item ini akan dihapus selamanya dan tidak bisa dikembalikan.',
  },
  loading_details: { en: 'Loading details...', th: 'กำลังโหลดรายละเอียด...', id: 'Memuat rincian...' },
  transform_error_load_failed: {
    en: 'This result could not be loaded. Please try again later.',
    th: 'โหลดผลลัพธ์นี้ไม่สำเร็จ กรุณาลองอีกครั้งภายหลัง',
    id: 'Hasil ini belum bisa dimuat. Silakan coba lagi nanti.',
  },
  settings_analyzed_on: { en: 'Analyzed on {{date}}', th: 'วิเคราะห์เมื่อ {{date}}', id: 'Dianalisis pada {{date}}' },
  settings_compared_on: { en: 'Compared on {{date}}', th: 'เปรียบเทียบเมื่อ {{date}}', id: 'Dibandingkan pada {{date}}' },
  settings_generated_on: { en: 'Generated on {{date}}', th: 'สร้างเมื่อ {{date}}', id: 'Dibuat pada {{date}}' },
  settings_age: { en: 'Skin age', th: 'อายุผิว', id: 'Usia kulit' },
  pk_wins: { en: 'wins', th: 'ชนะ', id: 'menang' },
  pk_conclusion: { en: 'Conclusion', th: 'บทสรุป', id: 'Kesimpulan' },
});

declare module '@/base/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
