/*
 * Holds the catalogue entries for skin care, hair removal, massage and cosmetic injections as one
 * object, built once when the module loads. Every entry goes through treatment with a tag id, a
 * name, a description and then one or more items from included, which tell what the customer gets
 * with it. Names and descriptions are written in English, Thai and Indonesian, in that order.
 * Prices and branches have no place here; an entry only says what is done.
 */
import { text } from '../../LocalText';
import { included, treatment } from './treatment';

/**
 * The object has no type annotation, so its keys are inferred and code that uses a wrong key fails
 * to compile; renaming a key means changing its users too. The first argument is a tag, not an id
 * of the entry, and repeats on purpose: lipFiller and chinFiller both carry 212, while 214 and 215
 * have one entry each. The included items are chosen per entry: both entries under 211 list a
 * consultation and anaesthetic, but only threadLift adds a follow-up. Figures sit inside the
 * texts, so changing the 10 threads of threadLift means editing the name in all three languages.
 */
export const beautyTreatments = {
  deepFacial: treatment(
    201,
    text('Deep-cleansing facial', 'ทรีตเมนต์ทำความสะอาดผิวล้ำลึก', 'Facial pembersihan mendalam'),
    text(
      'Opens and clears the pores, then calms the skin with a cold mask.',
      'ทำความสะอาดรูขุมขนและปลอบประโลมผิวด้วยมาสก์เย็น',
      'Membersihkan pori-pori lalu menenangkan kulit dengan masker dingin.',
    ),
    included.cleansing,
  ),
  vitaminFacial: treatment(
    201,
    text('Vitamin C glow facial', 'ทรีตเมนต์วิตามินซีผิวใส', 'Facial cerah vitamin C'),
    text(
      'Vitamin C is carried into the skin by a mild current: an even tone without needles.',
      'ผลักวิตามินซีเข้าสู่ผิวด้วยกระแสไฟอ่อน ๆ สีผิวสม่ำเสมอโดยไม่ต้องใช้เข็ม',
      'Vitamin C dihantarkan arus lembut, warna kulit merata tanpa jarum.',
    ),
    included.cleansing,
  ),
  acneCourse: treatment(
    202,
    text('Acne treatment, 5 visits', 'คอร์สรักษาสิว 5 ครั้ง', 'Perawatan jerawat, 5 kunjungan'),
    text(
      'Extraction, blue light and a plan for home, adjusted at every visit.',
      'กดสิว ฉายแสงสีฟ้า และแผนดูแลที่บ้าน ปรับตามผิวทุกครั้ง',
      'Ekstraksi, cahaya biru, dan rencana perawatan di rumah yang disesuaikan setiap kunjungan.',
    ),
    included.consultation,
    included.medicine,
  ),
  scarLaser: treatment(
    202,
    text('Fractional laser for acne scars', 'เลเซอร์หลุมสิว', 'Laser fraksional untuk bekas jerawat'),
    text(
      'Builds new collagen under old scars. Expect three days of redness.',
      'กระตุ้นคอลลาเจนใหม่ใต้รอยหลุมสิว ผิวแดงประมาณ 3 วัน',
      'Merangsang kolagen baru di bawah bekas luka. Kemerahan sekitar tiga hari.',
    ),
    included.consultation,
    included.anaesthetic,
  ),
  hairUnderarms: treatment(
    203,
    text('Underarm laser hair removal', 'เลเซอร์กำจัดขนรักแร้', 'Laser hilangkan bulu ketiak'),
    text(
      'Fewer and finer hairs after every session, and brighter skin.',
      'ขนบางลงทุกครั้งที่ทำ ผิวใต้วงแขนกระจ่างขึ้น',
      'Bulu makin tipis setiap sesi dan kulit lebih cerah.',
    ),
    included.consultation,
  ),
  hairLegs: treatment(
    203,
    text('Lower-leg laser hair removal', 'เลเซอร์กำจัดขนหน้าแข้ง', 'Laser hilangkan bulu betis'),
    text(
      'Both lower legs in half an hour, with a cooling head that keeps it comfortable.',
      'หน้าแข้งทั้งสองข้างเสร็จใน 30 นาที หัวเลเซอร์เย็นสบายผิว',
      'Kedua betis dalam setengah jam dengan kepala pendingin yang nyaman.',
    ),
    included.consultation,
  ),
  thaiMassage: treatment(
    204,
    text('Thai massage, 90 minutes', 'นวดแผนไทย 90 นาที', 'Pijat Thai, 90 menit'),
    text(
      'Stretches and pressure for a back that sits all day.',
      'กดจุดและยืดเหยียดสำหรับหลังที่นั่งทำงานทั้งวัน',
      'Peregangan dan tekanan untuk punggung yang duduk seharian.',
    ),
    included.tea,
  ),
  aromaMassage: treatment(
    204,
    text('Aroma oil massage, 60 minutes', 'นวดน้ำมันอโรมา 60 นาที', 'Pijat minyak aroma, 60 menit'),
    text(
      'Warm oil with lemongrass or jasmine, slow strokes, a quiet room.',
      'น้ำมันอุ่นกลิ่นตะไคร้หรือมะลิ นวดช้า ๆ ในห้องเงียบสงบ',
      'Minyak hangat serai atau melati, gerakan lambat, ruang yang tenang.',
    ),
    included.tea,
  ),
  ultrasoundLift: treatment(
    211,
    text('Ultrasound face lift', 'ยกกระชับหน้าด้วยอัลตราซาวด์', 'Pengencangan wajah ultrasonik'),
    text(
      'Focused ultrasound tightens the layer that surgery would lift. The result grows over three months.',
      'คลื่นอัลตราซาวด์กระชับชั้นผิวลึก เห็นผลชัดขึ้นใน 3 เดือน',
      'Ultrasonik terfokus mengencangkan lapisan dalam. Hasil bertambah selama tiga bulan.',
    ),
    included.consultation,
    included.anaesthetic,
  ),
  threadLift: treatment(
    211,
    text('Thread lift, 10 threads', 'ร้อยไหมกระชับหน้า 10 เส้น', 'Tanam benang, 10 benang'),
    text(
      'Threads that dissolve hold the cheeks up while new collagen forms around them.',
      'ไหมละลายพยุงแก้มระหว่างที่ผิวสร้างคอลลาเจนใหม่',
      'Benang yang larut menahan pipi sementara kolagen baru terbentuk.',
    ),
    included.consultation,
    included.anaesthetic,
    included.followUp,
  ),
  lipFiller: treatment(
    212,
    text('Lip filler, 1 ml', 'ฟิลเลอร์ปาก 1 ซีซี', 'Filler bibir, 1 ml'),
    text(
      'Fuller lips that still move like lips, from a doctor who draws the shape with you first.',
      'ปากอวบอิ่มเป็นธรรมชาติ แพทย์ออกแบบทรงกับคุณก่อนเริ่ม',
      'Bibir lebih penuh dan alami. Dokter merancang bentuknya bersama Anda.',
    ),
    included.consultation,
    included.anaesthetic,
  ),
  chinFiller: treatment(
    212,
    text('Chin filler, 1 ml', 'ฟิลเลอร์คาง 1 ซีซี', 'Filler dagu, 1 ml'),
    text(
      'A little more length in the chin balances the whole face.',
      'เติมคางให้ยาวขึ้นเล็กน้อย ใบหน้าดูสมดุล',
      'Sedikit tambahan di dagu menyeimbangkan seluruh wajah.',
    ),
    included.consultation,
    included.anaesthetic,
  ),
  foreheadLines: treatment(
    213,
    text('Forehead line smoothing', 'ฉีดลดริ้วรอยหน้าผาก', 'Perawatan garis dahi'),
    text(
      'Relaxes the lines that frowning leaves. Lasts four to six months.',
      'คลายริ้วรอยจากการขมวดคิ้ว อยู่ได้ 4-6 เดือน',
      'Melemaskan garis akibat mengerutkan dahi, bertahan empat sampai enam bulan.',
    ),
    included.consultation,
    included.followUp,
  ),
  jawSlimming: treatment(
    213,
    text('Jaw slimming injection', 'ฉีดลดกราม', 'Suntik tirus rahang'),
    text(
      'Softens a strong jaw muscle, which also helps people who grind their teeth.',
      'ลดขนาดกล้ามเนื้อกราม ช่วยคนที่นอนกัดฟันด้วย',
      'Melembutkan otot rahang dan membantu yang suka menggertakkan gigi.',
    ),
    included.consultation,
    included.followUp,
  ),
  skinBooster: treatment(
    214,
    text('Hyaluronic skin booster', 'ฉีดผิวฉ่ำน้ำไฮยาลูรอน', 'Skin booster hialuronat'),
    text(
      'Tiny drops of moisture placed all over the face. Skin looks rested for months.',
      'เติมความชุ่มชื้นทั่วใบหน้า ผิวดูอิ่มฟูนานหลายเดือน',
      'Tetesan kelembapan di seluruh wajah, kulit tampak segar berbulan-bulan.',
    ),
    included.consultation,
    included.anaesthetic,
  ),
  fatFreezing: treatment(
    215,
    text('Fat freezing, one area', 'สลายไขมันด้วยความเย็น 1 จุด', 'Pembekuan lemak, satu area'),
    text(
      'Cold that fat cells do not survive and skin does. One hour with a book.',
      'ความเย็นที่สลายเซลล์ไขมันโดยไม่ทำร้ายผิว ใช้เวลา 1 ชั่วโมง',
      'Suhu dingin yang menghancurkan sel lemak, bukan kulit. Satu jam saja.',
    ),
    included.consultation,
  ),
};
