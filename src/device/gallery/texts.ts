import { addTexts, type TextsOf } from '@/base/texts/table';

const texts = addTexts({
  'buttons.play_video': { en: 'Play video', th: 'เล่นวิดีโอ', id: 'Putar video' },
  'buttons.stop_video': { en: 'Stop video', th: 'หยุดวิดีโอ', id: 'Hentikan video' },
  'texts.accompaniment': {
    en: 'Professional\naccompaniment',
    th: 'มีผู้เชี่ยวชาญ\nดูแลใกล้ชิด',
    id: 'Pendampingan\nprofesional',
  },
  'texts.branch': { en: 'Branch', th: 'สาขา', id: 'Cabang' },
  'texts.media_gallery': { en: 'Media Gallery', th: 'รูปภาพและวิดีโอ', id: 'Galeri media' },
  'texts.operating_room': { en: 'Vacant\noperating room', th: 'ห้องผ่าตัด\nพร้อมใช้งาน', id: 'Ruang operasi\ntersedia' },
  'texts.package': { en: 'Package', th: 'แพ็กเกจ', id: 'Paket' },
  'texts.reserve_doctors': { en: 'Reserve\nRenowned doctors', th: 'จองคิวแพทย์\nผู้มีชื่อเสียง', id: 'Pesan dokter\nternama' },
  /** What reviewers filmed. */
  'texts.review': { en: 'Video', th: 'วิดีโอ', id: 'Video' },
});

declare module '@/base/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
