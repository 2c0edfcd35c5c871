import { addTexts, type TextsOf } from '@/base/texts/table';

const texts = addTexts({
  'inputs.report_problem_placeholder': {
    en: 'Describe the problem...',
    th: 'เล่าปัญหาที่พบ...',
    id: 'Ceritakan masalahnya...',
  },
  'pharmacy_chat.header': { en: 'Telepharmacy', th: 'ปรึกษาเภสัชกร', id: 'Telefarmasi' },
  'pharmacy_chat.sub_header': { en: 'Operated by Merolin', th: 'ให้บริการโดย Merolin', id: 'Dijalankan oleh Merolin' },
  'pharmacy_chat.title': {
    en: 'What services does this service offer?',
    th: 'บริการนี้ช่วยอะไรได้บ้าง',
    id: 'Apa saja yang ditawarkan layanan ini?',
  },
  'pharmacy_chat.list_info': {
    en: 'Connect with a pharmacist through Pellivo by MEROLIN. Tavoro provides access to this service.',
    th: 'คุยกับเภสัชกรผ่าน Pellivo by MEROLIN โดย Tavoro เป็นผู้เปิดช่องทางให้ใช้บริการ',
    id: 'Terhubung dengan apoteker lewat Pellivo by MEROLIN. Tavoro menyediakan akses ke layanan ini.',
  },
  'pharmacy_chat.point_1': {
    en: 'Ask about medications and health products',
    th: 'ถามเรื่องยาและผลิตภัณฑ์สุขภาพ',
    id: 'Tanya tentang obat dan produk kesehatan',
  },
  'pharmacy_chat.point_2': {
    en: 'Get an initial assessment and medication advice',
    th: 'ประเมินอาการเบื้องต้นและรับคำแนะนำการใช้ยา',
    id: 'Dapatkan penilaian awal dan saran obat',
  },
  'pharmacy_chat.point_3': {
    en: 'Pick up your medication or have it delivered',
    th: 'รับยาที่ร้านหรือให้จัดส่งถึงบ้าน',
    id: 'Ambil obat Anda atau minta diantar',
  },
  'pharmacy_chat.read_policy': {
    en: 'Read more details in this policy',
    th: 'อ่านรายละเอียดเพิ่มเติมในนโยบาย',
    id: 'Baca selengkapnya di kebijakan ini',
  },
  'pharmacy_chat.report_problem_btn': {
    en: 'Report a problem / Submit a request',
    th: 'แจ้งปัญหา / ส่งคำขอ',
    id: 'Lapor masalah / Kirim permintaan',
  },
  'texts.report_problem': { en: 'Report Problem', th: 'แจ้งปัญหา', id: 'Laporkan masalah' },
  'texts.we_have_received_your_feedback': {
    en: 'Thank you for your feedback!',
    th: 'ขอบคุณสำหรับความคิดเห็น!',
    id: 'Terima kasih atas masukan Anda!',
  },
});

declare module '@/base/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
