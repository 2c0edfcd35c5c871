/*
 * Holds the texts of the period tracker's settings screen in English, Thai and Indonesian, from
 * cycle settings and predictions to reminders, support, export and deletion. The table goes to
 * addSection under the section name period_tracker, and the hooks of this folder ask for its
 * entries by key when they show an alert. The type of the same table is merged into the shared
 * TextTable, so values and types have one source. Nothing here decides which text appears: a hook
 * picks the key, for example by the outcome of a prediction update, and supplies the values for
 * the placeholders.
 */
import { addSection, type TextsOf } from '@/base/texts/table';

/**
 * A full key is the section name, a dot and the key written here:
 * i18n.t('period_tracker.settings.export_failed_title') and, after useI18n('period_tracker'),
 * t('settings.export_failed_title') name the same entry. Renaming a key means changing its
 * callers, and a search for the whole key misses some: useReminders builds
 * settings.period_reminders and settings.fertility_reminders from the kind of reminder. The names
 * in %{...} are filled in by the caller and must be spelled alike in en, th and id. With the
 * filename period-tracker-export-2026-03-09.csv, the English success message ends in
 * Downloads/period-tracker-export-2026-03-09.csv.
 */
const texts = addSection('period_tracker', {
  'settings.cycle_settings': { en: 'Cycle Settings', th: 'ตั้งค่ารอบเดือน', id: 'Pengaturan Siklus' },
  'settings.cycle_settings_description': {
    en: 'Update your cycle information to improve prediction accuracy.',
    th: 'อัปเดตข้อมูลรอบเดือนของคุณเพื่อให้คาดการณ์ได้แม่นยำขึ้น',
    id: 'Perbarui info siklus Anda agar prediksi lebih akurat.',
  },
  'settings.update_cycle_info': { en: 'Update Cycle Info', th: 'อัปเดตข้อมูลรอบเดือน', id: 'Perbarui Info Siklus' },

  'settings.how_predictions_work': { en: 'How Predictions Work', th: 'เราคาดการณ์อย่างไร', id: 'Cara Kerja Prediksi' },
  'settings.predictions_info': {
    en: 'Your predictions update automatically every 4 hours based on your logged periods.',
    th: 'การคาดการณ์จะอัปเดตเองทุก 4 ชั่วโมงตามประจำเดือนที่คุณบันทึกไว้',
    id: 'Prediksi Anda diperbarui otomatis setiap 4 jam berdasarkan haid yang Anda catat.',
  },
  'settings.predictions_info_bullet_1': {
    en: 'Initial predictions use your onboarding info',
    th: 'การคาดการณ์ช่วงแรกใช้ข้อมูลที่คุณกรอกตอนเริ่มต้น',
    id: 'Prediksi awal memakai info yang Anda isi saat mulai',
  },
  'settings.predictions_info_bullet_2': {
    en: 'After 2+ cycles, predictions become more accurate',
    th: 'หลังบันทึกครบ 2 รอบขึ้นไป การคาดการณ์จะแม่นยำขึ้น',
    id: 'Setelah 2 siklus atau lebih, prediksi makin akurat',
  },
  'settings.predictions_info_bullet_3': {
    en: 'Confirming/denying predictions helps improve accuracy',
    th: 'การยืนยันหรือปฏิเสธการคาดการณ์ช่วยให้แม่นยำขึ้น',
    id: 'Konfirmasi atau sanggahan Anda membuat prediksi lebih akurat',
  },
  'settings.force_prediction_update': {
    en: 'Force Prediction Update',
    th: 'อัปเดตการคาดการณ์เดี๋ยวนี้',
    id: 'Perbarui Prediksi Sekarang',
  },
  'settings.updating_predictions': { en: 'Updating...', th: 'กำลังอัปเดต...', id: 'Memperbarui...' },
  'settings.predictions_updated_title': {
    en: 'Predictions Updated',
    th: 'อัปเดตการคาดการณ์แล้ว',
    id: 'Prediksi Diperbarui',
  },
  'settings.predictions_updated_message': {
    en: 'Your period predictions have been recalculated based on your latest data.',
    th: 'เราคำนวณการคาดการณ์ใหม่จากข้อมูลล่าสุดของคุณแล้ว',
    id: 'Prediksi haid Anda sudah dihitung ulang dari data terbaru.',
  },
  'settings.more_data_needed_title': { en: 'More Data Needed', th: 'ต้องการข้อมูลเพิ่ม', id: 'Perlu Data Lebih Banyak' },
  'settings.more_data_needed_message': {
    en: "We need at least 2 complete period cycles to generate accurate predictions. Keep logging your periods and we'll update your predictions automatically!",
    th: 'เราต้องมีข้อมูลรอบเดือนที่ครบอย่างน้อย 2 รอบจึงจะคาดการณ์ได้แม่นยำ บันทึกประจำเดือนต่อไปเรื่อย ๆ แล้วเราจะอัปเดตการคาดการณ์ให้เอง!',
    id: 'Kami perlu setidaknya 2 siklus haid lengkap untuk prediksi yang akurat. Terus catat haid Anda, dan prediksi akan kami perbarui otomatis!',
  },
  'settings.predictions_processed_message': {
    en: 'Your data has been processed. Predictions will appear once we have enough information about your cycle.',
    th: 'ประมวลผลข้อมูลของคุณแล้ว การคาดการณ์จะปรากฏเมื่อเรามีข้อมูลรอบเดือนของคุณมากพอ',
    id: 'Data Anda sudah diproses. Prediksi akan muncul setelah info siklus Anda cukup.',
  },

  'settings.reminders': { en: 'Reminders', th: 'การแจ้งเตือน', id: 'Pengingat' },
  'settings.period_reminders': { en: 'Period Reminders', th: 'แจ้งเตือนประจำเดือน', id: 'Pengingat Haid' },
  'settings.period_reminders_description': {
    en: 'Get notified before your period starts and reminders to log',
    th: 'รับแจ้งเตือนก่อนประจำเดือนมา และเตือนให้บันทึก',
    id: 'Dapatkan pemberitahuan sebelum haid mulai dan pengingat untuk mencatat',
  },
  'settings.fertility_reminders': { en: 'Fertility Reminders', th: 'แจ้งเตือนช่วงตั้งครรภ์ง่าย', id: 'Pengingat Masa Subur' },
  'settings.fertility_reminders_description': {
    en: 'Get notified about ovulation and fertile window',
    th: 'รับแจ้งเตือนวันไข่ตกและช่วงตั้งครรภ์ง่าย',
    id: 'Dapatkan pemberitahuan soal ovulasi dan masa subur',
  },

  'settings.support_description': {
    en: "Let us know if you encounter any bugs or technical issues. If you have any product suggestions we'd love to hear from you too.",
    th: 'พบข้อผิดพลาดหรือปัญหาการใช้งาน บอกเราได้เลย ถ้ามีข้อเสนอแนะเราก็อยากฟังเช่นกัน',
    id: 'Beri tahu kami jika Anda menemukan bug atau kendala teknis. Saran untuk aplikasi ini juga kami tunggu.',
  },

  'settings.export_my_data': { en: 'Export My Data', th: 'ส่งออกข้อมูลของฉัน', id: 'Ekspor Data Saya' },
  'settings.export_description': {
    en: 'Export all your logged data in .CSV format. You can open the downloaded file in Google Sheets and Microsoft Excel.',
    th: 'ส่งออกข้อมูลทั้งหมดที่คุณบันทึกไว้เป็นไฟล์ .CSV เปิดได้ใน Google Sheets และ Microsoft Excel',
    id: 'Ekspor semua data yang Anda catat dalam format .CSV. File unduhan bisa dibuka di Google Sheets dan Microsoft Excel.',
  },
  'settings.export_as_csv': { en: 'Export as CSV', th: 'ส่งออกเป็น CSV', id: 'Ekspor sebagai CSV' },
  'settings.exporting': { en: 'Exporting...', th: 'กำลังส่งออก...', id: 'Mengekspor...' },
  'settings.export_success_title': { en: 'Export Successful', th: 'ส่งออกสำเร็จ', id: 'Ekspor Berhasil' },
  'settings.export_success_message': {
    en: 'Your data has been saved to Downloads/%{filename}',
    th: 'บันทึกข้อมูลของคุณไว้ที่ Downloads/%{filename} แล้ว',
    id: 'Data Anda sudah disimpan di Downloads/%{filename}',
  },
  'settings.export_failed_title': { en: 'Export Failed', th: 'ส่งออกไม่สำเร็จ', id: 'Ekspor Gagal' },
  'settings.export_failed_message': {
    en: 'Could not export your data. Please try again.',
    th: 'ส่งออกข้อมูลของคุณไม่ได้ กรุณาลองอีกครั้ง',
    id: 'Data Anda tidak dapat diekspor. Silakan coba lagi.',
  },

  'settings.danger_description': {
    en: 'Once you delete your data, there is no going back. Please be certain.',
    th: 'ลบข้อมูลแล้วจะเรียกคืนไม่ได้ โปรดแน่ใจก่อนลบ',
    id: 'Data yang sudah dihapus tidak bisa dikembalikan. Pastikan Anda yakin.',
  },
  'settings.delete_all_data_title': { en: 'Delete All Data', th: 'ลบข้อมูลทั้งหมด', id: 'Hapus Semua Data' },
  'settings.delete_all_data_message': {
    en: 'This will permanently delete ALL your period tracking data:\n\n• All period entries and predictions\n• All logged symptoms and notes\n• All discharge analysis photos and results\n• Your cycle history\n\nThis action cannot be undone.',
    th: 'ข้อมูลบันทึกรอบเดือนทั้งหมดของคุณจะถูกลบถาวร:\n\n• บันทึกประจำเดือนและการคาดการณ์ทั้งหมด\n• อาการและโน้ตทั้งหมดที่บันทึกไว้\n• รูปและผลวิเคราะห์ตกขาวทั้งหมด\n• ประวัติรอบเดือนของคุณ\n\nลบแล้วจะเรียกคืนไม่ได้',
    id: 'SEMUA data pelacakan haid Anda akan dihapus permanen:\n\n• Semua catatan haid dan prediksi\n• Semua gejala dan catatan yang ditulis\n• Semua foto dan hasil analisis keputihan\n• Riwayat siklus Anda\n\nTindakan ini tidak bisa dibatalkan.',
  },
  'settings.are_you_sure': { en: 'Are you absolutely sure?', th: 'แน่ใจจริง ๆ ใช่ไหม', id: 'Anda benar-benar yakin?' },
  'settings.are_you_sure_message': {
    en: 'This is your last chance to cancel. All your data will be permanently deleted.',
    th: 'นี่เป็นโอกาสสุดท้ายที่จะยกเลิก ข้อมูลทั้งหมดของคุณจะถูกลบถาวร',
    id: 'Ini kesempatan terakhir untuk membatalkan. Semua data Anda akan dihapus permanen.',
  },
  'settings.yes_delete_all': { en: 'Yes, Delete All', th: 'ใช่ ลบทั้งหมด', id: 'Ya, Hapus Semua' },
  'settings.data_deleted_successfully_title': {
    en: 'Data Deleted Successfully',
    th: 'ลบข้อมูลเรียบร้อยแล้ว',
    id: 'Data Berhasil Dihapus',
  },
  'settings.data_deleted_successfully_message': {
    en: 'Your period tracking data has been deleted:\n\n• %{entriesDeleted} entries deleted\n• %{dischargeAnalysesDeleted} discharge analyses deleted\n\nYou can now start fresh.',
    th: 'ลบข้อมูลบันทึกรอบเดือนของคุณแล้ว:\n\n• ลบบันทึก %{entriesDeleted} รายการ\n• ลบผลวิเคราะห์ตกขาว %{dischargeAnalysesDeleted} รายการ\n\nคุณเริ่มต้นใหม่ได้เลย',
    id: 'Data pelacakan haid Anda sudah dihapus:\n\n• %{entriesDeleted} catatan dihapus\n• %{dischargeAnalysesDeleted} analisis keputihan dihapus\n\nAnda bisa mulai dari awal.',
  },
  'settings.delete_failed_title': { en: 'Delete Failed', th: 'ลบไม่สำเร็จ', id: 'Gagal Menghapus' },
  'settings.delete_failed_message': {
    en: 'Could not delete your data:\n\n%{errorMessage}\n\nPlease try again or contact support.',
    th: 'ลบข้อมูลของคุณไม่ได้:\n\n%{errorMessage}\n\nกรุณาลองอีกครั้งหรือติดต่อเรา',
    id: 'Data Anda tidak dapat dihapus:\n\n%{errorMessage}\n\nSilakan coba lagi atau hubungi kami.',
  },
});

/**
 * Reopens the module of the table to add to its types. This has no effect at run time: the texts
 * themselves are handed over by the addSection call above, which runs when this module is first
 * loaded. The path has to name the same module as the import at the top. The file also has to keep
 * a top-level import or export, because without one TypeScript would read this block as the
 * declaration of a whole module and not as an addition to an existing one.
 */
declare module '@/base/texts/table' {
  // It has to be an interface, as interfaces of the same name merge, while a type alias called
  // TextTable would clash with the existing declaration. The body stays empty because the members
  // come from typeof texts: a key added to the table above joins the type without a second edit,
  // and a key removed there leaves it again. This is also why the result of addSection is kept in
  // a constant, which has no other use here.
  interface TextTable extends TextsOf<typeof texts> {}
}
