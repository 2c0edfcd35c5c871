/*
 * Registers the words of the wedding transform in English, Thai and Indonesian in the
 * `face_skin_scanner` section, and makes their keys known to the type of the text table.
 * `addSection` does its work when the module loads, so the module has to be imported before a
 * screen asks for these words. Besides the words for each step of the flow, it names the styles
 * twice: once alone, for the tiles, and once joined with a role, for the finished picture.
 */
import { addSection, type TextsOf } from '@/base/texts/table';
import { invitation } from '../../features/invitation';

/**
 * A new style needs four entries, because the config builds their keys from its name: for 'korean'
 * these are `bridal_style_korean`, `bridal_style_korean_desc`, `bridal_bride_korean` and
 * `bridal_groom_korean`. The last two must match the choice string exactly. With "groom_korean"
 * the config looks up `bridal_groom_korean`, which is "Korean Groom" in English, and the result
 * screen puts it in the place of `%{style}`: "Your look: Korean Groom!". The joined names are
 * written out in full since the word order differs by language: Thai and Indonesian put the role
 * first.
 */
const texts = addSection('face_skin_scanner', {
  bridal_transform: { en: 'Pernikahan', th: 'ชุดแต่งงาน', id: 'Pernikahan' },
  bridal_transform_card: {
    en: 'See yourself as bride or groom',
    th: 'ดูตัวเองในลุคเจ้าสาวหรือเจ้าบ่าว',
    id: 'Lihat diri Anda sebagai pengantin',
  },
  settings_bridal_transform: { en: 'Wedding', th: 'ชุดแต่งงาน', id: 'Pernikahan' },
  bridal_transform_share_message: invitation(
    'Check out my AI bridal transformation!\n\nSee your wedding look for free.',
    'ดูฉันในลุคแต่งงานจาก AI สิ!\n\nดูลุคแต่งงานของคุณได้ฟรี',
    'Lihat penampilan pengantin saya dengan AI!\n\nLihat gaya pernikahan Anda gratis.',
  ),
  bridal_transform_in_history: { en: 'Pernikahan transformation', th: 'ลุคแต่งงาน', id: 'Perubahan pernikahan' },
  loading_creating_bridal: { en: 'Dressing You Up', th: 'กำลังแต่งชุดให้คุณ', id: 'Mendandani Anda' },
  loading_bridal: { en: 'Wedding Look', th: 'ลุคแต่งงาน', id: 'Pengantin' },
  loading_applying_bridal: { en: 'Choosing the outfit...', th: 'กำลังเลือกชุด...', id: 'Memilih busana...' },
  loading_adding_elegant: {
    en: 'Adding flowers and light...',
    th: 'กำลังเติมดอกไม้และแสง...',
    id: 'Menambahkan bunga dan cahaya...',
  },

  bridal_transform_title: { en: 'Your Wedding Look', th: 'ลุคแต่งงานของคุณ', id: 'Penampilan Pernikahan Anda' },
  bridal_transform_subtitle: {
    en: 'Add a photo and try on what you may wear that day',
    th: 'เพิ่มรูป แล้วลองชุดของวันสำคัญ',
    id: 'Tambahkan foto dan coba busana hari itu',
  },
  bridal_transform_select: { en: 'Choose a Style', th: 'เลือกสไตล์', id: 'Pilih Gaya' },
  bridal_transform_bride: { en: 'Bride', th: 'เจ้าสาว', id: 'Pengantin Wanita' },
  bridal_transform_groom: { en: 'Groom', th: 'เจ้าบ่าว', id: 'Pengantin Pria' },
  bridal_style_thai: { en: 'Thai', th: 'ไทย', id: 'Thailand' },
  bridal_style_thai_desc: { en: 'Silk and gold', th: 'ผ้าไหมกับทอง', id: 'Sutra dan emas' },
  bridal_style_western: { en: 'Western', th: 'ตะวันตก', id: 'Barat' },
  bridal_style_western_desc: { en: 'White and classic', th: 'ขาวคลาสสิก', id: 'Putih dan klasik' },
  bridal_style_korean: { en: 'Korean', th: 'เกาหลี', id: 'Korea' },
  bridal_style_korean_desc: { en: 'Light and simple', th: 'เรียบเบาสบาย', id: 'Ringan dan sederhana' },
  bridal_style_beach: { en: 'Beach', th: 'ริมทะเล', id: 'Pantai' },
  bridal_style_beach_desc: { en: 'Bare feet and sea air', th: 'เท้าเปล่ากับลมทะเล', id: 'Tanpa alas kaki di tepi laut' },
  bridal_style_chinese: { en: 'Chinese', th: 'จีน', id: 'Tionghoa' },
  bridal_style_chinese_desc: { en: 'Red and festive', th: 'แดงมงคล', id: 'Merah dan meriah' },
  bridal_style_glamorous: { en: 'Glamorous', th: 'หรูหรา', id: 'Glamor' },
  bridal_style_glamorous_desc: { en: 'Sparkle all over', th: 'ระยิบระยับทั้งงาน', id: 'Berkilau seluruhnya' },
  bridal_bride_thai: { en: 'Thai Bride', th: 'เจ้าสาวสไตล์ไทย', id: 'Pengantin Wanita Thailand' },
  bridal_bride_western: { en: 'Western Bride', th: 'เจ้าสาวสไตล์ตะวันตก', id: 'Pengantin Wanita Barat' },
  bridal_bride_korean: { en: 'Korean Bride', th: 'เจ้าสาวสไตล์เกาหลี', id: 'Pengantin Wanita Korea' },
  bridal_bride_beach: { en: 'Beach Bride', th: 'เจ้าสาวสไตล์ริมทะเล', id: 'Pengantin Wanita Pantai' },
  bridal_bride_chinese: { en: 'Chinese Bride', th: 'เจ้าสาวสไตล์จีน', id: 'Pengantin Wanita Tionghoa' },
  bridal_bride_glamorous: { en: 'Glamorous Bride', th: 'เจ้าสาวสไตล์หรูหรา', id: 'Pengantin Wanita Glamor' },
  bridal_groom_thai: { en: 'Thai Groom', th: 'เจ้าบ่าวสไตล์ไทย', id: 'Pengantin Pria Thailand' },
  bridal_groom_western: { en: 'Western Groom', th: 'เจ้าบ่าวสไตล์ตะวันตก', id: 'Pengantin Pria Barat' },
  bridal_groom_korean: { en: 'Korean Groom', th: 'เจ้าบ่าวสไตล์เกาหลี', id: 'Pengantin Pria Korea' },
  bridal_groom_beach: { en: 'Beach Groom', th: 'เจ้าบ่าวสไตล์ริมทะเล', id: 'Pengantin Pria Pantai' },
  bridal_groom_chinese: { en: 'Chinese Groom', th: 'เจ้าบ่าวสไตล์จีน', id: 'Pengantin Pria Tionghoa' },
  bridal_groom_glamorous: { en: 'Glamorous Groom', th: 'เจ้าบ่าวสไตล์หรูหรา', id: 'Pengantin Pria Glamor' },

  bridal_transform_generate: { en: 'Dress Me Up', th: 'แต่งชุดให้ฉัน', id: 'Dandani Saya' },
  bridal_transform_try_another: { en: 'Try Another Style', th: 'ลองสไตล์อื่น', id: 'Coba Gaya Lain' },
  bridal_transform_generation_failed: { en: 'Not Dressed Yet', th: 'ยังแต่งชุดไม่สำเร็จ', id: 'Busana Belum Siap' },
  bridal_transform_saved_message: {
    en: 'Your wedding look is in your photo gallery.',
    th: 'บันทึกลุคแต่งงานไว้ในคลังภาพแล้ว',
    id: 'Penampilan pernikahan Anda sudah ada di galeri.',
  },
  bridal_transform_feature_share_message: invitation(
    'See yourself as a bride or a groom with AI!',
    'ดูตัวเองในชุดเจ้าสาวหรือเจ้าบ่าวด้วย AI!',
    'Lihat diri Anda sebagai pengantin dengan AI!',
  ),
  bridal_transform_success_badge: {
    en: 'Your look: %{style}!',
    th: 'ลุคของคุณ: %{style}!',
    id: 'Penampilan Anda: %{style}!',
  },
});

/**
 * Declaration merging: the interface in the table module gains the keys of this feature, so code
 * can use them as typed keys. The module path must be the one that the table is imported by above,
 * or the compiler would not extend the same interface. Nothing of this block remains at run time.
 */
declare module '@/base/texts/table' {
  // Takes its keys from the object above, so an entry added or removed there changes the type at
  // once. Entries shared with another feature belong in one place only, as the same key registered
  // twice would leave two sources for one text.
  interface TextTable extends TextsOf<typeof texts> {}
}
