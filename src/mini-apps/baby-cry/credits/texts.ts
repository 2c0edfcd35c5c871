import { SHORT_URL_DOMAIN } from '@/base/config';
import { addSection, type TextsOf } from '@/base/texts/table';

/** A link is the same in every language. */
const inAll = (text: string) => ({ en: text, th: text, id: text });

const texts = addSection('baby_cry_analyzer', {
  'settings.title': { en: 'Your Credits', th: 'เครดิตของคุณ', id: 'Kredit Anda' },
  'settings.section_title': { en: '1 Credit = 1 Analysis', th: '1 เครดิต = วิเคราะห์ 1 ครั้ง', id: '1 Kredit = 1 Analisis' },
  'settings.credits_label': { en: 'Credits left', th: 'เครดิตคงเหลือ', id: 'Sisa kredit' },
  'settings.credits_used_today': {
    en: '%{count} used today',
    th: 'วันนี้ใช้ไป %{count}',
    id: '%{count} terpakai hari ini',
  },
  'settings.no_usage_today': { en: 'None used today', th: 'วันนี้ยังไม่ได้ใช้', id: 'Belum terpakai hari ini' },
  'settings.earn_credits_title': { en: 'Earn More Credits', th: 'รับเครดิตเพิ่ม', id: 'Dapatkan Kredit Lagi' },
  'settings.earn_credits_subtitle': {
    en: 'Earn 5 Credits for Each Friend Referred',
    th: 'ชวนเพื่อน 1 คน รับ 5 เครดิต',
    id: '5 Kredit untuk Setiap Teman yang Diajak',
  },
  'settings.earn_credits_description': {
    en: 'For every friend who installs the app through your link you get 5 credits, good for 5 recordings.',
    th: 'เมื่อเพื่อนติดตั้งแอปผ่านลิงก์ของคุณ คุณจะได้รับ 5 เครดิต ใช้วิเคราะห์เสียงได้ 5 ครั้ง',
    id: 'Setiap teman yang memasang aplikasi lewat tautan Anda memberi Anda 5 kredit, cukup untuk 5 rekaman.',
  },
  'settings.referral_link_placeholder': inAll(`${SHORT_URL_DOMAIN.replace(/^https?:\/\//, '')}/...`),
  'settings.tap_to_copy': { en: 'Tap the link to copy it', th: 'แตะที่ลิงก์เพื่อคัดลอก', id: 'Ketuk tautan untuk menyalin' },
  'settings.share': { en: 'Share the link', th: 'แชร์ลิงก์', id: 'Bagikan tautan' },
  'settings.info_text': {
    en: "Credits never expire and can be used anytime to analyze your baby's cries.",
    th: 'เครดิตไม่มีวันหมดอายุ ใช้วิเคราะห์เสียงร้องของลูกได้ทุกเมื่อ',
    id: 'Kredit tidak pernah hangus dan bisa dipakai kapan saja untuk menganalisis tangisan bayi Anda.',
  },
  'settings.referral_link_copied_title': { en: 'Success', th: 'สำเร็จ', id: 'Berhasil' },
  'settings.referral_link_copied_message': {
    en: 'Referral link copied to clipboard!',
    th: 'คัดลอกลิงก์ชวนเพื่อนแล้ว!',
    id: 'Tautan ajakan sudah disalin!',
  },
  'settings.default_referral_link': inAll(`${SHORT_URL_DOMAIN}/baby-cry`),
  'settings.share_message': {
    en: "Hi there! I ran out of credits to use in Tavoro's AI Baby Cry Analyzer mini app. You can help me earn more credits by just clicking on below link and installing the Tavoro app for free. Much appreciated and many thanks in advance!\n\nInstall Tavoro app for free here: {{link}}",
    th: 'สวัสดี! เครดิตสำหรับวิเคราะห์เสียงลูกร้องด้วย AI ในแอป Tavoro ของเราหมดแล้ว ช่วยเราได้ง่าย ๆ แค่กดลิงก์ด้านล่างแล้วติดตั้งแอป Tavoro ฟรี ขอบคุณมากนะ!\n\nติดตั้งแอป Tavoro ฟรีที่นี่: {{link}}',
    id: 'Hai! Kredit saya untuk menganalisis tangisan bayi dengan AI di aplikasi Tavoro sudah habis. Bantu saya mendapat kredit lagi dengan membuka tautan di bawah dan memasang aplikasi Tavoro secara gratis. Terima kasih banyak!\n\nPasang aplikasi Tavoro gratis di sini: {{link}}',
  },
});

declare module '@/base/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
