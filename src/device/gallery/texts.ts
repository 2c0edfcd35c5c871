import { addTexts, type TextsOf } from '@/base/texts/table';

const texts = addTexts({
  'buttons.play_video': { en: 'Play video', th: 'เล่นวิดีโอ', id: 'Putar video' },
  'buttons.stop_video': { en: 'Stop video', th: 'หยุดวิดีโอ', id: 'Hentikan video' },
  'texts.branch': { en: 'Branch', th: 'สาขา', id: 'Cabang' },
  'texts.package': { en: 'Package', th: 'แพ็กเกจ', id: 'Paket' },
  /** The name of the videos that reviewers have made. */
  'texts.review': { en: 'Video', th: 'วิดีโอ', id: 'Video' },
});

declare module '@/base/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
