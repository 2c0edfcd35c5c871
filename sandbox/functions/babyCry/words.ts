/*
 * Holds what the analyzer tells parents, in three languages. `judgeCry` looks up the explanation
 * and advice under the main reason, puts `remarks.heard` before the explanation and adds
 * `remarks.calm` to the advice. The other two remarks are the errors for recordings that can't be
 * judged. The keys of `reasons` are also the type of the reasons that `judgeCry` weighs, so
 * renaming one affects both files.
 */
import type { CryMeasures } from './measureCry';

/**
 * The codes are used directly as keys, with no fallback language. Adding one here makes the
 * compiler ask for the missing translation in each text below.
 */
export type Language = 'en' | 'th' | 'id';

/**
 * `Text` is a string for a single sentence and a list of strings for advice. `Record` requires all
 * the languages, so a lookup by `Language` finds a text.
 */
type Said<Text> = Record<Language, Text>;

/** The explanation of each reason. */
export const reasons = {
  hungry: {
    en: 'The cries keep a steady beat at a middle pitch, as babies do when they want to be fed.',
    th: 'เสียงร้องเป็นจังหวะสม่ำเสมอในระดับเสียงกลาง ๆ เหมือนเวลาที่เด็กอยากกินนม',
    id: 'Tangisannya berirama dengan nada sedang, seperti bayi yang ingin menyusu.',
  },
  tired: {
    en: 'The cries are soft and drawn out, as babies sound when sleep is due.',
    th: 'เสียงร้องเบาและยืดยาว เหมือนเด็กที่ถึงเวลานอน',
    id: 'Tangisannya pelan dan panjang, seperti bayi yang sudah waktunya tidur.',
  },
  belly_pain: {
    en: 'The cries are high and long, which often goes with a hurting belly.',
    th: 'เสียงร้องแหลมและยาว ซึ่งมักพบเวลาเด็กปวดท้อง',
    id: 'Tangisannya tinggi dan panjang, sering kali tanda perut yang sakit.',
  },
  burping: {
    en: 'The cries are short and break off, as if air were stuck after a feed.',
    th: 'เสียงร้องสั้นและขาดเป็นช่วง เหมือนมีลมค้างหลังกินนม',
    id: 'Tangisannya pendek dan terputus, seolah ada udara tertahan setelah menyusu.',
  },
  discomfort: {
    en: 'The pitch goes up and down without a pattern, as when something bothers a baby.',
    th: 'ระดับเสียงขึ้นลงไม่เป็นจังหวะ เหมือนมีอะไรรบกวนให้ไม่สบายตัว',
    id: 'Nadanya naik turun tanpa pola, seperti ketika ada yang mengganggu bayi.',
  },
} satisfies Record<string, Said<string>>;

/**
 * The keys are taken from `reasons`, so a new reason without advice doesn't compile. The lists can
 * differ in length, because `judgeCry` spreads them and puts the calming remark last: two tips
 * here become three recommendations.
 */
export const advice: Record<keyof typeof reasons, Said<string[]>> = {
  hungry: {
    en: [
      'Offer the breast or a bottle.',
      'Note the time, so that you can offer the next feed before the crying starts.',
    ],
    th: ['ให้นมแม่หรือนมขวด', 'จดเวลาไว้ แล้วให้มื้อต่อไปก่อนลูกเริ่มร้อง'],
    id: ['Tawarkan ASI atau botol susu.', 'Catat waktunya agar susu berikutnya diberikan sebelum bayi menangis.'],
  },
  tired: {
    en: ['Darken the room and rock your baby gently.', 'White noise at a low volume can help.'],
    th: ['ทำให้ห้องมืดลงแล้วโยกกล่อมเบา ๆ', 'เปิดเสียงไวต์นอยส์เบา ๆ ช่วยได้'],
    id: ['Gelapkan kamar dan ayun bayi dengan lembut.', 'White noise dengan volume rendah bisa membantu.'],
  },
  belly_pain: {
    en: ['Move the legs as if riding a bicycle.', 'Rub the belly clockwise with a warm hand.'],
    th: ['จับขาลูกขยับเหมือนปั่นจักรยาน', 'ใช้มืออุ่น ๆ ลูบท้องตามเข็มนาฬิกา'],
    id: ['Gerakkan kakinya seperti mengayuh sepeda.', 'Usap perutnya searah jarum jam dengan tangan hangat.'],
  },
  burping: {
    en: ['Hold your baby upright against your shoulder.', 'Pat the back until the air comes up.'],
    th: ['อุ้มพาดบ่าให้ตัวตั้งตรง', 'ตบหลังเบา ๆ จนเรอออกมา'],
    id: ['Gendong bayi tegak di bahu Anda.', 'Tepuk punggungnya sampai bersendawa.'],
  },
  discomfort: {
    en: ['Check the diaper and loosen tight clothes.', 'Feel the neck: it should be warm, not sweaty.'],
    th: ['ดูผ้าอ้อมและคลายเสื้อผ้าที่รัด', 'จับที่คอ ควรอุ่นแต่ไม่มีเหงื่อ'],
    id: ['Periksa popok dan longgarkan pakaian yang sempit.', 'Raba lehernya: seharusnya hangat, tidak berkeringat.'],
  },
};

/**
 * `heard` is a function because it needs the measurements, while the others are plain records. A
 * caller therefore picks the language after the call for `heard`, and directly for the rest.
 */
export const remarks = {
  heard: ({ seconds, bursts }: CryMeasures): Said<string> => ({
    en: `I listened to ${Math.round(seconds)} seconds and heard ${bursts} ${bursts === 1 ? 'burst' : 'bursts'} of crying.`,
    th: `ฟังเสียง ${Math.round(seconds)} วินาที ได้ยินเสียงร้อง ${bursts} ช่วง`,
    id: `Saya mendengarkan ${Math.round(seconds)} detik dan mendengar ${bursts} kali tangisan.`,
  }),
  calm: {
    en: 'Stay close and speak softly: your voice calms.',
    th: 'อยู่ใกล้ ๆ และพูดเบา ๆ เสียงของคุณช่วยให้ลูกสงบ',
    id: 'Tetaplah dekat dan bicara pelan: suara Anda menenangkan.',
  },
  unreadable: {
    en: 'The recording can’t be played. Please record again.',
    th: 'เปิดไฟล์เสียงไม่ได้ กรุณาอัดใหม่อีกครั้ง',
    id: 'Rekaman tidak dapat diputar. Silakan rekam lagi.',
  },
  tooShort: {
    en: 'The recording is shorter than it should be. Please record again.',
    th: 'เสียงที่ได้รับสั้นกว่าที่ควร กรุณาอัดใหม่อีกครั้ง',
    id: 'Rekaman lebih pendek dari seharusnya. Silakan rekam lagi.',
  },
};
