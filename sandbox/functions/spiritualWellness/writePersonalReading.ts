/*
 * Writes a personal report from the birth data by simple arithmetic, with no randomness, so the
 * same data and language give the same report. The date leads to a sun sign and a moon sign, and a
 * birth time adds a rising sign. Their names and gifts fill the placeholders in sentences, while
 * their elements pick ready-made lines from natures. The sections of the returned object are also
 * the units that a caller can leave out by name.
 */
import type { PersonalReport } from '@/mini-apps/spiritual-wellness/api/spiritualWellnessApiClient';
import { type LocalText, text } from '../../world/LocalText';
import { type Element, signAt, sunSignIndex } from './signs';

/** What people of each element need, love, do well and have to learn. */
const natures: Record<Element, Record<'love' | 'need' | 'work' | 'lesson', LocalText>> = {
  fire: {
    love: text(
      'You love openly and like to make the first step.',
      'คุณรักอย่างเปิดเผยและชอบเป็นฝ่ายเริ่มก่อน',
      'Anda mencintai dengan terbuka dan suka memulai lebih dulu.',
    ),
    need: text(
      'You need room to move, and somebody who cheers for you.',
      'คุณต้องการอิสระและคนที่คอยเชียร์',
      'Anda butuh ruang gerak dan seseorang yang menyemangati.',
    ),
    work: text(
      'You set things going where others still hesitate.',
      'คุณเริ่มลงมือในขณะที่คนอื่นยังลังเล',
      'Anda memulai saat orang lain masih ragu.',
    ),
    lesson: text(
      'Rest is no defeat: a fire that never sleeps burns out.',
      'การพักไม่ใช่ความพ่ายแพ้ ไฟที่ไม่เคยพักย่อมมอดไว',
      'Istirahat bukan kekalahan: api yang tak pernah tidur akan padam.',
    ),
  },
  earth: {
    love: text(
      'You love through what you do, day after day.',
      'คุณแสดงความรักผ่านการกระทำทุกวัน',
      'Anda mencintai lewat perbuatan, hari demi hari.',
    ),
    need: text(
      'You need calm, and people who keep their word.',
      'คุณต้องการความสงบและคนที่รักษาคำพูด',
      'Anda butuh ketenangan dan orang yang menepati janji.',
    ),
    work: text(
      'You finish what you begin, and it lasts.',
      'คุณทำสิ่งที่เริ่มไว้จนเสร็จ และมันอยู่ได้นาน',
      'Anda menyelesaikan yang dimulai, dan hasilnya tahan lama.',
    ),
    lesson: text(
      'Not everything has to be perfect before you show it.',
      'ไม่จำเป็นต้องสมบูรณ์แบบก่อนจึงจะกล้าแสดงออก',
      'Tidak semuanya harus sempurna sebelum Anda tunjukkan.',
    ),
  },
  air: {
    love: text(
      'You fall in love with a good conversation.',
      'คุณตกหลุมรักบทสนทนาดี ๆ',
      'Anda jatuh cinta pada percakapan yang baik.',
    ),
    need: text(
      'You need friends, new ideas and an open window.',
      'คุณต้องการเพื่อน ความคิดใหม่ ๆ และพื้นที่ให้หายใจ',
      'Anda butuh teman, gagasan baru, dan ruang bernapas.',
    ),
    work: text(
      'You connect people and thoughts that had never met.',
      'คุณเชื่อมผู้คนและความคิดที่ไม่เคยพบกัน',
      'Anda menghubungkan orang dan gagasan yang belum pernah bertemu.',
    ),
    lesson: text(
      'A feeling needs no reason to be true.',
      'ความรู้สึกไม่ต้องมีเหตุผลก็เป็นจริงได้',
      'Perasaan tak perlu alasan untuk menjadi benar.',
    ),
  },
  water: {
    love: text(
      'You love deeply, and feel what others leave unsaid.',
      'คุณรักลึกซึ้งและรับรู้สิ่งที่คนอื่นไม่ได้พูด',
      'Anda mencintai dengan dalam dan merasakan yang tak terucap.',
    ),
    need: text(
      'You need a safe place, and time to yourself.',
      'คุณต้องการพื้นที่ปลอดภัยและเวลาส่วนตัว',
      'Anda butuh tempat aman dan waktu untuk diri sendiri.',
    ),
    work: text(
      'You understand what people need before they ask.',
      'คุณเข้าใจสิ่งที่คนต้องการก่อนเขาจะเอ่ยปาก',
      'Anda memahami kebutuhan orang sebelum mereka meminta.',
    ),
    lesson: text(
      'You may help without carrying it all yourself.',
      'คุณช่วยได้โดยไม่ต้องแบกทุกอย่างไว้คนเดียว',
      'Anda boleh membantu tanpa memikul semuanya sendiri.',
    ),
  },
};

