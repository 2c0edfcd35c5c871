import { buildConfig } from '@/platform/buildConfig/buildConfig';
import type { BuildKey } from '@/platform/buildConfig/bundledSettings';
import type { Language } from './texts/languages';
import { addTexts } from './texts/table';

type Written = Record<Language, string>;

type SpecialistFacts = {
  /** The build setting with its application id at the chat service. */
  setting: BuildKey;
  botUserId: string;
  name: Written;
  description: Written;
  /** The text key of `doctorName`, which the Indonesian home page shows. */
  doctor: string;
  doctorName: Written;
  /** Shown in an empty chat. */
  greeting: Written;
};

/**
 * The AI assistant's specialists, in the order of the home page. The keys are used in routes, links, texts and events. A new
 * specialist also needs a portrait in `DoctorPortrait.tsx`.
 */
export const specialists = {
  general_health: {
    setting: 'SENDBIRD_APP_ID_GENERAL_HEALTH',
    botUserId: 'qiscus_user_general_health',
    name: { en: 'General Health', th: 'สุขภาพทั่วไป', id: 'Kesehatan Umum' },
    description: { en: 'Ruvo AI Health Assistant', th: 'Ruvo AI ผู้ช่วยสุขภาพ', id: 'Asisten Kesehatan Ruvo AI' },
    doctor: 'general_health',
    doctorName: { en: 'General Health', th: 'สุขภาพทั่วไป', id: 'Kesehatan Umum' },
    greeting: {
      en: 'Hi, it’s Ruvo. You can ask me about your health anytime, 24/7. Whether it’s symptoms, illnesses, self-care tips, or you can also send images into the chat to help me give more tailored guidance.',
      th: 'สวัสดี ฉันคือ Ruvo ถามเรื่องสุขภาพได้ตลอด 24 ชั่วโมง ทั้งอาการ โรค หรือวิธีดูแลตัวเอง ส่งรูปเข้ามาด้วยก็ได้ ฉันจะได้แนะนำได้ตรงขึ้น',
      id: 'Hai, ini Ruvo. Tanyakan soal kesehatan kapan saja, 24 jam: gejala, penyakit, atau cara merawat diri. Kirim juga gambar agar saran saya lebih sesuai.',
    },
  },
  female_sexual_health: {
    setting: 'SENDBIRD_APP_ID_FEMALE_SEXUAL_HEALTH',
    botUserId: 'qiscus_user_female_sexual_health',
    name: { en: "Women's Health", th: 'สุขภาพผู้หญิง', id: 'Kesehatan Wanita' },
    description: {
      en: 'Ruvo AI Women’s Health Assistant',
      th: 'Ruvo AI ผู้ช่วยสุขภาพผู้หญิง',
      id: 'Asisten Kesehatan Wanita Ruvo AI',
    },
    doctor: 'women_sexual',
    doctorName: { en: 'Women & Sexual Health', th: 'สุขภาพผู้หญิงและเพศ', id: 'Kesehatan Wanita & Seksual' },
    greeting: {
      en: 'Hi, it’s Ruvo. You can ask me about women’s health anytime, 24/7. From reproductive concerns and unusual symptoms to discharge or you can send images into the chat to show symptoms, I’m here to help — ask with confidence.',
      th: 'สวัสดี ฉันคือ Ruvo ถามเรื่องสุขภาพผู้หญิงได้ตลอด 24 ชั่วโมง ไม่ว่าจะระบบสืบพันธุ์ อาการผิดปกติ หรือตกขาว ส่งรูปอาการเข้ามาก็ได้ ถามได้อย่างสบายใจ',
      id: 'Hai, ini Ruvo. Tanyakan soal kesehatan wanita kapan saja, 24 jam: reproduksi, gejala yang tidak biasa, atau keputihan. Anda juga bisa mengirim gambar gejalanya. Jangan ragu bertanya.',
    },
  },
  skin_health: {
    setting: 'SENDBIRD_APP_ID_SKIN_HEALTH',
    botUserId: 'qiscus_user_skin_health',
    name: { en: 'Skin Health', th: 'ผิวพรรณ', id: 'Kesehatan Kulit' },
    description: {
      en: 'Ruvo AI Skin Health Assistant',
      th: 'Ruvo AI ผู้ช่วยสุขภาพผิว',
      id: 'Asisten Kesehatan Kulit Ruvo AI',
    },
    doctor: 'skin_health',
    doctorName: { en: 'Skin Health', th: 'ผิวพรรณ', id: 'Kesehatan Kulit' },
    greeting: {
      en: 'Hi, it’s Ruvo. You can ask me about skin concerns anytime, 24/7. Acne, pigmentation, rashes, dryness, skincare routines, or you can also upload images of the affected area in the chat to help me give more accurate suggestions.',
      th: 'สวัสดี ฉันคือ Ruvo ถามเรื่องผิวได้ตลอด 24 ชั่วโมง ทั้งสิว ฝ้า ผื่น ผิวแห้ง หรือขั้นตอนดูแลผิว ส่งรูปบริเวณที่เป็นเข้ามาได้ ฉันจะได้แนะนำได้แม่นขึ้น',
      id: 'Hai, ini Ruvo. Tanyakan soal kulit kapan saja, 24 jam: jerawat, flek, ruam, kulit kering, atau perawatan harian. Unggah juga gambar bagian yang bermasalah agar saran saya lebih tepat.',
    },
  },
  mental_wellness: {
    setting: 'SENDBIRD_APP_ID_MENTAL_WELLNESS',
    botUserId: 'qiscus_user_mental_wellness',
    name: { en: 'Mental Wellness', th: 'สุขภาพใจ', id: 'Kesehatan Mental' },
    description: {
      en: 'Ruvo AI Mental Wellness Assistant',
      th: 'Ruvo AI ผู้ช่วยดูแลใจ',
      id: 'Asisten Kesehatan Mental Ruvo AI',
    },
    doctor: 'mental_wellness',
    doctorName: { en: 'Mental Wellness', th: 'สุขภาพใจ', id: 'Kesehatan Mental' },
    greeting: {
      en: 'Hi, it’s Ruvo. You can ask me about mental wellbeing anytime, 24/7. Stress, anxiety, low mood, or just needing to talk, I’m here to listen. If you’re carrying a heavy burden, let Ruvo help carry it for a while.',
      th: 'สวัสดี ฉันคือ Ruvo คุยเรื่องใจได้ตลอด 24 ชั่วโมง จะเครียด กังวล เศร้า หรือแค่อยากมีคนฟัง ฉันอยู่ตรงนี้ ถ้าแบกอะไรหนัก ๆ อยู่ ให้ Ruvo ช่วยถือสักพักนะ',
      id: 'Hai, ini Ruvo. Bicarakan kesehatan mental kapan saja, 24 jam: stres, cemas, sedih, atau sekadar ingin bercerita, saya siap mendengar. Bila beban terasa berat, biar Ruvo ikut memikulnya sebentar.',
    },
  },
  pediatrics: {
    setting: 'SENDBIRD_APP_ID_PEDIATRICS',
    botUserId: 'qiscus_user_pediatrics',
    name: { en: 'Pediatrics', th: 'สุขภาพเด็ก', id: 'Kesehatan Anak' },
    description: {
      en: 'Ruvo AI Pediatric Health Assistant',
      th: 'Ruvo AI ผู้ช่วยสุขภาพเด็ก',
      id: 'Asisten Kesehatan Anak Ruvo AI',
    },
    doctor: 'pediatrics',
    doctorName: { en: 'Pediatrics', th: 'สุขภาพเด็ก', id: 'Kesehatan Anak' },
    greeting: {
      en: 'Hi, it’s Ruvo. You can ask me about pregnancy and child care anytime, 24/7. Questions about development, feeding, sleep, or routine care are welcome. Tell me your child’s age and symptoms and I will help with guidance and next steps.',
      th: 'สวัสดี ฉันคือ Ruvo ถามเรื่องตั้งครรภ์และการเลี้ยงลูกได้ตลอด 24 ชั่วโมง ทั้งพัฒนาการ การกิน การนอน หรือการดูแลประจำวัน บอกอายุและอาการของลูกมา ฉันจะแนะนำว่าควรทำอะไรต่อ',
      id: 'Hai, ini Ruvo. Tanyakan soal kehamilan dan perawatan anak kapan saja, 24 jam: tumbuh kembang, makan, tidur, atau perawatan harian. Sebutkan usia dan gejala anak Anda, saya bantu dengan langkah berikutnya.',
    },
  },
  nutrition_weight: {
    setting: 'SENDBIRD_APP_ID_NUTRITION_WEIGHT',
    botUserId: 'qiscus_user_nutrition_weight_management',
    name: { en: 'Nutrition & Weight', th: 'โภชนาการและน้ำหนัก', id: 'Gizi & Berat Badan' },
    description: {
      en: 'Ruvo AI Nutrition & Weight Assistant',
      th: 'Ruvo AI ผู้ช่วยโภชนาการและน้ำหนัก',
      id: 'Asisten Nutrisi & Berat Badan Ruvo AI',
    },
    doctor: 'nutrition_weight',
    doctorName: { en: 'Nutrition & Weight', th: 'โภชนาการและน้ำหนัก', id: 'Gizi & Berat Badan' },
    greeting: {
      en: 'Hi, it’s Ruvo. You can ask me about nutrition and weight anytime, 24/7. Meal ideas, weight loss plans, exercise, or supplements — I will share safe, practical tips to help you reach your goals.',
      th: 'สวัสดี ฉันคือ Ruvo ถามเรื่องอาหารและน้ำหนักได้ตลอด 24 ชั่วโมง ทั้งเมนู แผนลดน้ำหนัก การออกกำลังกาย หรืออาหารเสริม ฉันมีวิธีที่ปลอดภัยและทำได้จริงให้คุณ',
      id: 'Hai, ini Ruvo. Tanyakan soal gizi dan berat badan kapan saja, 24 jam: ide menu, rencana diet, olahraga, atau suplemen. Saya bagikan cara yang aman dan praktis untuk mencapai target Anda.',
    },
  },
} as const satisfies Record<string, SpecialistFacts>;

