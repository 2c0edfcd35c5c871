/*
 * Holds the wording of the hairstyle try-on in English, Thai and Indonesian, including a name and
 * a short description for each of twenty styles. Loading the module passes the whole set to
 * addSection under face_skin_scanner, and the declaration at the end gives the same keys to the
 * type checker. hairstyle.ts builds the style keys from its list of values, so the link between a
 * style and its texts is the spelling of the key and nothing else. The remaining keys serve the
 * card, the waiting screen, the result and the share messages.
 */
import { addSection, type TextsOf } from '@/base/texts/table';
import { invitation } from '../../features/invitation';

/**
 * Used for both the card and the subtitle, which point to this one object, so an edit here changes
 * the two places together. Should they ever differ, one of them needs an object of its own.
 */
const SUBTITLE = {
  en: 'Try new hairstyles with AI',
  th: 'ลองทรงผมใหม่ด้วย AI',
  id: 'Coba gaya rambut baru dengan AI',
};

/**
 * Each style takes a pair of keys: for the value 'wolf_cut' they are hairstyle_wolf_cut, the name,
 * and hairstyle_wolf_cut_desc, the line that describes it. Adding or renaming a style means doing
 * both, with the same spelling as the value in HAIRSTYLES. The screen texts share the hairstyle_
 * prefix, so a style value such as 'title' or 'select' would land on a key that is already taken.
 * settings_hairstyle falls outside that prefix; hairstyle.ts uses it as the history title. Two
 * style names also caption the example pictures there, hairstyle_baby_bangs and
 * hairstyle_spiral_perm, so rewording either changes its caption as well.
 */
