import { addSection, type TextsOf } from '@/base/texts/table';

const texts = addSection('salon', {
  meters: { en: 'm', th: 'ม.', id: 'm' },

  title_line_1: { en: 'Take Care of', th: 'วันนี้ดูแล', id: 'Rawat' },
  title_line_2: { en: 'Yourself Today', th: 'ตัวเองกันเถอะ', id: 'Diri Anda Hari Ini' },
  subtitle: { en: 'Without Stressing Out Your Wallet.', th: 'สวยได้แบบสบายกระเป๋า', id: 'Tanpa membebani dompet Anda.' },
  process_steps: {
    en: 'Choose Service  •  Set Budget  •  Get Matched',
    th: 'เลือกบริการ  •  ตั้งงบ  •  รับดีลที่ใช่',
    id: 'Pilih layanan  •  Atur anggaran  •  Temukan yang cocok',
  },
  find_deals: { en: 'Find Deals', th: 'ค้นหาดีล', id: 'Cari penawaran' },
  searching_title_top: { en: 'Take a deep breath in.', th: 'หายใจเข้าลึก ๆ', id: 'Tarik napas dalam-dalam.' },
  searching_title_bottom: { en: 'Now let it out.', th: 'แล้วค่อย ๆ ผ่อนออก', id: 'Lalu embuskan perlahan.' },
  searching_text: {
    en: "Searching for a great '%{service}%{duration}' deal within %{radius} km from you.",
    th: 'กำลังหาดีล “%{service}%{duration}” ดี ๆ ในระยะ %{radius} กม. จากคุณ',
    id: 'Mencari penawaran ‘%{service}%{duration}’ terbaik dalam %{radius} km dari Anda.',
  },

  'categories.spa_massage': { en: 'Spa & Massage', th: 'สปาและนวด', id: 'Spa & Pijat' },
  'categories.nails': { en: 'Nails', th: 'ทำเล็บ', id: 'Kuku' },
  'categories.eyelash_eyebrow': { en: 'Eyelash & Eyebrow', th: 'ขนตาและคิ้ว', id: 'Bulu Mata & Alis' },
  'categories.hair_removal': { en: 'Hair Removal', th: 'กำจัดขน', id: 'Penghilangan Bulu' },

  'screens.select_service': {
    en: 'Select %{category} Service',
    th: 'เลือกบริการ%{category}',
    id: 'Pilih layanan %{category}',
  },
  'screens.select_duration': { en: 'Select Duration', th: 'เลือกระยะเวลา', id: 'Pilih durasi' },
  'screens.set_budget': { en: 'Set Your Budget', th: 'ตั้งงบของคุณ', id: 'Atur anggaran Anda' },
  'screens.deal_found': { en: 'Perfect Deal Found!', th: 'เจอดีลที่ใช่แล้ว!', id: 'Penawaran terbaik ditemukan!' },

  'labels.currency': { en: 'THB', th: 'บาท', id: 'THB' },
  'labels.duration_minutes': { en: '%{duration} minutes', th: '%{duration} นาที', id: '%{duration} menit' },
  'labels.in_minutes': { en: ' (%{duration} min)', th: ' (%{duration} นาที)', id: ' (%{duration} menit)' },
  'labels.median_price_in_area': {
    en: 'Median price in your area:',
    th: 'ราคากลางแถวนี้:',
    id: 'Harga rata-rata di sekitar Anda:',
  },
  'labels.no_deals_found': { en: 'No Deals Found', th: 'ไม่พบดีล', id: 'Penawaran tidak ditemukan' },
  'labels.working_hard': { en: 'Working hard for you...', th: 'กำลังหาให้อยู่...', id: 'Sedang mencarikan...' },

  'deal_found.address_copied': { en: 'Address Copied', th: 'คัดลอกที่อยู่แล้ว', id: 'Alamat disalin' },
  'deal_found.address_copied_message': {
    en: 'Copied address to your clipboard',
    th: 'นำไปวางในแอปอื่นได้เลย',
    id: 'Alamat sudah disalin ke papan klip',
  },
  'deal_found.checkout_walk_in': { en: 'Checkout & Walk-In', th: 'จ่ายแล้วไปใช้บริการเลย', id: 'Bayar & langsung datang' },
  'deal_found.closed': { en: 'Closed', th: 'ปิด', id: 'Tutup' },
  'deal_found.closed_opens_tomorrow': {
    en: 'Closed • Opens tomorrow %{openTime}',
    th: 'ปิดแล้ว • เปิดพรุ่งนี้ %{openTime}',
    id: 'Tutup • Buka besok %{openTime}',
  },
  'deal_found.find_another_one': { en: 'Find another one', th: 'หาดีลอื่น', id: 'Cari yang lain' },
  'deal_found.get_directions': {
    en: 'Get Directions in Google Maps',
    th: 'ดูเส้นทางใน Google Maps',
    id: 'Lihat rute di Google Maps',
  },
  'deal_found.market_price': { en: 'Market Price', th: 'ราคาทั่วไป', id: 'Harga pasar' },
  'deal_found.min_bike': { en: '%{minutes} min bike', th: 'ขี่รถ %{minutes} นาที', id: '%{minutes} mnt motor' },
  'deal_found.min_walk': { en: '%{minutes} min walk', th: 'เดิน %{minutes} นาที', id: '%{minutes} mnt jalan' },
  'deal_found.open_now_until': {
    en: 'Open now until %{closeTime}',
    th: 'เปิดอยู่ ถึง %{closeTime}',
    id: 'Buka sampai %{closeTime}',
  },
  'deal_found.opening_hours': { en: 'Opening Hours', th: 'เวลาเปิดทำการ', id: 'Jam buka' },
  'deal_found.opening_today_at': {
    en: 'Opening today at %{openTime}',
    th: 'วันนี้เปิด %{openTime}',
    id: 'Buka hari ini pukul %{openTime}',
  },
  'deal_found.people_bought': { en: '%{count} people bought', th: 'ซื้อแล้ว %{count} คน', id: '%{count} orang membeli' },
  'deal_found.stars_rating': { en: '%{rating} / 5.0 Stars', th: '%{rating} / 5.0 ดาว', id: '%{rating} / 5.0 bintang' },
  'deal_found.tavoro_price': { en: 'Tavoro Price', th: 'ราคา Tavoro', id: 'Harga Tavoro' },
  'deal_found.you_saved': { en: 'You Saved:', th: 'ประหยัดไป:', id: 'Anda hemat:' },

  'deal_found.days.monday': { en: 'Mon', th: 'จ.', id: 'Sen' },
  'deal_found.days.tuesday': { en: 'Tue', th: 'อ.', id: 'Sel' },
  'deal_found.days.wednesday': { en: 'Wed', th: 'พ.', id: 'Rab' },
  'deal_found.days.thursday': { en: 'Thu', th: 'พฤ.', id: 'Kam' },
  'deal_found.days.friday': { en: 'Fri', th: 'ศ.', id: 'Jum' },
  'deal_found.days.saturday': { en: 'Sat', th: 'ส.', id: 'Sab' },
  'deal_found.days.sunday': { en: 'Sun', th: 'อา.', id: 'Min' },

  'deal_found.coming_soon.title': {
    en: 'Thank You For\nYour Interest!',
    th: 'ขอบคุณ\nที่สนใจ!',
    id: 'Terima kasih\natas minat Anda!',
  },
  'deal_found.coming_soon.subtitle': {
    en: 'Tavoro Salons will be available\nnationwide starting June 1, 2026.',
    th: 'Tavoro Salons จะเปิดให้บริการ\nทั่วประเทศตั้งแต่ 1 มิถุนายน 2026',
    id: 'Tavoro Salons tersedia\ndi seluruh negeri mulai 1 Juni 2026.',
  },
  'deal_found.coming_soon.message': {
    en: 'We appreciate your patience and will let you know when we get closer to our launch date. As a thank you gesture, we will be sending you a 10% off first purchase promo code by launch date.',
    th: 'ขอบคุณที่รอ เราจะแจ้งให้ทราบเมื่อใกล้วันเปิดตัว พร้อมส่งโค้ดลด 10% สำหรับการซื้อครั้งแรกให้คุณ',
    id: 'Terima kasih sudah menunggu. Kami kabari menjelang peluncuran, dan kami kirimkan kode diskon 10% untuk pembelian pertama Anda.',
  },
  'deal_found.coming_soon.salon_owner_title': {
    en: 'For Salon Owners',
    th: 'สำหรับเจ้าของร้าน',
    id: 'Untuk pemilik salon',
  },
  // The link is inserted at the "*".
  'deal_found.coming_soon.salon_owner_text': {
    en: "Fill out * and we'll get you on Thailand's fastest-growing healthcare marketplace free of charge and at 0% commissions.",
    th: 'กรอก* แล้วนำร้านของคุณขึ้นมาร์เก็ตเพลสสุขภาพที่โตเร็วที่สุดในไทย ฟรี ไม่มีค่าคอมมิชชัน',
    id: 'Isi * dan salon Anda akan tampil di marketplace kesehatan yang tumbuh paling cepat di Thailand, gratis dan tanpa komisi.',
  },
  'deal_found.coming_soon.salon_owner_form_link': { en: 'this form', th: 'แบบฟอร์มนี้', id: 'formulir ini' },

  'services.aromatherapy_massage': { en: 'Aromatherapy Massage', th: 'นวดอโรมา', id: 'Pijat Aromaterapi' },
  'services.aromatherapy_massage_description': {
    en: 'A relaxing massage using essential oils to calm the mind, ease stress, and refresh your senses.',
    th: 'นวดผ่อนคลายด้วยน้ำมันหอมระเหย ช่วยให้ใจสงบ คลายเครียด และสดชื่น',
    id: 'Pijat rileks dengan minyak esensial untuk menenangkan pikiran dan menyegarkan tubuh.',
  },
  'services.thai_traditional_massage': {
    en: 'Thai Traditional Massage',
    th: 'นวดแผนไทย',
    id: 'Pijat Tradisional Thai',
  },
  'services.thai_traditional_massage_description': {
    en: 'Ancient healing technique combining acupressure, stretching, and energy work.',
    th: 'ศาสตร์โบราณที่รวมการกดจุด ยืดเส้น และปรับสมดุลร่างกาย',
    id: 'Teknik kuno yang memadukan totok, peregangan, dan kerja energi.',
  },
  'services.foot_massage': { en: 'Foot Massage', th: 'นวดเท้า', id: 'Pijat Kaki' },
  'services.foot_massage_description': {
    en: 'Reflexology treatment focusing on pressure points in your feet.',
    th: 'กดจุดสะท้อนที่ฝ่าเท้า',
    id: 'Refleksi pada titik-titik di telapak kaki.',
  },
  'services.oil_massage': { en: 'Oil Massage', th: 'นวดน้ำมัน', id: 'Pijat Minyak' },
  'services.oil_massage_description': {
    en: 'Smooth, flowing massage with warm oils to relieve muscle tension.',
    th: 'นวดลื่นไหลด้วยน้ำมันอุ่น คลายกล้ามเนื้อที่ตึง',
    id: 'Pijat lembut dengan minyak hangat untuk melemaskan otot.',
  },
  'services.body_scrub': { en: 'Body Scrub', th: 'ขัดผิว', id: 'Lulur' },
  'services.body_scrub_description': {
    en: 'Exfoliating treatment to remove dead skin cells and rejuvenate your skin.',
    th: 'ผลัดเซลล์ผิวเก่า เผยผิวใหม่ที่สดใส',
    id: 'Mengangkat sel kulit mati dan mencerahkan kulit.',
  },
  'services.head_back_shoulder_massage': {
    en: 'Head, Back & Shoulder Massage',
    th: 'นวดศีรษะ หลัง และบ่า',
    id: 'Pijat Kepala, Punggung & Bahu',
  },
  'services.head_back_shoulder_massage_description': {
    en: 'Targeted relief for upper body tension and stress.',
    th: 'คลายปวดตึงช่วงบนแบบตรงจุด',
    id: 'Meredakan tegang di tubuh bagian atas.',
  },
  'services.gel_nails': { en: 'Gel Nails', th: 'ทำเล็บเจล', id: 'Kuku Gel' },
  'services.gel_nails_description': {
    en: 'Long-lasting gel nail polish application',
    th: 'ทาสีเจลติดทนนาน',
    id: 'Cat kuku gel yang tahan lama',
  },
  'services.hand_foot_spa': { en: 'Hand & Foot Spa', th: 'สปามือและเท้า', id: 'Spa Tangan & Kaki' },
  'services.hand_foot_spa_description': {
    en: 'Luxurious spa treatment for hands and feet.',
    th: 'ปรนนิบัติมือและเท้าแบบสปา',
    id: 'Perawatan spa mewah untuk tangan dan kaki.',
  },
  'services.manicure_pedicure': { en: 'Manicure & Pedicure', th: 'ทำเล็บมือและเท้า', id: 'Manikur & Pedikur' },
  'services.manicure_pedicure_description': {
    en: 'Complete nail care for both hands and feet.',
    th: 'ดูแลเล็บครบทั้งมือและเท้า',
    id: 'Perawatan lengkap kuku tangan dan kaki.',
  },
  'services.gel_nail_extensions_removal': {
    en: 'Gel & Nail Extensions Removal',
    th: 'ถอดเจลและเล็บต่อ',
    id: 'Lepas Gel & Sambungan Kuku',
  },
  'services.gel_nail_extensions_removal_description': {
    en: 'Safe removal of gel polish and nail extensions.',
    th: 'ถอดสีเจลและเล็บต่ออย่างปลอดภัย',
    id: 'Melepas cat gel dan sambungan kuku dengan aman.',
  },
  'services.nail_extensions': {
    en: 'Nail Extensions (Overlays / Fill-in)',
    th: 'ต่อเล็บ (เคลือบ / เติมโคน)',
    id: 'Sambung Kuku (Overlay / Fill-in)',
  },
  'services.nail_extensions_description': {
    en: 'Professional nail extensions and maintenance.',
    th: 'ต่อและดูแลเล็บโดยมืออาชีพ',
    id: 'Sambung dan rawat kuku secara profesional.',
  },
  'services.nail_art': { en: 'Nail Paint / Nail Arts', th: 'เพนต์เล็บ', id: 'Cat Kuku / Nail Art' },
  'services.nail_art_description': {
    en: 'Creative nail designs and artistic decorations.',
    th: 'ออกแบบลายเล็บและตกแต่งตามใจ',
    id: 'Desain kuku kreatif dan hiasan artistik.',
  },
  'services.eyelash_extension_refill': {
    en: 'Eyelash Extension & Refill',
    th: 'ต่อและเติมขนตา',
    id: 'Sambung & Isi Ulang Bulu Mata',
  },
  'services.eyelash_extension_refill_description': {
    en: 'Professional eyelash extensions for fuller, longer lashes.',
    th: 'ต่อขนตาให้หนาและยาวขึ้น',
    id: 'Sambung bulu mata agar lebih lebat dan panjang.',
  },
  'services.eyelash_lifting_perming': {
    en: 'Eyelash Lifting & Perming',
    th: 'ลิฟต์และดัดขนตา',
    id: 'Lash Lift & Keriting',
  },
  'services.eyelash_lifting_perming_description': {
    en: 'Natural lash enhancement with lifting and curling.',
    th: 'ขนตางอนเป็นธรรมชาติ',
    id: 'Bulu mata lentik alami.',
  },
  'services.eyebrow_tattoo_touch_up': {
    en: 'Eyebrow Tattoo & Touch Up',
    th: 'สักคิ้วและเติมสี',
    id: 'Tato Alis & Touch Up',
  },
  'services.eyebrow_tattoo_touch_up_description': {
    en: 'Semi-permanent eyebrow enhancement and maintenance.',
    th: 'คิ้วสวยกึ่งถาวรพร้อมดูแลต่อเนื่อง',
    id: 'Alis semi permanen dan perawatannya.',
  },
  'services.eyebrow_lifting': {
    en: 'Eyebrow Lifting (Brow Lamination)',
    th: 'ลิฟต์คิ้ว (ลามิเนตคิ้ว)',
    id: 'Brow Lamination',
  },
  'services.eyebrow_lifting_description': {
    en: 'Eyebrow styling technique for fuller, defined brows.',
    th: 'จัดทรงคิ้วให้ดูหนาและคมชัด',
    id: 'Menata alis agar tampak lebih penuh dan rapi.',
  },
  'services.face_waxing': { en: 'Face Waxing', th: 'แว็กซ์หน้า', id: 'Waxing Wajah' },
  'services.face_waxing_description': {
    en: 'Gentle facial hair removal for smooth skin.',
    th: 'กำจัดขนบนใบหน้าอย่างอ่อนโยน',
    id: 'Menghilangkan bulu wajah dengan lembut.',
  },
  'services.leg_waxing': { en: 'Leg Waxing', th: 'แว็กซ์ขา', id: 'Waxing Kaki' },
  'services.leg_waxing_description': {
    en: 'Complete leg hair removal using wax',
    th: 'กำจัดขนขาทั้งหมดด้วยแว็กซ์',
    id: 'Menghilangkan seluruh bulu kaki dengan wax',
  },
  'services.arm_waxing': { en: 'Arm Waxing', th: 'แว็กซ์แขน', id: 'Waxing Lengan' },
  'services.arm_waxing_description': {
    en: 'Smooth, hair-free arms with professional waxing.',
    th: 'แขนเรียบเนียนไร้ขน',
    id: 'Lengan mulus tanpa bulu.',
  },
  'services.full_body_waxing': { en: 'Full Body Waxing', th: 'แว็กซ์ทั้งตัว', id: 'Waxing Seluruh Tubuh' },
  'services.full_body_waxing_description': {
    en: 'Comprehensive hair removal for your entire body.',
    th: 'กำจัดขนครบทั้งตัว',
    id: 'Menghilangkan bulu di seluruh tubuh.',
  },
  'services.brazilian_waxing': { en: 'Brazilian Waxing', th: 'บราซิลเลียนแว็กซ์', id: 'Brazilian Waxing' },
  'services.brazilian_waxing_description': {
    en: 'Professional intimate waxing service.',
    th: 'แว็กซ์จุดซ่อนเร้นโดยมืออาชีพ',
    id: 'Waxing area intim secara profesional.',
  },
  'services.underarm_waxing': { en: 'Underarm Waxing', th: 'แว็กซ์รักแร้', id: 'Waxing Ketiak' },
  'services.underarm_waxing_description': {
    en: 'Underarm hair removal treatment',
    th: 'กำจัดขนรักแร้',
    id: 'Menghilangkan bulu ketiak',
  },
});

declare module '@/base/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
