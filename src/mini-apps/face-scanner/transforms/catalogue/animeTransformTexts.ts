/*
 * Registers the English, Thai and Indonesian words of the anime transform in the
 * `face_skin_scanner` section, and adds their keys to the type of the text table. The registering
 * happens in the `addSection` call when the module loads; after that the constant serves only to
 * derive the type. Config and screens refer to the words by key, so wording can change here
 * without touching them.
 */
import { addSection, type TextsOf } from '@/base/texts/table';
import { invitation } from '../../features/invitation';

/**
 * The config builds the style keys from its values: 'classic90s' leads to `anime_style_classic90s`
 * for the label and `anime_style_classic90s_desc` for the line below it, so renaming a key here
 * means changing the value there. `invitation` takes its texts by position, in the order English,
 * Thai, Indonesian. The success badge must keep `%{style}` unchanged in each language, because
 * GenericResultScreen fills it in by that name.
 */
const texts = addSection('face_skin_scanner', {
  anime_transform: { en: 'Anime Transform', th: 'แปลงเป็นอนิเมะ', id: 'Jadi Anime' },
  anime_transform_card: {
    en: 'Become a Japanese anime character',
    th: 'กลายเป็นตัวละครอนิเมะญี่ปุ่น',
    id: 'Jadilah karakter anime Jepang',
  },
  anime_transform_share_message: invitation(
    'Check out my AI anime transformation!\n\nBecome an anime character for free.',
    'ดูฉันเป็นตัวละครอนิเมะจาก AI สิ!\n\nเป็นตัวละครอนิเมะได้ฟรี',
    'Lihat saya jadi anime dengan AI!\n\nJadilah karakter anime gratis.',
  ),
  anime_transform_in_history: { en: 'Anime transformation', th: 'แปลงเป็นอนิเมะ', id: 'Perubahan anime' },
  loading_creating_anime: { en: 'Drawing Your Character', th: 'กำลังวาดตัวละคร', id: 'Menggambar Tokoh Anda' },
  loading_anime: { en: 'Anime', th: 'อนิเมะ', id: 'Anime' },
  loading_applying_anime: { en: 'Drawing the lines...', th: 'กำลังร่างเส้น...', id: 'Menggambar garis...' },
  loading_adding_character: {
    en: 'Giving you a story...',
    th: 'กำลังใส่เรื่องราวให้ตัวละคร...',
    id: 'Memberi Anda cerita...',
  },
  loading_final_render: {
    en: 'Coloring the last frame...',
    th: 'กำลังลงสีเฟรมสุดท้าย...',
    id: 'Mewarnai gambar terakhir...',
  },

  anime_transform_title: { en: 'Step Into an Anime', th: 'เข้าไปอยู่ในอนิเมะ', id: 'Masuk ke Dunia Anime' },
  anime_transform_subtitle: {
    en: 'Add a photo and be drawn as a character',
    th: 'เพิ่มรูป แล้วกลายเป็นตัวละคร',
    id: 'Tambahkan foto dan jadilah tokohnya',
  },
  anime_transform_select: { en: 'Choose a Style', th: 'เลือกลายเส้น', id: 'Pilih Gaya' },
  anime_style_ghibli: { en: 'Storybook', th: 'หนังสือนิทาน', id: 'Buku Cerita' },
  anime_style_ghibli_desc: { en: 'Soft, painted worlds', th: 'ภาพวาดนุ่มนวล', id: 'Dunia lukisan yang lembut' },
  anime_style_skyglow: { en: 'Skyglow', th: 'ฟ้าเรืองแสง', id: 'Skyglow' },
  anime_style_skyglow_desc: { en: 'Glowing skies and light', th: 'ท้องฟ้าและแสงเรือง', id: 'Langit dan cahaya berpendar' },
  anime_style_shonen: { en: 'Shonen', th: 'โชเน็น', id: 'Shonen' },
  anime_style_shonen_desc: { en: 'Energy and action', th: 'พลังและการต่อสู้', id: 'Penuh tenaga dan aksi' },
  anime_style_shojo: { en: 'Shojo', th: 'โชโจ', id: 'Shojo' },
  anime_style_shojo_desc: { en: 'Romance and big eyes', th: 'หวานโรแมนติก ตาโต', id: 'Romantis dan bermata besar' },
  anime_style_chibi: { en: 'Chibi', th: 'จิบิ', id: 'Chibi' },
  anime_style_chibi_desc: { en: 'Small, round and funny', th: 'ตัวเล็กกลม ๆ น่ารัก', id: 'Mungil, bulat, dan lucu' },
  anime_style_classic90s: { en: 'Classic 90s', th: 'ยุค 90', id: 'Klasik 90-an' },
  anime_style_classic90s_desc: { en: 'Like old television', th: 'เหมือนการ์ตูนทีวียุคก่อน', id: 'Seperti televisi dulu' },
  anime_style_modern: { en: 'Modern', th: 'สมัยใหม่', id: 'Modern' },
  anime_style_modern_desc: { en: 'Clean lines of today', th: 'เส้นคมสไตล์ปัจจุบัน', id: 'Garis bersih masa kini' },

  anime_transform_generate: { en: 'Draw Me', th: 'วาดฉันเลย', id: 'Gambar Saya' },
  anime_transform_try_another: { en: 'Try Another Style', th: 'ลองลายเส้นอื่น', id: 'Coba Gaya Lain' },
  anime_transform_generation_failed: { en: 'Not Drawn Yet', th: 'ยังวาดไม่สำเร็จ', id: 'Belum Tergambar' },
  anime_transform_saved_message: {
    en: 'Your character is in your photo gallery.',
    th: 'บันทึกตัวละครของคุณไว้ในคลังภาพแล้ว',
    id: 'Tokoh Anda sudah ada di galeri.',
  },
  anime_transform_feature_share_message: invitation(
    'Become an anime character with AI!',
    'กลายเป็นตัวละครอนิเมะด้วย AI!',
    'Jadi tokoh anime dengan AI!',
  ),
  anime_transform_success_badge: {
    en: 'You in %{style} style!',
    th: 'คุณในลายเส้น%{style}!',
    id: 'Anda bergaya %{style}!',
  },
});

/**
 * Merges these keys into the `TextTable` interface of the table module, next to those that other
 * modules add. This exists for the compiler only and registers nothing at run time.
 */
declare module '@/base/texts/table' {
  // The body is empty because the keys come in through `extends`. As they derive from `typeof
  // texts`, there is no second list to keep up to date.
  interface TextTable extends TextsOf<typeof texts> {}
}
