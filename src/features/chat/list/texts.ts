import { addTexts, type TextsOf } from '@/base/texts/table';

const texts = addTexts({
  'buttons.copy_message': { en: 'Copy', th: 'คัดลอก', id: 'Salin' },
  'buttons.delete_message': { en: 'Delete', th: 'ลบ', id: 'Hapus' },
  'buttons.edit_message': { en: 'Edit', th: 'แก้ไข', id: 'Ubah' },
  'buttons.newest_messages': { en: 'To the newest messages', th: 'ไปที่ข้อความล่าสุด', id: 'Ke pesan terbaru' },
  'buttons.remove_message': { en: 'Remove', th: 'นำออก', id: 'Hapus' },
  'buttons.retry_message': { en: 'Retry', th: 'ส่งอีกครั้ง', id: 'Kirim lagi' },
  'buttons.save_file': { en: 'Save', th: 'บันทึก', id: 'Simpan' },
  'errors.delete_message': { en: 'Couldn’t delete message.', th: 'ลบข้อความไม่สำเร็จ', id: 'Pesan tidak dapat dihapus.' },
  'errors.download_file': {
    en: 'Couldn’t download file.',
    th: 'ดาวน์โหลดไฟล์ไม่สำเร็จ',
    id: 'Berkas tidak dapat diunduh.',
  },
  'errors.send_message': { en: 'Couldn’t send message.', th: 'ส่งข้อความไม่สำเร็จ', id: 'Pesan tidak dapat dikirim.' },
  'texts.channel_frozen': { en: 'Channel is frozen', th: 'แชทนี้ปิดรับข้อความอยู่', id: 'Chat ini sedang ditutup' },
  'texts.chat_ruvo_loading': {
    en: 'I’m looking for the answer. I only need no more than 1 minute.',
    th: 'กำลังหาคำตอบให้ ใช้เวลาไม่เกิน 1 นาที',
    id: 'Saya sedang mencari jawabannya. Tidak sampai 1 menit.',
  },
  'texts.copied': { en: 'Copied', th: 'คัดลอกแล้ว', id: 'Disalin' },
  'texts.delete_message_question': { en: 'Delete message?', th: 'ลบข้อความนี้ไหม', id: 'Hapus pesan?' },
  'texts.downloading': { en: 'Downloading...', th: 'กำลังดาวน์โหลด...', id: 'Mengunduh...' },
  'texts.file_saved': { en: 'File saved', th: 'บันทึกไฟล์แล้ว', id: 'Berkas disimpan' },
  'texts.message_not_sent': {
    en: 'Not sent. Tap to try again.',
    th: 'ยังไม่ได้ส่ง แตะเพื่อส่งอีกครั้ง',
    id: 'Belum terkirim. Ketuk untuk mencoba lagi.',
  },
  'texts.new_messages': {
    en: { one: 'new message', other: '%{count} new messages' },
    th: { one: 'ข้อความใหม่', other: 'ข้อความใหม่ %{count} ข้อความ' },
    id: { one: 'pesan baru', other: '%{count} pesan baru' },
  },

  'texts.main_empty_chat_text': {
    en: 'Hello I’m Ruvo, your AI assistant. Let’s see what can I do for you?\nYou can ask me about health knowledge, product suggestions, reservation or refund.',
    th: 'สวัสดี ฉันคือ Ruvo ผู้ช่วย AI ของคุณ วันนี้ให้ช่วยเรื่องอะไรดี\nถามได้ทั้งเรื่องสุขภาพ แพ็กเกจที่เหมาะกับคุณ การนัดหมาย หรือการคืนเงิน',
    id: 'Halo, saya Ruvo, asisten AI Anda. Apa yang bisa saya bantu?\nTanyakan soal kesehatan, saran paket, janji temu, atau pengembalian dana.',
  },
  'texts.general_health_empty_chat_text': {
    en: 'Hi, it’s Ruvo. You can ask me about your health anytime, 24/7. Whether it’s symptoms, illnesses, self-care tips, or you can also send images into the chat to help me give more tailored guidance.',
    th: 'สวัสดี ฉันคือ Ruvo ถามเรื่องสุขภาพได้ตลอด 24 ชั่วโมง ทั้งอาการ โรค หรือวิธีดูแลตัวเอง ส่งรูปเข้ามาด้วยก็ได้ ฉันจะได้แนะนำได้ตรงขึ้น',
    id: 'Hai, ini Ruvo. Tanyakan soal kesehatan kapan saja, 24 jam: gejala, penyakit, atau cara merawat diri. Kirim juga gambar agar saran saya lebih sesuai.',
  },
  'texts.female_sexual_health_empty_chat_text': {
    en: 'Hi, it’s Ruvo. You can ask me about women’s health anytime, 24/7. From reproductive concerns and unusual symptoms to discharge or you can send images into the chat to show symptoms, I’m here to help — ask with confidence.',
    th: 'สวัสดี ฉันคือ Ruvo ถามเรื่องสุขภาพผู้หญิงได้ตลอด 24 ชั่วโมง ไม่ว่าจะระบบสืบพันธุ์ อาการผิดปกติ หรือตกขาว ส่งรูปอาการเข้ามาก็ได้ ถามได้อย่างสบายใจ',
    id: 'Hai, ini Ruvo. Tanyakan soal kesehatan wanita kapan saja, 24 jam: reproduksi, gejala yang tidak biasa, atau keputihan. Anda juga bisa mengirim gambar gejalanya. Jangan ragu bertanya.',
  },
  'texts.skin_health_empty_chat_text': {
    en: 'Hi, it’s Ruvo. You can ask me about skin concerns anytime, 24/7. Acne, pigmentation, rashes, dryness, skincare routines, or you can also upload images of the affected area in the chat to help me give more accurate suggestions.',
    th: 'สวัสดี ฉันคือ Ruvo ถามเรื่องผิวได้ตลอด 24 ชั่วโมง ทั้งสิว ฝ้า ผื่น ผิวแห้ง หรือขั้นตอนดูแลผิว ส่งรูปบริเวณที่เป็นเข้ามาได้ ฉันจะได้แนะนำได้แม่นขึ้น',
    id: 'Hai, ini Ruvo. Tanyakan soal kulit kapan saja, 24 jam: jerawat, flek, ruam, kulit kering, atau perawatan harian. Unggah juga gambar bagian yang bermasalah agar saran saya lebih tepat.',
  },
  'texts.mental_wellness_empty_chat_text': {
    en: 'Hi, it’s Ruvo. You can ask me about mental wellbeing anytime, 24/7. Stress, anxiety, low mood, or just needing to talk, I’m here to listen. If you’re carrying a heavy burden, let Ruvo help carry it for a while.',
    th: 'สวัสดี ฉันคือ Ruvo คุยเรื่องใจได้ตลอด 24 ชั่วโมง จะเครียด กังวล เศร้า หรือแค่อยากมีคนฟัง ฉันอยู่ตรงนี้ ถ้าแบกอะไรหนัก ๆ อยู่ ให้ Ruvo ช่วยถือสักพักนะ',
    id: 'Hai, ini Ruvo. Bicarakan kesehatan mental kapan saja, 24 jam: stres, cemas, sedih, atau sekadar ingin bercerita, saya siap mendengar. Bila beban terasa berat, biar Ruvo ikut memikulnya sebentar.',
  },
  'texts.pediatrics_empty_chat_text': {
    en: 'Hi, it’s Ruvo. You can ask me about pregnancy and child care anytime, 24/7. Questions about development, feeding, sleep, or routine care are welcome. Tell me your child’s age and symptoms and I will help with guidance and next steps.',
    th: 'สวัสดี ฉันคือ Ruvo ถามเรื่องตั้งครรภ์และการเลี้ยงลูกได้ตลอด 24 ชั่วโมง ทั้งพัฒนาการ การกิน การนอน หรือการดูแลประจำวัน บอกอายุและอาการของลูกมา ฉันจะแนะนำว่าควรทำอะไรต่อ',
    id: 'Hai, ini Ruvo. Tanyakan soal kehamilan dan perawatan anak kapan saja, 24 jam: tumbuh kembang, makan, tidur, atau perawatan harian. Sebutkan usia dan gejala anak Anda, saya bantu dengan langkah berikutnya.',
  },
  'texts.nutrition_weight_empty_chat_text': {
    en: 'Hi, it’s Ruvo. You can ask me about nutrition and weight anytime, 24/7. Meal ideas, weight loss plans, exercise, or supplements — I will share safe, practical tips to help you reach your goals.',
    th: 'สวัสดี ฉันคือ Ruvo ถามเรื่องอาหารและน้ำหนักได้ตลอด 24 ชั่วโมง ทั้งเมนู แผนลดน้ำหนัก การออกกำลังกาย หรืออาหารเสริม ฉันมีวิธีที่ปลอดภัยและทำได้จริงให้คุณ',
    id: 'Hai, ini Ruvo. Tanyakan soal gizi dan berat badan kapan saja, 24 jam: ide menu, rencana diet, olahraga, atau suplemen. Saya bagikan cara yang aman dan praktis untuk mencapai target Anda.',
  },
});

declare module '@/base/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
