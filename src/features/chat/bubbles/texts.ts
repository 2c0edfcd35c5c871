import { addTexts, type TextsOf } from '@/base/texts/table';

const texts = addTexts({
  'buttons.pause_voice_message': { en: 'Pause voice message', th: 'หยุดข้อความเสียง', id: 'Jeda pesan suara' },
  'buttons.play_voice_message': { en: 'Play voice message', th: 'เล่นข้อความเสียง', id: 'Putar pesan suara' },
  'texts.chat_picture': { en: 'Chat image', th: 'รูปในแชท', id: 'Gambar di chat' },
  'texts.unknown_message_type': {
    en: '(Unknown message type)',
    th: '(ข้อความชนิดที่ไม่รู้จัก)',
    id: '(Jenis pesan tidak dikenal)',
  },
  'texts.unreadable_message': {
    en: 'Cannot read this message.',
    th: 'เปิดอ่านข้อความนี้ไม่ได้',
    id: 'Pesan ini tidak dapat dibaca.',
  },
});

declare module '@/base/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