/**
 * The sentences refer to values by name, so a new placeholder needs an entry in values, or it
 * turns into nothing. The text born is a fragment that goes into purpose through %place. It starts
 * with a space because %place follows the word before it directly, and disappears with it when no
 * birthplace is known.
 */
const sentences = {
  sun: text(
    'With the sun in %sun, you shine through %sunGift.',
    'เมื่อดวงอาทิตย์อยู่ใน%sun คุณโดดเด่นด้วย%sunGift',
    'Dengan matahari di %sun, Anda bersinar lewat %sunGift.',
  ),
  moon: text(
    'Your moon in %moon rests on %moonGift.',
    'ดวงจันทร์ใน%moonทำให้ใจคุณพึ่งพา%moonGift',
    'Bulan Anda di %moon bersandar pada %moonGift.',
  ),
  rising: text(
    'People first notice %risingGift.',
    'สิ่งแรกที่คนเห็นคือ%risingGift',
    'Yang pertama dilihat orang adalah %risingGift.',
  ),
  noRising: text(
    'It takes the time of your birth to know this sign.',
    'ต้องรู้เวลาเกิดจึงจะบอกลัคนาได้',
    'Tanda ini hanya bisa diketahui dari jam lahir Anda.',
  ),
  synthesis: text(
    '%sunGift and %moonGift make a rare pair: use them together.',
    '%sunGiftกับ%moonGiftเป็นคู่ที่หาได้ยาก จงใช้ไปพร้อมกัน',
    '%sunGift dan %moonGift adalah pasangan langka: gunakan bersama.',
  ),
  oneSign: text(
    'Sun and moon shared a sign at your birth: what you show is what you feel.',
    'ดวงอาทิตย์และดวงจันทร์อยู่ราศีเดียวกันตอนคุณเกิด สิ่งที่คุณแสดงออกจึงตรงกับใจ',
    'Matahari dan bulan berada di zodiak yang sama saat Anda lahir: yang Anda tunjukkan adalah yang Anda rasakan.',
  ),
  pattern: text(
    'You are drawn to people who value %moonGift.',
    'คุณมักถูกดึงดูดโดยคนที่เห็นค่า%moonGift',
    'Anda tertarik pada orang yang menghargai %moonGift.',
  ),
  career: text(
    'Look for work that asks for %sunGift every day.',
    'มองหางานที่ได้ใช้%sunGiftทุกวัน',
    'Carilah pekerjaan yang membutuhkan %sunGift setiap hari.',
  ),
  purpose: text(
    'You are here to teach others a little of %sunGift%place.',
    'คุณเกิดมาเพื่อแบ่งปัน%sunGiftให้ผู้อื่น%place',
    'Anda hadir untuk membagikan %sunGift kepada orang lain%place.',
  ),
  energies: text(
    'Jupiter stands well for %sun this season.',
    'ช่วงนี้ดาวพฤหัสบดีส่งผลดีต่อ%sun',
    'Jupiter berpihak pada %sun musim ini.',
  ),
  chances: text(
    'A door opens where you show %moonGift.',
    'โอกาสจะมาเมื่อคุณแสดง%moonGift',
    'Pintu terbuka saat Anda menunjukkan %moonGift.',
  ),
  challenges: text(
    'Saturn asks you to keep one promise at a time.',
    'ดาวเสาร์ขอให้คุณรักษาสัญญาทีละข้อ',
    'Saturnus meminta Anda menepati satu janji pada satu waktu.',
  ),
  healing: text(
    'Be as kind to yourself as you are to others.',
    'ใจดีกับตัวเองให้เท่ากับที่ใจดีกับคนอื่น',
    'Perlakukan diri sebaik Anda memperlakukan orang lain.',
  ),
  change: text(
    'Let %moonGift grow quieter and deeper this year.',
    'ปีนี้ให้%moonGiftเงียบและลึกขึ้น',
    'Biarkan %moonGift menjadi lebih tenang dan dalam tahun ini.',
  ),
  affirmation: text('I trust in who I am.', 'ฉันเชื่อมั่นในตัวเอง', 'Saya percaya pada diri saya.'),
  secondAffirmation: text('Every day I grow a little.', 'ฉันเติบโตขึ้นทุกวัน', 'Setiap hari saya bertumbuh.'),
  born: text(' in %city and far beyond', ' ทั้งใน %city และที่อื่น ๆ', ' di %city dan di mana pun'),
} satisfies Record<string, LocalText>;

/** The hours since midnight for a time such as "07:05 PM". */
const hourOf = (time: string) => {
  // The remainder handles twelve o'clock: "12:30 AM" gives 0, "12:30 PM" gives 0 + 12 = 12, and
  // "07:05 PM" gives 7 + 12 = 19. Minutes are checked for their form but don't count. A time in
  // another form gives NaN.
  const [, hour, half] = /^(\d{2}):\d{2} (AM|PM)$/.exec(time) ?? [];
  return (Number(hour) % 12) + (half === 'PM' ? 12 : 0);
};

