import { addTexts, type TextsOf } from '@/base/texts/table';

const texts = addTexts({
  'buttons.walk_in_payment': { en: 'Pay at a branch', th: 'จ่ายที่คลินิก', id: 'Bayar di cabang' },
  // The shop names this card in Thai only.
  'salon.homepage_category_name': { en: 'เสริมสวยตามงบ', th: 'เสริมสวยตามงบ', id: 'เสริมสวยตามงบ' },
  'buttons.offline': { en: 'Offline', th: 'ลด', id: 'Di tempat' },
  // In Thai the word before the amount already means “less”.
  'texts.amount_off': { en: '-%{amount}', th: '%{amount}', id: '-%{amount}' },

  'texts.ai_health_prevention': {
    en: 'Free AI Health Tools',
    th: 'เครื่องมือสุขภาพ AI ใช้ฟรี',
    id: 'Alat kesehatan AI gratis',
  },
  'texts.ruvo_chat_welcome_message': {
    en: 'Ask Ruvo AI Health Assistant – 24/7 & Free',
    th: 'ถาม Ruvo AI ผู้ช่วยสุขภาพ ได้ฟรี 24 ชม.',
    id: 'Tanya Ruvo, asisten kesehatan AI – gratis 24 jam',
  },

  'texts.ai_powered_health_protection': {
    en: 'AI-powered health protection',
    th: 'ดูแลสุขภาพด้วย AI',
    id: 'Jaga kesehatan dengan AI',
  },

  'texts.start_taking_care_about_yourself': {
    en: 'Start taking care of\nyour health with',
    th: 'เริ่มดูแลสุขภาพ\nของคุณไปกับ',
    id: 'Mulai jaga kesehatan\nAnda dengan',
  },
  'texts.ai_health_protection': { en: 'AI Health Protection', th: 'ดูแลสุขภาพด้วย AI', id: 'Penjaga Kesehatan AI' },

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

  'texts.flash_deals': { en: 'Flash Deals', th: 'แฟลชดีล', id: 'Flash Deals' },
  'texts.health': { en: 'Health & Wellness', th: 'สุขภาพดีทุกวัน', id: 'Sehat & Bugar' },
  'texts.beauty': { en: 'Look Good, Your Way', th: 'สวยในแบบคุณ', id: 'Cantik dengan Cara Anda' },
  'texts.dental': { en: 'Dental Care', th: 'ดูแลฟัน', id: 'Perawatan Gigi' },
  'texts.brand_spotlight': { en: 'Brand Spotlight', th: 'แบรนด์แนะนำ', id: 'Brand Pilihan' },
  'texts.qx_care_surgeries': { en: 'VUduza Surgeries', th: 'ผ่าตัดกับ VUduza', id: 'Operasi VUduza' },
  'buttons.learn_more': { en: 'Learn more', th: 'ดูเพิ่มเติม', id: 'Selengkapnya' },
  'buttons.talk_to_admin': { en: 'Talk to Agent', th: 'คุยกับเจ้าหน้าที่', id: 'Bicara dengan Admin' },

  'texts.now_launching': { en: 'Now launching', th: 'กำลังเปิด', id: 'Sedang membuka' },
  'texts.skip_in': { en: 'Skip in %{value} sec', th: 'ข้ามใน %{value} วิ', id: 'Lewati dalam %{value} dtk' },

  'texts.all_hospitals_and_clinics': {
    en: 'All Hospitals & Clinics',
    th: 'โรงพยาบาลและคลินิกทั้งหมด',
    id: 'Semua RS & Klinik',
  },
  'prompts.ask_for_categories': {
    en: 'Ask for information about various categories.',
    th: 'อยากทราบข้อมูลเกี่ยวกับหมวดหมู่ต่าง ๆ',
    id: 'Saya ingin tahu tentang berbagai kategori.',
  },

  'prompts.ask_for_highlights': {
    en: 'Ask for details about various campaigns.',
    th: 'อยากทราบรายละเอียดแคมเปญต่าง ๆ',
    id: 'Saya ingin tahu lebih lanjut tentang berbagai promo.',
  },

  'buttons.view_more_information': { en: 'View more information', th: 'ดูข้อมูลเพิ่มเติม', id: 'Info selengkapnya' },
  'prompts.ask_for_highlight': {
    en: 'I’d like to ask about campaign %{name}, please help me',
    th: 'อยากสอบถามเกี่ยวกับแคมเปญ %{name} ช่วยหน่อยได้ไหม',
    id: 'Saya ingin bertanya tentang promo %{name}, mohon dibantu',
  },
});

declare module '@/base/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
