import { addTexts, type TextsOf } from '@/base/texts/table';

const texts = addTexts({
  'texts.ai_consultation_room': { en: 'AI Consultation Room', th: 'ห้องปรึกษา AI', id: 'Ruang Konsultasi AI' },
  'texts.health_store_services': { en: 'Health Store Services', th: 'บริการร้านสุขภาพ', id: 'Layanan Toko Kesehatan' },
  'texts.health_checkup': { en: 'Health Checkup', th: 'ตรวจสุขภาพ', id: 'Medical Check-up' },
  'texts.dental_cleaning': {
    en: 'Dental Cleaning & Whitening',
    th: 'ขูดหินปูนและฟอกสีฟัน',
    id: 'Scaling & Pemutihan Gigi',
  },
  'texts.vaccination': { en: 'Vaccination', th: 'ฉีดวัคซีน', id: 'Vaksinasi' },
  'buttons.consult': { en: 'Chat now', th: 'แชทเลย', id: 'Chat sekarang' },
});

declare module '@/base/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
