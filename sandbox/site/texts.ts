/*
 * Holds the wording of the website's fixed pages, keyed by the slug in their URL. All of it is
 * built once when the module loads, so `terms` and `privacy` must be defined before `sitePages`,
 * which reuses them. Some slugs share one page object, and the policies page is put together from
 * the paragraphs of both, so an edit to a shared text shows up under several addresses. A new
 * entry needs no route of its own, because the /c/ route looks slugs up here.
 */
import { type LocalText, text } from '../world/LocalText';

/**
 * The order of `paragraphs` is the order on the page, and each becomes one paragraph element
 * there. Since the record below is typed by plain string, the type checker does not warn about an
 * unknown slug; the reader has to test for it, as the /c/ route does.
 */
type SitePage = { title: LocalText; paragraphs: LocalText[] };

/**
 * Collects the arguments after the title into the list, so a page with one paragraph and a page
 * built by spreading other pages' paragraphs are written the same way. With a title alone, the
 * list is empty.
 */
const page = (title: LocalText, ...paragraphs: LocalText[]): SitePage => ({ title, paragraphs });

/**
 * Served under an English and an Indonesian slug, with the same object behind both. The first
 * paragraph has a special place: the policies page takes `slice(1)`, so it drops the text about
 * who sells and who holds the payment, and keeps the ones about validity and the doctor's
 * decision. A paragraph inserted at the top would therefore push the payment text into the
 * policies page. Each text gives its wording in English, Thai and Indonesian, in that order, so a
 * changed term such as the six months has to be changed in all three.
 */
const terms = page(
  text('Terms of service', 'ข้อกำหนดการใช้บริการ', 'Syarat dan ketentuan'),
  text(
    'You buy a treatment from a clinic. Tavoro takes the payment, keeps it until your visit and helps when something goes wrong.',
    'คุณซื้อบริการจากคลินิก โดย Tavoro รับชำระเงิน เก็บรักษาไว้จนถึงวันใช้บริการ และช่วยเหลือเมื่อมีปัญหา',
    'Anda membeli perawatan dari klinik. Tavoro menerima pembayaran, menyimpannya sampai kunjungan, dan membantu bila ada masalah.',
  ),
  text(
    'A package is valid for six months. Until the day before your appointment you may move it or ask for your money back.',
    'แพ็กเกจมีอายุ 6 เดือน เลื่อนนัดหรือขอคืนเงินได้จนถึงหนึ่งวันก่อนนัด',
    'Paket berlaku enam bulan. Sampai sehari sebelum janji, Anda boleh memindahkan jadwal atau meminta uang kembali.',
  ),
  text(
    'The doctor decides whether a treatment suits you. If it does not, you pay nothing.',
    'แพทย์เป็นผู้ประเมินความเหมาะสม หากไม่เหมาะสมคุณไม่ต้องเสียค่าใช้จ่าย',
    'Dokter menentukan apakah perawatan cocok. Bila tidak, Anda tidak membayar apa pun.',
  ),
);

/**
 * Also served under two slugs. The policies page takes both paragraphs, after the two it keeps
 * from `terms`, which makes four in all. Anything added here appears there as well, at the end.
 */
const privacy = page(
  text('Privacy', 'นโยบายความเป็นส่วนตัว', 'Kebijakan privasi'),
  text(
    'We keep your name, your number and what you bought. A clinic sees them only when you have an appointment there.',
    'เราเก็บชื่อ เบอร์โทร และรายการที่คุณซื้อ คลินิกจะเห็นเมื่อคุณมีนัดเท่านั้น',
    'Kami menyimpan nama, nomor, dan pembelian Anda. Klinik hanya melihatnya bila Anda punya janji di sana.',
  ),
  text(
    'What you tell the health assistant stays between you and it. Write to us, and we delete everything.',
    'สิ่งที่คุณคุยกับผู้ช่วยสุขภาพเป็นความลับ แจ้งเราเพื่อลบข้อมูลทั้งหมดได้ทุกเมื่อ',
    'Percakapan dengan asisten kesehatan tetap rahasia. Hubungi kami dan semuanya kami hapus.',
  ),
);