export type SpecialistId = keyof typeof specialists;

export const SPECIALIST_IDS = Object.keys(specialists) as SpecialistId[];

/** A build without a specialist's application id doesn't offer that specialist. */
export const isSpecialistAvailable = (id: SpecialistId) => Boolean(buildConfig[specialists[id].setting]);

/** Creates a record with an entry for each specialist. */
export const mapSpecialists = <Entry>(entryOf: (id: SpecialistId) => Entry) =>
  Object.fromEntries(SPECIALIST_IDS.map((id) => [id, entryOf(id)])) as Record<SpecialistId, Entry>;

addTexts(
  Object.fromEntries(
    Object.entries(specialists).flatMap(([id, { name, description, doctor, doctorName, greeting }]) => [
      [`texts.ruvo_ai_${id}`, name],
      [`texts.ruvo_ai_${id}_description`, description],
      [`texts.${doctor}`, doctorName],
      [`texts.${id}_empty_chat_text`, greeting],
    ]),
  ),
);

type Doctor = (typeof specialists)[SpecialistId]['doctor'];

type SpecialistText =
  | `texts.ruvo_ai_${SpecialistId}`
  | `texts.ruvo_ai_${SpecialistId}_description`
  | `texts.${Doctor}`
  | `texts.${SpecialistId}_empty_chat_text`;

declare module '@/base/texts/table' {
  interface TextTable extends Record<SpecialistText, Written> {}
}
