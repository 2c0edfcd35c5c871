import { addTexts, type TextsOf } from '@/base/texts/table';

const texts = addTexts({
  'buttons.confirm_and_select_branch': {
    en: 'Confirm and select the next branch',
    th: 'ยืนยันและเลือกสาขา',
    id: 'Konfirmasi dan pilih cabang',
  },
  'buttons.package_with_options_calculated_price': {
    en: '%{price} bath',
    th: '%{price} บาท',
    id: '%{price} baht',
  },
  'texts.additional_services': { en: 'Additional Services', th: 'บริการเสริม', id: 'Layanan tambahan' },
  'texts.main_service_and_addons': {
    en: 'The main service and any add-on services must be used by the same customer. Benefits cannot be transferred to another person.',
    th: 'บริการหลักและบริการเสริมต้องใช้โดยลูกค้าคนเดียวกัน ไม่สามารถโอนสิทธิ์ให้ผู้อื่นได้',
    id: 'Layanan utama dan tambahan harus dipakai oleh orang yang sama. Manfaat tidak dapat dialihkan ke orang lain.',
  },
  'texts.about_option': { en: 'About', th: 'เกี่ยวกับ', id: 'Tentang' },
  'texts.optional': { en: 'Choose the desired one', th: 'เลือกได้ตามต้องการ', id: 'Pilih sesuai keinginan' },
  'texts.required': { en: 'Required', th: 'จำเป็น', id: 'Wajib' },
  'texts.select_at_least': {
    en: 'Select at least %{number} option',
    th: 'เลือกอย่างน้อย %{number} รายการ',
    id: 'Pilih minimal %{number} pilihan',
  },
});

declare module '@/base/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