/**
 * Milliseconds in a day, the unit that turns the result of Date.parse into days.
 */
const DAY = 86_400_000;
/** How many days the moon takes to pass through all signs. */
const MOON_ROUND = 27.32;

/**
 * The date must begin with year, month and day, as in "1990-06-06", since sunSignIndex cuts the
 * month and day out by position. Without a time the report explains that the rising sign is
 * unknown, and without a location it leaves the city out.
 */
type Born = { dateOfBirth: string; birthTime?: string; birthLocation?: { city: string } };

/** Depends on the date, hour and place of birth. */
export const writePersonalReading = (born: Born, language: keyof LocalText): PersonalReport => {
  // The position is kept beside the sign, because the rising sign counts on from it. For Taurus,
  // at 1, and "07:05 PM", (19 + 18) / 2 is rounded down to 18, and 1 + 18 = 19 wraps around to 7,
  // Scorpio. At six in the morning the step is 12, a full circle back to the sun sign. Adding 18
  // instead of subtracting 6 keeps the step from going below zero.
  const place = sunSignIndex(born.dateOfBirth);
  // The part of the current moon round that has passed, counted from the start of 1970. For
  // "1990-06-06" that is 7461 days, or about 273.097 rounds, which leaves 0.097.
  const round = (Date.parse(born.dateOfBirth) / DAY / MOON_ROUND) % 1;
  const sun = signAt(place);
  // Dates before 1970 leave a negative remainder, and adding 1 moves it into the range from 0 to
  // 1. The day before 1970 gives about -0.037, then 0.963, and times 12 this is sign 11, Pisces.
  // The 0.097 of "1990-06-06" gives sign 1, Taurus.
  const moon = signAt(Math.floor((round < 0 ? round + 1 : round) * 12));
  // At dawn the rising sign is the sun sign. Every two hours the next one follows.
  const rising = born.birthTime ? signAt(place + Math.floor((hourOf(born.birthTime) + 18) / 2)) : undefined;

  // Filled once for all sentences. The city is put into its fragment here, because say goes over a
  // sentence only once and wouldn't fill a placeholder inside an inserted value.
  const values: Record<string, string> = {
    sun: sun.name[language],
    sunGift: sun.gift[language],
    moon: moon.name[language],
    moonGift: moon.gift[language],
    risingGift: rising?.gift[language] ?? '',
    place: born.birthLocation ? sentences.born[language].replace('%city', born.birthLocation.city) : '',
  };
  // The pattern takes the longest name, so %sunGift isn't read as %sun followed by "Gift". The
  // first letter is raised because gifts are written in lower case and synthesis begins with one:
  // "your patience and ..." becomes "Your patience and ...". Thai letters have no upper case and
  // stay as they are.
  const say = (sentence: keyof typeof sentences) => {
    const words = sentences[sentence][language].replace(/%(\w+)/g, (_, name: string) => values[name] ?? '');
    return words.charAt(0).toUpperCase() + words.slice(1);
  };
  // The element of the sun decides love, work and lesson, that of the moon only the needs. The two
  // can differ, so one report may mix two elements.
  const nature = natures[sun.element];
  const heart = natures[moon.element];

  // The comparison of sun and moon below tests for the same object. It works because signAt
  // returns the entries of signs themselves and not copies. For "1990-06-06" both are Taurus, so
  // the synthesis uses oneSign. The summary repeats sentences from the sections above word for
  // word, since say gives the same result for the same key.
  return {
    corePersonality: {
      sunSign: { sign: sun.name[language], interpretation: say('sun') },
      moonSign: { sign: moon.name[language], interpretation: say('moon') },
      risingSign: { sign: rising?.name[language] ?? '', interpretation: say(rising ? 'rising' : 'noRising') },
      synthesis: say(sun === moon ? 'oneSign' : 'synthesis'),
    },
    emotionalDynamics: {
      loveStyle: nature.love[language],
      emotionalNeeds: heart.need[language],
      relationshipPatterns: say('pattern'),
    },
    careerPurpose: {
      professionalStrengths: nature.work[language],
      idealCareerPath: say('career'),
      lifePurpose: say('purpose'),
    },
    currentTransits: {
      currentEnergies: say('energies'),
      opportunities: say('chances'),
      challenges: say('challenges'),
    },
    innerPatterns: {
      karmicLessons: nature.lesson[language],
      healingPath: say('healing'),
      transformationAreas: say('change'),
    },
    summary: {
      keyInsights: [say('sun'), heart.need[language], nature.work[language]],
      affirmations: [say('affirmation'), say('secondAffirmation')],
    },
  };
};
