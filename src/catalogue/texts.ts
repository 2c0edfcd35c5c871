import { addTexts, type TextsOf } from '@/base/texts/table';

const texts = addTexts({
  'texts.left': { en: '%{number}% left', th: 'เหลือ %{number}%', id: 'Sisa %{number}%' },
  'texts.no_rating': { en: 'No Rating', th: 'ยังไม่มีคะแนน', id: 'Tanpa rating' },
  'texts.month': { en: 'month', th: 'เดือน', id: 'bulan' },
  'buttons.coupons': { en: 'Coupons', th: 'คูปอง', id: 'Kupon' },
  'texts.terms_conditions': { en: 'Terms & Conditions', th: 'ข้อกำหนดและเงื่อนไข', id: 'Syarat & Ketentuan' },
  'buttons.view_all_products': { en: 'View all', th: 'ดูทั้งหมด', id: 'Lihat semua' },
  'buttons.view_all': { en: 'View all', th: 'ดูทั้งหมด', id: 'Lihat semua' },
  'texts.total_price': { en: 'Total Price', th: 'ราคารวม', id: 'Total harga' },
  'texts.available_branches': { en: 'Available Branches', th: 'สาขาที่ให้บริการ', id: 'Cabang tersedia' },
  'buttons.cart': { en: 'Cart', th: 'ตะกร้า', id: 'Keranjang' },
  'texts.brand': { en: 'Brand', th: 'แบรนด์', id: 'Brand' },
  'texts.campaign': { en: 'Special Offer', th: 'ข้อเสนอพิเศษ', id: 'Promo spesial' },
  'texts.coupon': { en: '%{text} coupon', th: 'คูปอง %{text}', id: 'Kupon %{text}' },
  'texts.exclusive': { en: 'Exclusive', th: 'เฉพาะที่นี่', id: 'Eksklusif' },
  'texts.free': { en: 'Free', th: 'ฟรี', id: 'Gratis' },
  'texts.instead_of': { en: 'instead of %{price}', th: 'จากราคาปกติ %{price}', id: 'dari harga normal %{price}' },
  'texts.km': { en: 'km', th: 'กม.', id: 'km' },
  'texts.not_for_sale': { en: 'Not for sale', th: 'งดจำหน่าย', id: 'Tidak dijual' },
  'texts.offline_discount': {
    en: 'Pay at clinic via Tavoro to save more',
    th: 'จ่ายที่คลินิกผ่าน Tavoro ประหยัดกว่า',
    id: 'Bayar di klinik lewat Tavoro, lebih hemat',
  },
  'texts.one_price': { en: 'Special Price', th: 'ราคาพิเศษ', id: 'Harga spesial' },
  'texts.top_brand_list': {
    en: 'Top Brand List · No. %{position}',
    th: 'แบรนด์ยอดนิยม · อันดับ %{position}',
    id: 'Brand terpopuler · No. %{position}',
  },
  'texts.top_product_list': {
    en: 'Top Product List · No. %{position}',
    th: 'แพ็กเกจยอดนิยม · อันดับ %{position}',
    id: 'Paket populer · No. %{position}',
  },
  'texts.top_product_list_short': {
    en: 'Top Products No. %{position}',
    th: 'ยอดนิยมอันดับ %{position}',
    id: 'Terpopuler No. %{position}',
  },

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

  'texts.days': { en: 'days', th: 'วัน', id: 'hari' },
  'texts.ends_in': { en: 'Ends in', th: 'สิ้นสุดใน', id: 'Berakhir dalam' },
});

declare module '@/base/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
