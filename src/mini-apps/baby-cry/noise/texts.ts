import { addSection, type TextsOf } from '@/base/texts/table';

const texts = addSection('baby_cry_analyzer', {
  'white_noise.cta_label': { en: 'Baby won’t calm down?', th: 'ลูกยังไม่ยอมสงบใช่ไหม', id: 'Bayi belum juga tenang?' },
  'white_noise.try_generator': { en: 'Try White Noise', th: 'ลองเปิดเสียงไวต์นอยส์', id: 'Coba White Noise' },
  'white_noise.modal_title': {
    en: 'Hair Dryer, 1600 Watt',
    th: 'เสียงไดร์เป่าผม 1600 วัตต์',
    id: 'Pengering Rambut 1600 Watt',
  },
  'white_noise.modal_subtitle': {
    en: 'A steady sound that helps babies fall asleep',
    th: 'เสียงสม่ำเสมอที่ช่วยกล่อมลูกหลับ',
    id: 'Suara stabil yang membantu bayi tertidur',
  },
  'white_noise.play': { en: 'Play the sound', th: 'เปิดเสียง', id: 'Putar suara' },
  'white_noise.pause': { en: 'Pause the sound', th: 'หยุดเสียง', id: 'Jeda suara' },
  'white_noise.audio_error': { en: 'Error', th: 'เกิดข้อผิดพลาด', id: 'Terjadi kesalahan' },
  'white_noise.audio_error_message': {
    en: 'Could not play audio stream. Please check your connection.',
    th: 'เปิดเสียงไม่ได้ กรุณาตรวจสอบการเชื่อมต่อ',
    id: 'Suara tidak dapat diputar. Periksa koneksi Anda.',
  },
  'white_noise.disclaimer': {
    en: 'Keep the volume low and the phone at least 2 meters away from your baby.',
    th: 'เปิดเสียงเบา ๆ และวางโทรศัพท์ห่างจากลูกอย่างน้อย 2 เมตร',
    id: 'Gunakan volume rendah dan letakkan ponsel minimal 2 meter dari bayi.',
  },
  'white_noise.reviews': {
    en: [
      'Asleep after five minutes. I could finally drink my coffee while it was hot.',
      'My daughter used to fight every nap. Now she hears the dryer and yawns.',
      'We play it quietly in the car, and the ride home is peaceful again.',
      'I used to run the real hair dryer at 3 a.m. This is so much better.',
      'Our twins settle at the same time with it. A small miracle!',
      'It drowns out the dogs next door, so he sleeps through his nap.',
      'Grandma didn’t believe it until she saw him close his eyes.',
      'Simple: one button, no ads, and it goes on until I stop it.',
      'Helped us through the colic weeks, together with a lot of cuddling.',
      'Works for the baby, and works for me, too.',
    ],
    th: [
      'ห้านาทีก็หลับ ในที่สุดก็ได้ดื่มกาแฟตอนยังร้อน',
      'ลูกสาวไม่เคยยอมนอนกลางวัน เดี๋ยวนี้พอได้ยินเสียงไดร์ก็หาวเลย',
      'เปิดเบา ๆ ในรถ ทางกลับบ้านก็เงียบสงบอีกครั้ง',
      'เมื่อก่อนต้องเปิดไดร์จริงตอนตีสาม แบบนี้ดีกว่าเยอะ',
      'ลูกแฝดสงบพร้อมกันทั้งคู่ เหมือนปาฏิหาริย์เล็ก ๆ',
      'กลบเสียงหมาข้างบ้านได้ ลูกเลยนอนกลางวันได้เต็มอิ่ม',
      'คุณยายไม่เชื่อ จนเห็นหลานค่อย ๆ หลับตา',
      'ใช้ง่าย ปุ่มเดียว ไม่มีโฆษณา เล่นไปจนกว่าเราจะปิด',
      'ช่วยเราผ่านช่วงโคลิกมาได้ พร้อมกับการกอดเยอะ ๆ',
      'ลูกหลับ แม่ก็หลับ',
    ],
    id: [
      'Lima menit langsung tidur. Akhirnya saya bisa minum kopi selagi panas.',
      'Dulu putri saya selalu menolak tidur siang. Sekarang dengar suara ini langsung menguap.',
      'Kami putar pelan di mobil, dan perjalanan pulang kembali tenang.',
      'Dulu saya menyalakan pengering rambut sungguhan jam 3 pagi. Ini jauh lebih baik.',
      'Si kembar tenang bersamaan. Keajaiban kecil!',
      'Suara anjing tetangga tertutup, jadi tidur siangnya pulas.',
      'Nenek tidak percaya sampai melihat sendiri cucunya terpejam.',
      'Praktis: satu tombol, tanpa iklan, dan terus berbunyi sampai saya matikan.',
      'Membantu kami melewati masa kolik, tentu dengan banyak pelukan.',
      'Manjur untuk bayi, manjur juga untuk ibunya.',
    ],
  },
});

declare module '@/base/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
