import { addTexts, type TextsOf } from '@/base/texts/table';

const texts = addTexts({
  'texts.ai_consultation_room': { en: 'AI Consultation Room', th: 'ห้องปรึกษา AI', id: 'Ruang Konsultasi AI' },
  'texts.general_health': { en: 'General Health', th: 'สุขภาพทั่วไป', id: 'Kesehatan Umum' },
  'texts.women_sexual': { en: 'Women & Sexual Health', th: 'สุขภาพผู้หญิงและเพศ', id: 'Kesehatan Wanita & Seksual' },
  'texts.skin_health': { en: 'Skin Health', th: 'ผิวพรรณ', id: 'Kesehatan Kulit' },
  'texts.mental_wellness': { en: 'Mental Wellness', th: 'สุขภาพใจ', id: 'Kesehatan Mental' },
  'texts.nutrition_weight': { en: 'Nutrition & Weight', th: 'โภชนาการและน้ำหนัก', id: 'Gizi & Berat Badan' },
  'texts.pediatrics': { en: 'Pediatrics', th: 'สุขภาพเด็ก', id: 'Kesehatan Anak' },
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
