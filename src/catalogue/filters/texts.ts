import { addTexts, type TextsOf } from '@/base/texts/table';

const texts = addTexts({
  'buttons.category': { en: 'Category', th: 'หมวดหมู่', id: 'Kategori' },
  'buttons.others': { en: 'Others', th: 'อื่น ๆ', id: 'Lainnya' },
  'buttons.reset': { en: 'Reset', th: 'รีเซ็ต', id: 'Reset' },
  'buttons.sort': { en: 'Sort', th: 'เรียงตาม', id: 'Urutkan' },
  'texts.branches': { en: 'Branches', th: 'สาขา', id: 'Cabang' },
  'texts.bts_or_mrt_stations': { en: 'BTS/MRT stations', th: 'สถานี BTS/MRT', id: 'Stasiun BTS/MRT' },
  'texts.districts_and_provinces': {
    en: 'Districts and provinces',
    th: 'เขตและจังหวัด',
    id: 'Kecamatan dan provinsi',
  },
  'texts.highest_price': { en: 'Highest price', th: 'ราคาสูงสุด', id: 'Harga tertinggi' },
  'texts.lower_than': { en: 'Lower than %{number}', th: 'ต่ำกว่า %{number}', id: 'Di bawah %{number}' },
  'texts.lowest_price': { en: 'Lowest price', th: 'ราคาต่ำสุด', id: 'Harga terendah' },
  'texts.price': { en: 'Price', th: 'ราคา', id: 'Harga' },
  'texts.review_scores': { en: 'Rating', th: 'คะแนนรีวิว', id: 'Rating' },
});

declare module '@/base/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
