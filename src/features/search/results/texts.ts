/*
 * Adds the search results texts in English, Thai and Indonesian and makes their keys known to the
 * shared text table's type. A caller fills %{name} by passing a value called name.
 */
import { addTexts, type TextsOf } from '@/base/texts/table';

const texts = addTexts({
  'buttons.branches': { en: 'Branches', th: 'สาขา', id: 'Cabang' },
  'buttons.product': { en: 'Products', th: 'แพ็กเกจ', id: 'Produk' },
  'prompts.ask_for_search': {
    en: 'I’m searching for %{name}. Can you tell me more about it?',
    th: 'กำลังหาข้อมูลเรื่อง %{name} ช่วยแนะนำหน่อยได้ไหม',
    id: 'Saya sedang mencari %{name}. Bisa ceritakan lebih lanjut?',
  },
  'texts.search_results': { en: 'Search results', th: 'ผลการค้นหา', id: 'Hasil pencarian' },
});

declare module '@/base/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
