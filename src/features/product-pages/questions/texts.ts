/*
 * Registers the texts about questions, articles and the chat in English, Thai and Indonesian when
 * the module is loaded, and adds their keys to the type of the shared table.
 */
import { addTexts, type TextsOf } from '@/base/texts/table';

/**
 * These keys also stand in `product-pages/texts.ts` in the same words, so a new wording has to go
 * into both.
 */
const texts = addTexts({
  'texts.articles': { en: 'Articles', th: 'บทความ', id: 'Artikel' },
  'texts.ask_everyone': { en: 'Frequently Asked Questions', th: 'คำถามที่พบบ่อย', id: 'Pertanyaan Umum' },
  'texts.ask_question': { en: 'Ask a Question', th: 'ถามคำถาม', id: 'Ajukan Pertanyaan' },
  'inputs.question_form_placeholder': {
    en: 'Type your question here...',
    th: 'พิมพ์คำถามของคุณที่นี่...',
    id: 'Tulis pertanyaan Anda di sini...',
  },
  'texts.we_have_received_your_question': {
    en: 'We have received your question. Our agent will answer it as soon as possible',
    th: 'เราได้รับคำถามของคุณแล้ว เจ้าหน้าที่จะตอบโดยเร็วที่สุด',
    id: 'Pertanyaan Anda sudah kami terima. Admin kami akan menjawab secepatnya',
  },
  'texts.chat_with_admins': { en: 'Chat with Agent', th: 'แชทกับเจ้าหน้าที่', id: 'Chat dengan Admin' },
  'texts.admins_take_care': {
    en: 'Tavoro agents are online from 9 am to 1 am everyday',
    th: 'เจ้าหน้าที่ Tavoro พร้อมดูแลคุณทุกวัน 09:00–01:00 น.',
    id: 'Admin Tavoro siap membantu setiap hari pukul 09.00–01.00',
  },
});

declare module '@/base/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
