import { addTexts, type TextsOf } from '@/base/texts/table';

const texts = addTexts({
  'texts.recent_search': { en: 'Recent searches', th: 'ค้นหาล่าสุด', id: 'Pencarian terakhir' },
  'texts.search_discovery': { en: 'Popular searches', th: 'คำค้นยอดนิยม', id: 'Pencarian populer' },
  'texts.top_brands': { en: 'Top Brands', th: 'แบรนด์ยอดนิยม', id: 'Brand Terlaris' },
  'texts.top_products': { en: 'Top Products', th: 'แพ็กเกจขายดี', id: 'Produk Terlaris' },
});

declare module '@/base/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
