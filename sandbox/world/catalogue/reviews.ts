/*
 * Builds made-up patient reviews for a package from fixed sentences and names. The package id
 * seeds the random sequence, and the package's tag leads to a category page, which decides the
 * sentences that can be drawn. Sentences for that page are mixed with general ones, then a count
 * is drawn and each review takes its rating, text, name, upvotes, age and photo flag from the same
 * sequence. Because everything shares one sequence, the order of the draws is part of the result.
 * The caller passes in the current time, and only the creation dates depend on it.
 */
import { type LocalText, text } from '../LocalText';
import { pick, seededRandom } from '../random';
import { AESTHETICS, BEAUTY, categoryTags, DENTAL, HEALTH, SURGERY } from './categories';
import type { Package, Review } from './types';

/**
 * First and last name stay together as a pair, so a draw never mixes two entries. The const
 * assertion keeps each pair a two-element tuple, which lets reviewsOf destructure it into two
 * strings. Names are drawn with replacement: a package with many reviews can show the same name
 * more than once.
 */
const PEOPLE = [
  ['Ploy', 'Srisuk'],
  ['Anan', 'Wongsa'],
  ['Maya', 'Chan'],
  ['Krit', 'Thongdee'],
  ['Nok', 'Panya'],
  ['Sophie', 'Laurent'],
  ['Beam', 'Rattana'],
  ['Daniel', 'Okafor'],
  ['Fah', 'Meesuk'],
  ['Jirayu', 'Boonmee'],
  ['Putri', 'Lestari'],
  ['Tan', 'Kittipong'],
] as const;

/**
 * The rating travels with the sentence it belongs to, so a single draw yields both and a complaint
 * can't end up with five stars. The tuple is read by position in reviewsOf, rating first.
 */
type Words = [rate: number, body: LocalText];

/**
 * These go into the pool of every package, whatever its category, so the wording must suit a
 * dental visit as well as an operation. The ratings 3 and 2 occur only here; the category lists
 * hold nothing below 4. Keep at least one entry: for a page without a list in wordsOf this is the
 * whole pool.
 */
const everywhere: Words[] = [
  [
    5,
    text(
      'Booked in the evening, had an appointment the next morning. No surprises on the bill.',
      'จองตอนเย็น ได้คิวเช้าวันถัดไป ไม่มีค่าใช้จ่ายบานปลาย',
      'Pesan malam hari, besok paginya sudah dapat jadwal. Tidak ada biaya kejutan.',
    ),
  ],
  [
    4,
    text(
      'Friendly staff. I waited twenty minutes, they apologised and brought tea.',
      'พนักงานน่ารัก รอ 20 นาทีแต่ขอโทษและเสิร์ฟชาให้',
      'Staf ramah. Menunggu dua puluh menit, mereka minta maaf dan memberi teh.',
    ),
  ],
  [
    3,
    text(
      'Good work, but the branch is hard to find from the station.',
      'บริการดี แต่ถ้าเดินมาจากสถานี สาขาหายากนิดหน่อย',
      'Hasilnya bagus, tetapi cabangnya sulit ditemukan dari stasiun.',
    ),
  ],
  [
    2,
    text(
      'They moved my appointment twice. The treatment itself was fine.',
      'เลื่อนนัดสองครั้ง ตัวบริการโอเค',
      'Jadwal saya diubah dua kali. Perawatannya sendiri baik.',
    ),
  ],
];

/**
 * Keyed by the page id of a category, not by the tag id that a package carries. The Record type
 * promises a list for any number, although only five keys exist, which is why the lookup in
 * reviewsOf still falls back to an empty list. One dental entry is far longer than the rest, so
 * the data also contains a review of paragraph length. Adding or removing an entry changes the
 * size of the pool and with it which sentences the existing packages draw.
 */