/** The pages of the shop's website that the app opens, by slug. */
export const sitePages: Record<string, SitePage> = {
  'tavoro-terms-of-service': terms,
  'syarat-dan-ketentuan-tavoro': terms,
  'privacy-policy-tavoro': privacy,
  'kebijakan-privasi-tavoro': privacy,
  policies: page(
    text('Our policies', 'นโยบายของเรา', 'Kebijakan kami'),
    ...terms.paragraphs.slice(1),
    ...privacy.paragraphs,
  ),
  reward: page(
    text('Rewards', 'สิทธิพิเศษ', 'Hadiah'),
    text(
      'Every visit earns a coupon for the next one. You find it in your wallet the day after.',
      'ทุกครั้งที่ใช้บริการรับคูปองสำหรับครั้งถัดไป ดูได้ในกระเป๋าคูปองวันถัดมา',
      'Setiap kunjungan memberi kupon untuk berikutnya. Lihat di dompet Anda keesokan harinya.',
    ),
  ),
  'about-us-tavoro': page(
    text('About Tavoro', 'เกี่ยวกับ Tavoro', 'Tentang Tavoro'),
    text(
      'Finding a good clinic should be as easy as finding a good restaurant. We compare prices, read the small print and visit every clinic before you do.',
      'การหาคลินิกดี ๆ ควรง่ายเหมือนหาร้านอาหารอร่อย เราเทียบราคา อ่านเงื่อนไข และไปดูคลินิกก่อนคุณ',
      'Mencari klinik yang baik seharusnya semudah mencari restoran enak. Kami membandingkan harga dan mengunjungi setiap klinik lebih dulu.',
    ),
  ),
  'tavoro-go-exclusion-list': page(
    text('What the discount does not cover', 'รายการที่ไม่ร่วมส่วนลด', 'Yang tidak termasuk diskon'),
    text(
      'Medicine, laboratory tests sent elsewhere, implants and lenses are billed at their full price.',
      'ค่ายา ค่าแล็บภายนอก วัสดุฝังในร่างกาย และเลนส์ คิดราคาเต็ม',
      'Obat, tes laboratorium luar, implan, dan lensa ditagih dengan harga penuh.',
    ),
  ),
  'merolin-terms': page(
    text('Terms of the pharmacy chat', 'ข้อกำหนดการปรึกษาเภสัชกร', 'Ketentuan chat apotek'),
    text(
      'Pellivo is a service of Merolin. Its pharmacists advise; they do not replace a doctor. In an emergency call 1669.',
      'Pellivo เป็นบริการของ Merolin เภสัชกรให้คำแนะนำแต่ไม่ทดแทนแพทย์ กรณีฉุกเฉินโทร 1669',
      'Pellivo adalah layanan Merolin. Apoteker memberi saran, bukan pengganti dokter. Keadaan darurat: 1669.',
    ),
  ),
  welcome: page(
    text('How it works', 'Tavoro ใช้งานอย่างไร', 'Cara kerjanya'),
    text(
      'Choose a treatment, pay, pick a day. The clinic confirms, and you show your order at the desk.',
      'เลือกบริการ ชำระเงิน เลือกวันนัด คลินิกยืนยัน แล้วแสดงคำสั่งซื้อที่เคาน์เตอร์',
      'Pilih perawatan, bayar, tentukan hari. Klinik mengonfirmasi, dan Anda menunjukkan pesanan di meja depan.',
    ),
  ),
  'how-we-choose-clinics': page(
    text('How Tavoro checks its clinics', 'เราเลือกคลินิกอย่างไร', 'Bagaimana Tavoro memilih klinik'),
    text(
      'A license that you can look up, doctors with names, and a visit by one of us who does not say who she is.',
      'มีใบอนุญาตตรวจสอบได้ มีชื่อแพทย์ชัดเจน และเราส่งคนไปใช้บริการจริงโดยไม่เปิดเผยตัว',
      'Izin yang bisa diperiksa, dokter dengan nama jelas, dan kunjungan diam-diam oleh salah satu dari kami.',
    ),
  ),
  'surgery-insurance': page(
    text('Surgery and insurance', 'ผ่าตัดกับประกันสุขภาพ', 'Operasi dan asuransi'),
    text(
      'Send us a picture of your policy. Within a day you know what your insurer pays and what is left.',
      'ส่งรูปกรมธรรม์มาให้เรา ภายใน 1 วันคุณจะทราบว่าประกันจ่ายเท่าไรและส่วนต่างเท่าไร',
      'Kirim foto polis Anda. Dalam sehari Anda tahu apa yang dibayar asuransi.',
    ),
  ),
  'yearly-check-up': page(
    text('Once a year', 'ปีละครั้ง', 'Setahun sekali'),
    text(
      'Blood pressure, sugar and fats tell most of the story. Everything else depends on your age and your family.',
      'ความดัน น้ำตาล และไขมันบอกได้เกือบทั้งหมด ที่เหลือขึ้นกับอายุและประวัติครอบครัว',
      'Tekanan darah, gula, dan lemak menceritakan sebagian besar. Selebihnya tergantung usia dan keluarga.',
    ),
  ),
};
