import { text } from '../LocalText';
import { AESTHETICS, BEAUTY, DENTAL, HEALTH, SURGERY } from './categories';
import type { Article } from './types';

export const articles: Article[] = [
  {
    id: 1,
    slug: 'how-often-scaling',
    pageId: DENTAL,
    scene: 'tooth',
    title: text('How often should tartar be removed?', 'ควรขูดหินปูนบ่อยแค่ไหน', 'Seberapa sering scaling gigi?'),
    paragraphs: [
      text(
        'Twice a year is enough for most people. If your gums bleed when you brush, go sooner.',
        'คนส่วนใหญ่ปีละสองครั้งก็พอ หากแปรงฟันแล้วเลือดออกควรไปเร็วกว่านั้น',
        'Dua kali setahun cukup bagi kebanyakan orang. Bila gusi berdarah, datanglah lebih cepat.',
      ),
      text(
        'Tartar cannot be brushed away: it has to be loosened, and that takes less than an hour.',
        'หินปูนแปรงไม่ออก ต้องขูดโดยทันตแพทย์ ใช้เวลาไม่ถึงชั่วโมง',
        'Karang gigi tak bisa disikat; harus dilepas, kurang dari satu jam.',
      ),
    ],
  },
  {
    id: 2,
    slug: 'wisdom-teeth-out',
    pageId: DENTAL,
    scene: 'tooth',
    title: text('Wisdom teeth: out or not?', 'ฟันคุด ต้องผ่าไหม', 'Gigi bungsu: dicabut atau tidak?'),
    paragraphs: [
      text(
        'A wisdom tooth that stands straight and can be cleaned may stay.',
        'ฟันคุดที่ขึ้นตรงและทำความสะอาดได้ ไม่จำเป็นต้องถอน',
        'Gigi bungsu yang lurus dan bisa dibersihkan boleh dibiarkan.',
      ),
      text(
        'One that lies against its neighbour harms both. An X-ray shows which kind you have.',
        'ซี่ที่เอียงชนฟันข้างเคียงจะทำให้เสียทั้งคู่ เอกซเรย์จะบอกได้',
        'Yang menekan gigi sebelah merusak keduanya. Rontgen menunjukkan jenisnya.',
      ),
    ],
  },
  {
    id: 3,
    slug: 'aligners-or-braces',
    pageId: DENTAL,
    scene: 'smile',
    title: text('Aligners or braces?', 'จัดฟันใสหรือแบบโลหะ', 'Aligner atau behel?'),
    paragraphs: [
      text(
        'Aligners come out for dinner; braces never get forgotten. Both work when they are worn.',
        'แบบใสถอดตอนกินข้าวได้ แบบโลหะไม่มีวันลืมใส่ ทั้งสองได้ผลถ้าใส่สม่ำเสมอ',
        'Aligner bisa dilepas saat makan; behel tak pernah lupa dipakai. Keduanya berhasil bila dipakai.',
      ),
    ],
  },
  {
    id: 4,
    slug: 'acne-what-helps',
    pageId: BEAUTY,
    scene: 'face',
    title: text('Acne: what really helps', 'สิว อะไรช่วยได้จริง', 'Jerawat: apa yang benar-benar membantu'),
    paragraphs: [
      text(
        'Patience and three products: a mild cleanser, one active cream, sunscreen.',
        'ความอดทนและสามอย่าง: คลีนเซอร์อ่อนโยน ครีมรักษาหนึ่งตัว และกันแดด',
        'Kesabaran dan tiga produk: pembersih lembut, satu krim aktif, tabir surya.',
      ),
    ],
  },
  {
    id: 5,
    slug: 'first-filler',
    pageId: AESTHETICS,
    scene: 'face',
    title: text('Before your first filler', 'ก่อนฉีดฟิลเลอร์ครั้งแรก', 'Sebelum filler pertama Anda'),
    paragraphs: [
      text(
        'Ask to see the box being opened, and who will be there if something swells.',
        'ขอดูการแกะกล่องยา และถามว่าใครดูแลหากมีอาการบวม',
        'Minta melihat kotaknya dibuka, dan tanyakan siapa yang menangani bila bengkak.',
      ),
    ],
  },
  {
    id: 6,
    slug: 'reading-your-blood-test',
    pageId: HEALTH,
    scene: 'heart',
    title: text('Reading your blood test', 'อ่านผลเลือดให้เป็น', 'Membaca hasil tes darah'),
    paragraphs: [
      text(
        'One value outside the range is rarely an illness. Two tests and a talk tell more.',
        'ค่าเดียวที่เกินเกณฑ์มักไม่ใช่โรค ตรวจซ้ำและคุยกับแพทย์จะชัดกว่า',
        'Satu nilai di luar batas jarang berarti penyakit. Dua tes dan satu konsultasi lebih jelas.',
      ),
    ],
  },
  {
    id: 7,
    slug: 'flu-season',
    pageId: HEALTH,
    scene: 'shield',
    title: text('When to get the flu vaccine', 'ฉีดวัคซีนไข้หวัดใหญ่เมื่อไหร่ดี', 'Kapan vaksin flu sebaiknya diberikan'),
    paragraphs: [
      text(
        'Before the rains, in April or May. It needs two weeks to work.',
        'ก่อนเข้าหน้าฝน เมษายนหรือพฤษภาคม ใช้เวลา 2 สัปดาห์จึงได้ผล',
        'Sebelum musim hujan. Perlu dua minggu untuk bekerja.',
      ),
    ],
  },
  {
    id: 8,
    slug: 'neck-and-screen',
    pageId: HEALTH,
    scene: 'body',
    title: text('Your neck and your screen', 'คอของคุณกับหน้าจอ', 'Leher dan layar Anda'),
    paragraphs: [
      text(
        'Raise the screen until you look straight ahead. Then stand up every half hour anyway.',
        'ยกจอให้อยู่ระดับสายตา และลุกยืนทุกครึ่งชั่วโมง',
        'Naikkan layar sampai sejajar mata. Tetap berdirilah setiap setengah jam.',
      ),
    ],
  },
  {
    id: 9,
    slug: 'questions-for-your-surgeon',
    pageId: SURGERY,
    scene: 'hospital',
    title: text('Five questions for your surgeon', '5 คำถามที่ควรถามหมอผ่าตัด', 'Lima pertanyaan untuk dokter bedah'),
    paragraphs: [
      text(
        'What happens if I wait? How often do you do this? Who looks after me at night? What will hurt? What does it cost in all?',
        'ถ้ารอจะเป็นอย่างไร หมอทำบ่อยไหม กลางคืนใครดูแล เจ็บตรงไหน รวมทั้งหมดเท่าไร',
        'Apa yang terjadi bila saya menunggu? Seberapa sering Anda melakukannya? Siapa yang menjaga malam hari? Berapa total biayanya?',
      ),
    ],
  },
];
