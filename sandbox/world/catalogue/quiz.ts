/*
 * Describes short questionnaires that lead a user to a dental clinic, together with the tables
 * that relate answers to brands. Questions used by several quizzes are constants, and budget
 * builds one with limits of its own. Each quiz lists its questions in order, and a question with
 * after depends on the answer to one before it.
 */
import { type LocalText, text } from '../LocalText';

type Option = { value: string | boolean | null; label: LocalText };

/**
 * Since after compares with a string, a question cannot depend on the boolean answers of
 * socialSecurity.
 */
type Question = {
  key: string;
  title?: LocalText;
  text: LocalText;
  type: 'radio' | 'checkbox' | 'select' | 'location';
  options?: Option[];
  isRequired?: boolean;
  /** Asked only after this answer to an earlier question. */
  after?: { key: string; value: string };
};

type Quiz = {
  type: string;
  title: LocalText;
  description: LocalText;
  /** The category in which the quiz finds clinics. */
  tagId: number;
  questions: Question[];
};

/** The preferences that users can choose, each with the brand option that meets it. */
export const QUIZ_PREFERENCES: Record<string, number> = {
  parking: 2,
  short_queue: 3,
  woman_doctor: 5,
  no_upselling: 6,
};

/** Clinics that bill the social security fund. */
export const SOCIAL_SECURITY_BRANDS = [2002, 2015, 2016];

const where: Question = {
  key: 'location',
  text: text('Where should the clinic be?', 'อยากได้คลินิกแถวไหน', 'Di mana sebaiknya kliniknya?'),
  type: 'location',
  isRequired: true,
};

/**
 * The option values repeat the keys of QUIZ_PREFERENCES, where parking leads to brand option 2.
 * The types do not link the two, so add or rename a preference in both places.
 */
const preferences: Question = {
  key: 'addons',
  title: text('Your wishes', 'สิ่งที่คุณต้องการ', 'Keinginan Anda'),
  text: text('What matters to you?', 'อะไรสำคัญสำหรับคุณ', 'Apa yang penting bagi Anda?'),
  type: 'checkbox',
  options: [
    { value: 'parking', label: text('Parking', 'ที่จอดรถ', 'Tempat parkir') },
    { value: 'short_queue', label: text('A short queue', 'คิวไม่นาน', 'Antrean cepat') },
    { value: 'woman_doctor', label: text('A woman dentist', 'ทันตแพทย์หญิง', 'Dokter gigi wanita') },
    { value: 'no_upselling', label: text('No upselling', 'ไม่ยัดเยียดขาย', 'Tanpa paksaan') },
  ],
};

const socialSecurity: Question = {
  key: 'sso',
  text: text('Do you want to use your social security?', 'ต้องการใช้สิทธิ์ประกันสังคมไหม', 'Ingin memakai jaminan sosial?'),
  type: 'radio',
  isRequired: true,
  options: [
    { value: true, label: text('Yes', 'ใช้สิทธิ์', 'Ya') },
    { value: false, label: text('No', 'ไม่ใช้', 'Tidak') },
    { value: null, label: text('I am not sure', 'ไม่แน่ใจ', 'Belum yakin') },
  ],
};

/**
 * Each limit becomes one option, in the order given, so pass them from low to high.
 */
const budget = (...limits: number[]): Question => ({
  key: 'budget',
  title: text('Your budget', 'งบประมาณ', 'Anggaran Anda'),
  text: text('How much may it cost?', 'งบไม่เกินเท่าไร', 'Berapa batas biayanya?'),
  type: 'select',
  isRequired: true,
  options: limits.map((limit) => {
    const amount = limit.toLocaleString('en');
    // The value has no separator but the label does: 20000 gives '20000' and "Up to 20,000 baht".
    // Conditions in after have to use the plain form.
    return {
      value: String(limit),
      label: text(`Up to ${amount} baht`, `ไม่เกิน ${amount} บาท`, `Sampai ${amount} baht`),
    };
  }),
});

/**
 * The quizzes share the question constants, so an edit to one shows up wherever it is used. The
 * retainer quiz therefore spreads preferences into a new object before it makes the question
 * required. It asks it only after the budget answer '20000', which has to match one of the limits
 * passed to budget; with 5000 the question is left out.
 */
export const quizzes: Quiz[] = [
  {
    type: 'scaling',
    tagId: 101,
    title: text('Scaling', 'ขูดหินปูน', 'Scaling gigi'),
    description: text('Fresh and clean in 45 minutes', 'สะอาดสดชื่นใน 45 นาที', 'Bersih dan segar dalam 45 menit'),
    questions: [where, socialSecurity, budget(700, 1000, 2000), preferences],
  },
  {
    type: 'filling',
    tagId: 102,
    title: text('A filling', 'อุดฟัน', 'Tambal gigi'),
    description: text('For a cavity or a broken corner', 'ฟันผุหรือฟันบิ่น', 'Untuk gigi berlubang atau gompal'),
    questions: [where, socialSecurity, budget(800, 1000, 1500), preferences],
  },
  {
    type: 'wisdom',
    tagId: 103,
    title: text('A wisdom tooth', 'ฟันคุด', 'Gigi bungsu'),
    description: text('Out, and the pain with it', 'ถอนหรือผ่า ให้หายปวด', 'Cabut, dan sakitnya pun hilang'),
    questions: [
      where,
      {
        key: 'pain',
        text: text('Does it hurt now?', 'ตอนนี้ปวดไหม', 'Apakah sekarang sakit?'),
        type: 'radio',
        isRequired: true,
        options: [
          { value: 'yes', label: text('Yes', 'ปวด', 'Ya') },
          { value: 'no', label: text('No', 'ไม่ปวด', 'Tidak') },
        ],
      },
      {
        key: 'pain_since',
        text: text('Since when?', 'ปวดมานานแค่ไหน', 'Sejak kapan?'),
        type: 'select',
        isRequired: true,
        after: { key: 'pain', value: 'yes' },
        options: [
          { value: 'today', label: text('Today', 'วันนี้', 'Hari ini') },
          { value: 'days', label: text('A few days', 'หลายวันแล้ว', 'Beberapa hari') },
        ],
      },
      budget(1500, 3500, 5000),
      preferences,
    ],
  },
  {
    type: 'retainer',
    tagId: 107,
    title: text('A retainer', 'รีเทนเนอร์', 'Retainer'),
    description: text('Lost, broken or too tight', 'หาย แตก หรือคับเกินไป', 'Hilang, patah, atau terlalu sempit'),
    questions: [
      socialSecurity,
      budget(5000, 20_000),
      { ...preferences, isRequired: true, after: { key: 'budget', value: '20000' } },
      where,
    ],
  },
];