const wordsOf: Record<number, Words[]> = {
  [DENTAL]: [
    [
      5,
      text(
        'The dentist showed me every step on the screen. First time I was not afraid.',
        'หมอให้ดูทุกขั้นตอนบนจอ ครั้งแรกที่ไม่กลัวหมอฟันเลย',
        'Dokter menunjukkan setiap langkah di layar. Pertama kali saya tidak takut.',
      ),
    ],
    [
      5,
      text(
        'Gentle hands, hardly any pain, and my gums stopped bleeding.',
        'มือเบามาก แทบไม่เจ็บ เหงือกไม่เลือดออกแล้ว',
        'Tangannya lembut, hampir tidak sakit, gusi saya berhenti berdarah.',
      ),
    ],
    [
      4,
      text(
        'Clean result. The light made my teeth sensitive for a day, as they had told me. I had put this off for six years, so I wrote down my questions before I came: how long it takes, what it costs if they find something, whether I can go back to work. The dentist answered all of them before she began, and again at the end, with the X-ray beside us. One star off for the parking, which was full both times, and for the music.',
        'ผลออกมาดี เสียวฟันหนึ่งวันตามที่หมอแจ้งไว้ ผลัดมาหกปีแล้ว เลยจดคำถามมาก่อน ใช้เวลานานไหม ถ้าเจอปัญหาเพิ่มต้องจ่ายเท่าไร กลับไปทำงานต่อได้หรือเปล่า คุณหมอตอบครบทุกข้อก่อนเริ่ม และอธิบายอีกครั้งตอนจบพร้อมเปิดภาพเอกซเรย์ให้ดู หักหนึ่งดาวเพราะที่จอดรถเต็มทั้งสองครั้ง กับเพลงที่เปิดดังไปหน่อย แต่โดยรวมประทับใจมาก รอบหน้าจะพาคุณแม่มาตรวจด้วย',
        'Hasilnya bersih. Gigi ngilu sehari, seperti yang sudah dijelaskan. Saya menundanya enam tahun, jadi saya mencatat pertanyaan sebelum datang: berapa lama, berapa biayanya bila ditemukan masalah lain, apakah saya bisa langsung bekerja. Dokter menjawab semuanya sebelum mulai, dan sekali lagi di akhir, dengan foto rontgen di samping kami. Kurang satu bintang untuk parkir yang selalu penuh, dan untuk musiknya.',
      ),
    ],
  ],
  [BEAUTY]: [
    [
      5,
      text(
        'My skin looks rested, and nobody tried to sell me a course.',
        'ผิวดูสดใสขึ้น และไม่มีใครตื๊อขายคอร์สเลย',
        'Kulit tampak segar dan tidak ada yang memaksa membeli paket.',
      ),
    ],
    [
      4,
      text(
        'Relaxing, a little short. Will come back with my sister.',
        'ผ่อนคลายดี แต่สั้นไปนิด จะพาน้องสาวมาอีก',
        'Santai, agak singkat. Akan kembali bersama adik.',
      ),
    ],
  ],
  [AESTHETICS]: [
    [
      5,
      text(
        'The doctor advised less than I had asked for, and was right.',
        'หมอแนะนำให้ทำน้อยกว่าที่ขอ และหมอพูดถูก',
        'Dokter menyarankan lebih sedikit dari yang saya minta, dan ia benar.',
      ),
    ],
    [
      4,
      text(
        'Natural result. A small bruise for three days.',
        'ดูเป็นธรรมชาติ มีรอยช้ำเล็กน้อย 3 วัน',
        'Hasil alami. Sedikit memar selama tiga hari.',
      ),
    ],
  ],
  [HEALTH]: [
    [
      5,
      text(
        'In at seven, out at nine, results on my phone before dinner.',
        'เข้า 7 โมง ออก 9 โมง รู้ผลทางมือถือก่อนมื้อเย็น',
        'Masuk jam tujuh, selesai jam sembilan, hasil di ponsel sebelum makan malam.',
      ),
    ],
    [
      5,
      text(
        'The doctor took time to explain every number to my mother.',
        'หมอใจเย็นอธิบายผลทุกตัวให้คุณแม่ฟัง',
        'Dokter sabar menjelaskan setiap angka kepada ibu saya.',
      ),
    ],
  ],
  [SURGERY]: [
    [
      5,
      text(
        'The nurse answered at eleven at night. I never felt alone with this.',
        'พยาบาลตอบแม้ห้าทุ่ม ไม่เคยรู้สึกว่าต้องผ่านเรื่องนี้คนเดียว',
        'Perawat menjawab jam sebelas malam. Saya tidak pernah merasa sendirian.',
      ),
    ],
    [
      5,
      text(
        'Price as agreed, home after one night, back at work in ten days.',
        'ราคาตรงตามที่ตกลง นอนคืนเดียว กลับไปทำงานใน 10 วัน',
        'Harga sesuai kesepakatan, pulang setelah semalam, kerja lagi sepuluh hari kemudian.',
      ),
    ],
  ],
};

/**
 * Milliseconds in a day, 24 × 60 × 60 × 1000, to match what getTime returns. Days are of fixed
 * length, so a review's time of day can shift by an hour in a zone that changes its clocks.
 */
const DAY = 86_400_000;

/** The reviews of a package: none, a few or many. */
export const reviewsOf = ({ id, tagId }: Package, now: Date): Review[] => {
  // A new generator per call starts again from the package id; an added or moved draw shifts all
  // later values. An unknown tag falls back to HEALTH. Category sentences enter twice to outweigh
  // the general ones: for DENTAL 3 + 3 + 4 = 10 entries, six of them dental. A first draw under
  // 0.15 means no reviews; otherwise a second draw of 0.5 gives ceil(6.5) = 7, at most 13. Review
  // ids therefore fit in the two digits that id * 100 leaves: package 7 gets 700 to 712. Cubing
  // keeps most upvotes low: 0.5 gives 5, not 20.
  const chance = seededRandom(id);
  const pageId = categoryTags.find((tag) => tag.id === tagId)?.pageId ?? HEALTH;
  const words = [...(wordsOf[pageId] ?? []), ...(wordsOf[pageId] ?? []), ...everywhere];
  const count = chance() < 0.15 ? 0 : Math.ceil(chance() * 13);
  return Array.from({ length: count }, (_, index) => {
    const [rate, body] = pick(words, chance());
    const [firstName, lastName] = pick(PEOPLE, chance());
    return {
      id: id * 100 + index,
      packageId: id,
      firstName,
      lastName,
      body,
      rate,
      upvotes: Math.floor(chance() ** 3 * 40),
      createdAt: new Date(now.getTime() - Math.ceil(chance() * 400) * DAY),
      hasPhoto: chance() < 0.25,
    };
  });
};
