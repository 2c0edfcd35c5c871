/*
 * Registers texts of the product pages in English, Thai and Indonesian, from headings and buttons
 * to the opening words of a chat. Registration happens as a side effect when the module is loaded,
 * so it has to be imported before one of its texts is looked up. The returned value serves as the
 * source of the types below, which means that a new entry needs no second edit there.
 */
import { addTexts, type TextsOf } from '@/base/texts/table';

/**
 * The names in `%{…}` must be spelled alike in all three languages, but their order is free:
 * `prompts.ask_for_branch` has the branch first in English and the brand first in Thai. In
 * `prompts.ask_for_product` nothing separates `%{name}` from `%{price}`, so the price has to bring
 * its own space, and an empty one leaves no gap. A `\n` splits a label into two lines, in each
 * language at its own place. `texts.reviews` is a heading in `ReviewsAndQuestions` but follows a
 * number in `TotalScoreCard`, so its wording has to suit both.
 */
const texts = addTexts({
  'advantages.first_point.paragraph': {
    en: 'Every single service provider on Tavoro is screened and verified by us',
    th: 'ผู้ให้บริการทุกแห่งบน Tavoro ผ่านการคัดกรองและตรวจสอบจากเรา',
    id: 'Setiap penyedia layanan di Tavoro telah kami seleksi dan verifikasi',
  },
  'advantages.first_point.title': {
    en: 'Curated clinics and hospitals nationwide',
    th: 'คัดสรรคลินิกและโรงพยาบาลทั่วประเทศ',
    id: 'Klinik dan rumah sakit pilihan di seluruh negeri',
  },
  'advantages.fourth_point.paragraph': {
    en: 'Make use of our interest-free installments and never delay your health',
    th: 'ผ่อนชำระแบบไม่มีดอกเบี้ย ไม่ต้องเลื่อนการดูแลสุขภาพออกไป',
    id: 'Manfaatkan cicilan tanpa bunga dan jangan tunda kesehatan Anda',
  },
  'advantages.fourth_point.title': {
    en: 'You can afford more than you think',
    th: 'จ่ายสบายกว่าที่คิด',
    id: 'Lebih terjangkau dari yang Anda kira',
  },
  'advantages.header': { en: 'Why choose Tavoro?', th: 'ทำไมต้อง Tavoro', id: 'Mengapa Tavoro?' },
  'advantages.second_point.paragraph': {
    en: 'Shop smart with special offers available only on Tavoro',
    th: 'ช้อปอย่างคุ้มค่าด้วยข้อเสนอพิเศษที่มีเฉพาะบน Tavoro',
    id: 'Belanja cerdas dengan penawaran khusus yang hanya ada di Tavoro',
  },
  'advantages.second_point.title': {
    en: 'Save on services instantly',
    th: 'ประหยัดค่าบริการได้ทันที',
    id: 'Langsung hemat biaya layanan',
  },
  'advantages.third_point.paragraph': {
    en: 'Discover, compare, and shop from over 2,000 providers across the country',
    th: 'ค้นหา เปรียบเทียบ และซื้อจากผู้ให้บริการกว่า 2,000 แห่งทั่วประเทศ',
    id: 'Temukan, bandingkan, dan beli layanan dari lebih dari 2.000 penyedia di seluruh negeri',
  },
  'advantages.third_point.title': {
    en: 'Convenient and time-saving',
    th: 'สะดวกและประหยัดเวลา',
    id: 'Praktis dan hemat waktu',
  },
  'buttons.contact_admins': { en: 'Chat with Agent', th: 'แชทกับเจ้าหน้าที่', id: 'Chat dengan admin' },
  'buttons.contact_qx_care_team': { en: 'Contact VUduza team', th: 'ติดต่อทีม VUduza', id: 'Hubungi tim VUduza' },
  'buttons.customize_your_package': {
    en: 'Customize your package',
    th: 'ปรับแต่งแพ็กเกจ',
    id: 'Atur paket Anda',
  },
  'buttons.go_to_shopping_cart': { en: 'Go to your shopping cart', th: 'ไปที่ตะกร้า', id: 'Buka keranjang Anda' },
  'buttons.most_useful': { en: 'Relevance', th: 'มีประโยชน์ที่สุด', id: 'Paling membantu' },
  'buttons.newest': { en: 'Newest', th: 'ล่าสุด', id: 'Terbaru' },
  'buttons.pay_with_discount': { en: 'Pay with discount', th: 'จ่ายพร้อมรับส่วนลด', id: 'Bayar dengan diskon' },
  'buttons.view': { en: 'View', th: 'ดู', id: 'Lihat' },
  'freebie.days_left': { en: 'days left', th: 'วันเท่านั้น', id: 'hari lagi' },
  'freebie.free_gift': { en: 'Free gift', th: 'ของแถมฟรี', id: 'Hadiah gratis' },
  'freebie.only': { en: 'Only', th: 'เหลือเพียง', id: 'Hanya' },
  'freebie.read_terms_and_conditions': {
    en: '· Read terms and conditions',
    th: '· อ่านเงื่อนไข',
    id: '· Baca syarat dan ketentuan',
  },
  'inputs.enter_product_name': { en: 'Enter product name', th: 'พิมพ์ชื่อแพ็กเกจ', id: 'Ketik nama paket' },
  'inputs.question_form_placeholder': {
    en: 'Type your question here...',
    th: 'พิมพ์คำถามของคุณที่นี่...',
    id: 'Tulis pertanyaan Anda di sini...',
  },
  'linking.price': { en: 'Price: %{value}', th: 'ราคา: %{value}', id: 'Harga: %{value}' },
  'prompts.ask_for_branch': {
    en: 'I’d like to ask about the branch %{branch_name} of %{brand_name}',
    th: 'อยากสอบถามเกี่ยวกับ %{brand_name} สาขา %{branch_name}',
    id: 'Saya ingin bertanya tentang cabang %{branch_name} dari %{brand_name}',
  },
  'prompts.ask_for_brand': {
    en: 'I’d like to ask about brand %{name}',
    th: 'อยากสอบถามเกี่ยวกับแบรนด์ %{name}',
    id: 'Saya ingin bertanya tentang brand %{name}',
  },
  'prompts.ask_for_product': {
    en: 'I’d like to ask about product %{name}%{price} at %{brand}, please help',
    th: 'อยากสอบถามเกี่ยวกับ %{name}%{price} ที่ %{brand} ช่วยหน่อยได้ไหม',
    id: 'Saya ingin bertanya tentang %{name}%{price} di %{brand}, mohon dibantu',
  },
  'texts.about_brand': { en: 'About brand', th: 'เกี่ยวกับแบรนด์', id: 'Tentang brand' },

  'texts.accompaniment': {
    en: 'Professional\naccompaniment',
    th: 'มีผู้เชี่ยวชาญ\nดูแลใกล้ชิด',
    id: 'Pendampingan\nprofesional',
  },
  'texts.add_to_cart_first_and_select_branch_later': {
    en: 'Add to cart first, select a branch later',
    th: 'เพิ่มลงตะกร้าก่อน แล้วเลือกสาขาทีหลัง',
    id: 'Masukkan keranjang dulu, pilih cabang nanti',
  },
  'texts.address': { en: 'Address', th: 'ที่อยู่', id: 'Alamat' },
  'texts.admins_take_care': {
    en: 'Tavoro agents are online from 9 am to 1 am everyday',
    th: 'เจ้าหน้าที่ Tavoro พร้อมดูแลคุณทุกวัน 09:00–01:00 น.',
    id: 'Admin Tavoro siap membantu setiap hari pukul 09.00–01.00',
  },

  'texts.all_branches': { en: 'All branches', th: 'สาขาทั้งหมด', id: 'Semua cabang' },
  'texts.all_products': { en: 'All products', th: 'แพ็กเกจทั้งหมด', id: 'Semua paket' },

  'texts.articles': { en: 'Articles', th: 'บทความ', id: 'Artikel' },
  'texts.ask_everyone': { en: 'Frequently Asked Questions', th: 'คำถามที่พบบ่อย', id: 'Pertanyaan Umum' },
  'texts.ask_question': { en: 'Ask a Question', th: 'ถามคำถาม', id: 'Ajukan Pertanyaan' },
  'texts.at_a_glance': { en: 'At a Glance', th: 'สรุปสั้น ๆ', id: 'Sekilas' },
  'texts.available_locations': {
    en: 'Available at following locations',
    th: 'ให้บริการที่สาขาต่อไปนี้',
    id: 'Tersedia di cabang berikut',
  },
  'texts.business_hours': { en: 'Business hours', th: 'เวลาทำการ', id: 'Jam buka' },
  'texts.cash_payment': {
    en: 'Get details from our agent',
    th: 'สอบถามเจ้าหน้าที่',
    id: 'Tanya detail ke admin kami',
  },
  'texts.chat_with_admins': { en: 'Chat with Agent', th: 'แชทกับเจ้าหน้าที่', id: 'Chat dengan Admin' },
  'texts.check_out_this_package': {
    en: 'Check out this package at Tavoro',
    th: 'ดูแพ็กเกจนี้ที่ Tavoro',
    id: 'Lihat paket ini di Tavoro',
  },
  'texts.credit_card_payment': { en: 'Credit or debit card', th: 'บัตรเครดิตหรือเดบิต', id: 'Kartu kredit/debit' },
  'texts.details': { en: 'Details', th: 'รายละเอียด', id: 'Detail' },
  'texts.estimated_price_for_surgery': {
    en: 'Estimated price for this surgery',
    th: 'ค่าผ่าตัดโดยประมาณ',
    id: 'Perkiraan harga operasi ini',
  },
  'texts.installment_as_low': { en: 'Installments · As low as', th: 'ผ่อนชำระ · เริ่มต้นเพียง', id: 'Cicilan · Mulai dari' },
  'texts.media_gallery': { en: 'Media Gallery', th: 'รูปภาพและวิดีโอ', id: 'Galeri media' },
  'texts.nearest': { en: 'Nearest', th: 'ใกล้ที่สุด', id: 'Terdekat' },
  'texts.offline_payment_via_tavoro': {
    en: 'Offline payment via tavoro',
    th: 'จ่ายที่คลินิกผ่าน Tavoro',
    id: 'Bayar di tempat lewat Tavoro',
  },
  'texts.online_coupons': { en: 'Online coupons', th: 'คูปองออนไลน์', id: 'Kupon online' },
  'texts.online_payment': { en: 'Online Payment', th: 'ชำระเงินออนไลน์', id: 'Pembayaran online' },
  'texts.operating_room': { en: 'Vacant\noperating room', th: 'ห้องผ่าตัด\nพร้อมใช้งาน', id: 'Ruang operasi\ntersedia' },
  'texts.other_suggestions': {
    en: 'Products You May Like',
    th: 'แพ็กเกจอื่นที่คุณอาจสนใจ',
    id: 'Paket lain yang mungkin Anda suka',
  },
  'texts.out_of': { en: 'out of', th: 'เต็ม', id: 'dari' },
  'texts.packages': { en: 'Packages', th: 'แพ็กเกจ', id: 'Paket' },
  'texts.products_you_may_like': {
    en: 'Products You May Like',
    th: 'แพ็กเกจที่คุณอาจชอบ',
    id: 'Paket yang mungkin Anda suka',
  },
  'texts.qx_review': { en: 'Tavoro Reviews', th: 'รีวิวจาก Tavoro', id: 'Ulasan Tavoro' },
  'texts.rating_and_reviews': { en: 'Rating & reviews', th: 'คะแนนและรีวิว', id: 'Rating & ulasan' },

  'texts.reserve_doctors': { en: 'Reserve\nRenowned doctors', th: 'จองคิวแพทย์\nผู้มีชื่อเสียง', id: 'Pesan dokter\nternama' },
  'texts.reviews': { en: 'Reviews', th: 'รีวิว', id: 'Ulasan' },
  'texts.service_flow_title': { en: 'Service flow', th: 'ขั้นตอนการใช้บริการ', id: 'Alur layanan' },
  'texts.starting_at': { en: 'Starting at', th: 'เริ่มต้นที่', id: 'Mulai dari' },
  'texts.step': { en: 'Step', th: 'ขั้นตอนที่', id: 'Langkah' },

  'texts.want_to_buy_more': {
    en: 'Want to buy more services from the same branch?',
    th: 'ต้องการซื้อบริการอื่นจากสาขาเดียวกันไหม',
    id: 'Ingin beli layanan lain dari cabang yang sama?',
  },
  'texts.we_have_received_your_question': {
    en: 'We have received your question. Our agent will answer it as soon as possible',
    th: 'เราได้รับคำถามของคุณแล้ว เจ้าหน้าที่จะตอบโดยเร็วที่สุด',
    id: 'Pertanyaan Anda sudah kami terima. Admin kami akan menjawab secepatnya',
  },
});

/**
 * Adds to the existing module instead of declaring a new one, because this file has imports of its
 * own. The path has to lead to the module that holds `TextTable`. The block vanishes when
 * compiled: it makes the keys known to the type checker, but the texts themselves are there once
 * `addTexts` has run.
 */
declare module '@/base/texts/table' {
  // It has to be an interface, since a type alias can't be merged with the declarations in the
  // other `texts.ts` files. The body is empty because the members come from `typeof texts`: a key
  // that is removed above leaves this contribution as well. Some keys also come in from the tables
  // for questions and reviews, and TypeScript accepts that as long as their types are the same in
  // each.
  interface TextTable extends TextsOf<typeof texts> {}
}
