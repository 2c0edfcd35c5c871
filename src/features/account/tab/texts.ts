import { addTexts, type TextsOf } from '@/base/texts/table';

const texts = addTexts({
  'buttons.about_tavoro': { en: 'About Tavoro', th: 'เกี่ยวกับ Tavoro', id: 'Tentang Tavoro' },
  'buttons.chat_with_qx_admins': { en: 'Chat with Agent', th: 'แชทกับเจ้าหน้าที่', id: 'Chat dengan admin' },
  'buttons.orders': { en: 'Orders', th: 'คำสั่งซื้อ', id: 'Pesanan' },
  'buttons.pay_offline_order': {
    en: 'Pay at clinic via Tavoro',
    th: 'จ่ายที่คลินิกผ่าน Tavoro',
    id: 'Bayar di klinik via Tavoro',
  },
  'buttons.privileges_and_rewards': {
    en: 'Privileges and rewards',
    th: 'สิทธิพิเศษและรางวัล',
    id: 'Keuntungan dan hadiah',
  },
  'buttons.rate_our_app': { en: 'Rate our app', th: 'ให้คะแนนแอป', id: 'Nilai aplikasi' },
  'texts.cash_back': { en: 'Cash back', th: 'เงินคืน', id: 'Cashback' },
  'texts.hi_user': { en: 'Hi %{name}!', th: 'สวัสดีคุณ %{name}', id: 'Hai %{name}!' },
  'texts.pharmacist_chat': { en: 'Pharmacist chat', th: 'แชทกับเภสัชกร', id: 'Chat apoteker' },
  'texts.recommendation': { en: 'Service Spotlight', th: 'บริการแนะนำ', id: 'Layanan pilihan' },
});

declare module '@/base/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