const texts = addSection('face_skin_scanner', {
  hairstyle: { en: 'Hairstyle Try-On', th: 'ลองทรงผม', id: 'Coba Gaya Rambut' },
  hairstyle_card: SUBTITLE,
  hairstyle_subtitle: SUBTITLE,
  settings_hairstyle: { en: 'Hairstyle', th: 'ทรงผม', id: 'Gaya Rambut' },
  hairstyle_share_message: invitation(
    'Check out my new AI hairstyle!\n\nTry new hairstyles for free.',
    'ดูทรงผมใหม่ของฉันจาก AI สิ!\n\nลองทรงผมใหม่ได้ฟรี',
    'Lihat gaya rambut baru saya dari AI!\n\nCoba gaya rambut baru gratis.',
  ),
  hairstyle_stored: { en: 'Style: {{choice}}', th: 'ทรง: {{choice}}', id: 'Gaya: {{choice}}' },
  hairstyle_in_history: { en: 'Hairstyle try-on', th: 'ลองทรงผม', id: 'Coba gaya rambut' },
  loading_styling_hair: { en: 'Styling Your Hair', th: 'กำลังทำผม', id: 'Menata Rambut' },
  loading_new_style: { en: 'New Style', th: 'ทรงใหม่', id: 'Gaya Baru' },
  loading_applying_hairstyle: { en: 'Cutting and combing...', th: 'กำลังตัดและหวี...', id: 'Memotong dan menyisir...' },
  loading_blending: { en: 'Letting it fall into place...', th: 'กำลังจัดทรงให้เข้าที่...', id: 'Menata rambut...' },

  hairstyle_title: {
    en: 'A New Haircut, Without Scissors',
    th: 'ลองทรงใหม่โดยไม่ต้องตัด',
    id: 'Potongan Baru Tanpa Gunting',
  },
  hairstyle_select: { en: 'Choose a Hairstyle', th: 'เลือกทรงผม', id: 'Pilih Gaya Rambut' },
  hairstyle_lob: { en: 'Lob', th: 'ล็อบ', id: 'Lob' },
  hairstyle_lob_desc: { en: 'To the shoulders', th: 'ยาวประบ่า', id: 'Sebahu' },
  hairstyle_bob: { en: 'Bob', th: 'บ๊อบ', id: 'Bob' },
  hairstyle_bob_desc: { en: 'Short and neat', th: 'สั้นเรียบร้อย', id: 'Pendek dan rapi' },
  hairstyle_layer_cut: { en: 'Layer Cut', th: 'ผมสไลด์', id: 'Potongan Layer' },
  hairstyle_layer_cut_desc: { en: 'Layers with movement', th: 'สไลด์มีน้ำหนัก', id: 'Berlapis dan luwes' },
  hairstyle_curtain_bangs: { en: 'Curtain Bangs', th: 'หน้าม้าม่าน', id: 'Poni Tirai' },
  hairstyle_curtain_bangs_desc: { en: 'Parted in the middle', th: 'แสกกลางเปิดหน้า', id: 'Terbelah di tengah' },
  hairstyle_soft_wave: { en: 'Soft Wave', th: 'ลอนอ่อน', id: 'Gelombang Lembut' },
  hairstyle_soft_wave_desc: { en: 'Loose, easy waves', th: 'ลอนหลวมธรรมชาติ', id: 'Gelombang longgar' },
  hairstyle_straight_long: { en: 'Long & Straight', th: 'ยาวตรง', id: 'Panjang Lurus' },
  hairstyle_straight_long_desc: { en: 'Smooth to the ends', th: 'ตรงเรียบถึงปลาย', id: 'Lurus hingga ujung' },
  hairstyle_ponytail: { en: 'Ponytail', th: 'หางม้า', id: 'Ekor Kuda' },
  hairstyle_ponytail_desc: { en: 'High and lively', th: 'รวบสูงสดใส', id: 'Tinggi dan lincah' },
  hairstyle_korean_perm: { en: 'Korean Perm', th: 'ดัดเกาหลี', id: 'Keriting Korea' },
  hairstyle_korean_perm_desc: { en: 'Soft, full curls', th: 'ลอนนุ่มมีวอลุ่ม', id: 'Ikal lembut dan penuh' },
  hairstyle_wolf_cut: { en: 'Wolf Cut', th: 'วูล์ฟคัต', id: 'Wolf Cut' },
  hairstyle_wolf_cut_desc: { en: 'Wild layers', th: 'สไลด์แบบเซอร์', id: 'Lapisan liar' },
  hairstyle_messy_bun: { en: 'Messy Bun', th: 'มวยยุ่ง', id: 'Sanggul Santai' },
  hairstyle_messy_bun_desc: { en: 'Up in a minute', th: 'เกล้าง่าย ๆ', id: 'Siap dalam semenit' },
  hairstyle_half_up: { en: 'Half Up', th: 'มัดครึ่งหัว', id: 'Setengah Ikat' },
  hairstyle_half_up_desc: { en: 'Half tied, half loose', th: 'มัดครึ่งปล่อยครึ่ง', id: 'Separuh terikat' },
  hairstyle_pixie_cut: { en: 'Pixie Cut', th: 'พิกซี', id: 'Pixie' },
  hairstyle_pixie_cut_desc: { en: 'Very short and light', th: 'สั้นมาก คล่องตัว', id: 'Sangat pendek dan ringan' },
  hairstyle_side_part: { en: 'Side Part', th: 'แสกข้าง', id: 'Belah Samping' },
  hairstyle_side_part_desc: { en: 'Parted to one side', th: 'แสกข้างเดียว', id: 'Terbelah ke satu sisi' },
  hairstyle_blunt_cut: { en: 'Blunt Cut', th: 'ตัดตรง', id: 'Potongan Rata' },
  hairstyle_blunt_cut_desc: { en: 'One straight line', th: 'ปลายตัดเท่ากัน', id: 'Satu garis lurus' },
  hairstyle_shag: { en: 'Shag', th: 'แชก', id: 'Shag' },
  hairstyle_shag_desc: { en: 'Choppy and relaxed', th: 'ซอยปลายแบบสบาย ๆ', id: 'Acak dan santai' },
  hairstyle_feather_cut: { en: 'Feather Cut', th: 'ซอยขนนก', id: 'Potongan Bulu' },
  hairstyle_feather_cut_desc: { en: 'Light, swept ends', th: 'ปลายเบาปัดออก', id: 'Ujung ringan tersapu' },
  hairstyle_braids: { en: 'Braids', th: 'ถักเปีย', id: 'Kepang' },
  hairstyle_braids_desc: { en: 'Woven and tidy', th: 'ถักเรียบร้อย', id: 'Terjalin rapi' },
  hairstyle_spiral_perm: { en: 'Spiral Perm', th: 'ดัดเกลียว', id: 'Keriting Spiral' },
  hairstyle_spiral_perm_desc: { en: 'Tight, springy curls', th: 'เกลียวแน่นเด้ง', id: 'Ikal rapat memantul' },
  hairstyle_hime_cut: { en: 'Hime Cut', th: 'ฮิเมะ', id: 'Hime Cut' },
  hairstyle_hime_cut_desc: { en: 'Straight, with short sides', th: 'ตรงยาว ข้างแก้มสั้น', id: 'Lurus dengan sisi pendek' },
  hairstyle_baby_bangs: { en: 'Baby Bangs', th: 'หน้าม้าเต่อ', id: 'Poni Pendek' },
  hairstyle_baby_bangs_desc: { en: 'A very short fringe', th: 'หน้าม้าสั้นเหนือคิ้ว', id: 'Poni sangat pendek' },

  hairstyle_generate: { en: 'Try It On', th: 'ลองทรงนี้', id: 'Coba Sekarang' },
  hairstyle_try_another: { en: 'Try Another Hairstyle', th: 'ลองทรงอื่น', id: 'Coba Gaya Lain' },
  hairstyle_generation_failed: { en: 'The Hair Stayed as It Was', th: 'เปลี่ยนทรงผมไม่สำเร็จ', id: 'Rambut Belum Berubah' },
  hairstyle_saved_message: {
    en: 'Your new hairstyle is in your photo gallery.',
    th: 'บันทึกทรงผมใหม่ไว้ในคลังภาพแล้ว',
    id: 'Gaya rambut baru Anda sudah ada di galeri.',
  },
  hairstyle_feature_share_message: invitation(
    'Try new hairstyles with AI!',
    'ลองทรงผมใหม่ด้วย AI!',
    'Coba gaya rambut baru dengan AI!',
  ),
  hairstyle_success_badge: {
    en: 'Your new hair: %{style}!',
    th: 'ทรงใหม่ของคุณ: %{style}!',
    id: 'Rambut baru Anda: %{style}!',
  },
});

/**
 * This is compile-time only: the keys become known to the type checker, while the strings
 * themselves exist once the addSection call above has run. Code that shows them therefore depends
 * on this module having been loaded, which the types alone don't ensure.
 */
declare module '@/base/texts/table' {
  // With twenty pairs of style keys, deriving the members from texts spares a second list that
  // would have to be kept equal by hand.
  interface TextTable extends TextsOf<typeof texts> {}
}
