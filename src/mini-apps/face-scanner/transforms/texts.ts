import { addTexts, type TextsOf } from '@/base/texts/table';

const texts = addTexts({
  'face_skin_scanner.choose_different_photo': {
    en: 'Choose a Different Photo',
    th: 'เลือกรูปอื่น',
    id: 'Pilih Foto Lain',
  },
  'face_skin_scanner.done': { en: 'Done', th: 'เสร็จแล้ว', id: 'Selesai' },
});

declare module '@/base/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
