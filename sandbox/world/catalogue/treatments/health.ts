/*
 * Holds the medical entries that need no hospital stay: check-ups, heart and cancer tests, allergy
 * tests, vaccines, physiotherapy and eye care. All of them are built by treatment while the module
 * loads, from a tag id, a name, a description and the items that come with it. The items follow
 * from how the treatment is done: blood tests bring a report, vaccines bring a record, and
 * physiotherapy lists just a consultation. Ages, doses and numbers of tests are part of the texts
 * and are not checked anywhere here.
 */
import { text } from '../../LocalText';
import { included, treatment } from './treatment';

/**
 * The tag groups entries but doesn't settle what they include. Under 303, cancerMarkers lists a
 * blood test and a report, while colonoscopy lists a surgeon, medicine and a report; under 305,
 * allergyFood has a report and allergySkin doesn't, as its answer comes after 20 minutes on the
 * spot. So choose the items for each new entry rather than copying a neighbour with the same tag.
 * Wherever included.blood appears, included.report does too, and the four vaccines all pair
 * included.vaccine with included.record. Numbers such as the 36 foods of allergyFood are repeated
 * in each language and have to be changed together.
 */
export const healthTreatments = {
  checkupBasic: treatment(
    301,
    text('Basic health check-up', 'ตรวจสุขภาพพื้นฐาน', 'Medical check-up dasar'),
    text(
      'Twelve tests for people under 35: blood count, sugar, fats, kidneys and liver.',
      'ตรวจ 12 รายการ สำหรับอายุต่ำกว่า 35 ปี: เม็ดเลือด น้ำตาล ไขมัน ไต และตับ',
      'Dua belas tes untuk usia di bawah 35: darah, gula, lemak, ginjal, dan hati.',
    ),
    included.blood,
    included.report,
  ),
  checkupFull: treatment(
    301,
    text('Full health check-up', 'ตรวจสุขภาพแบบครบ', 'Medical check-up lengkap'),
    text(
      'Thirty tests with chest X-ray, ECG and an ultrasound of the belly. Half a day, breakfast after.',
      'ตรวจ 30 รายการ พร้อมเอกซเรย์ปอด คลื่นไฟฟ้าหัวใจ และอัลตราซาวด์ช่องท้อง มีอาหารเช้าหลังตรวจ',
      'Tiga puluh tes dengan rontgen dada, EKG, dan USG perut. Setengah hari, dengan sarapan.',
    ),
    included.blood,
    included.xray,
    included.report,
  ),
  checkupSenior: treatment(
    301,
    text('Check-up for parents over 60', 'ตรวจสุขภาพพ่อแม่วัย 60+', 'Check-up orang tua di atas 60'),
    text(
      'Heart, bones, eyes and memory, at a calm pace and with a wheelchair if it helps.',
      'ตรวจหัวใจ กระดูก ตา และความจำ ไม่เร่งรีบ มีรถเข็นบริการ',
      'Jantung, tulang, mata, dan ingatan dengan tenang, tersedia kursi roda.',
    ),
    included.blood,
    included.report,
  ),
  heartTest: treatment(
    302,
    text('Exercise stress test', 'ตรวจหัวใจด้วยการเดินสายพาน', 'Treadmill test jantung'),
    text(
      'A cardiologist watches your heart while you walk. Tells what an ECG at rest cannot.',
      'แพทย์โรคหัวใจดูการทำงานของหัวใจขณะเดินสายพาน',
      'Dokter jantung memantau jantung saat Anda berjalan.',
    ),
    included.consultation,
    included.report,
  ),
  heartEcho: treatment(
    302,
    text('Heart ultrasound', 'อัลตราซาวด์หัวใจ', 'USG jantung'),
    text(
      'Shows valves and muscle at work, without pain and in half an hour.',
      'ดูลิ้นหัวใจและกล้ามเนื้อหัวใจ ไม่เจ็บ ใช้เวลา 30 นาที',
      'Melihat katup dan otot jantung bekerja tanpa rasa sakit.',
    ),
    included.consultation,
    included.report,
  ),
  cancerMarkers: treatment(
    303,
    text('Tumour marker screening', 'ตรวจสารบ่งชี้มะเร็ง', 'Skrining penanda tumor'),
    text(
      'Five markers from one blood sample, read together with your family history.',
      'ตรวจ 5 ตัวบ่งชี้จากเลือดครั้งเดียว แปลผลร่วมกับประวัติครอบครัว',
      'Lima penanda dari satu sampel darah, dibaca bersama riwayat keluarga.',
    ),
    included.blood,
    included.report,
  ),
  colonoscopy: treatment(
    303,
    text('Colonoscopy', 'ส่องกล้องลำไส้ใหญ่', 'Kolonoskopi'),
    text(
      'Finds and removes polyps while you sleep. Home the same afternoon.',
      'ตรวจและตัดติ่งเนื้อขณะหลับ กลับบ้านได้ในบ่ายวันเดียวกัน',
      'Menemukan dan mengangkat polip saat Anda tidur. Pulang di sore yang sama.',
    ),
    included.surgeon,
    included.medicine,
    included.report,
  ),
  premarital: treatment(
    304,
    text('Check-up before marriage, for two', 'ตรวจสุขภาพก่อนแต่งงาน สำหรับ 2 คน', 'Check-up pranikah, untuk berdua'),
    text(
      'Blood groups, inherited blood disorders and infections, and time for both to ask.',
      'หมู่เลือด โรคเลือดทางพันธุกรรม โรคติดเชื้อ และเวลาให้คู่รักซักถาม',
      'Golongan darah, kelainan darah turunan, dan infeksi, serta waktu bertanya berdua.',
    ),
    included.blood,
    included.report,
  ),
  allergyFood: treatment(
    305,
    text('Food allergy blood test', 'ตรวจเลือดแพ้อาหาร', 'Tes darah alergi makanan'),
    text(
      'Checks 36 common foods, from prawns to peanuts.',
      'ตรวจอาหารที่แพ้บ่อย 36 ชนิด ตั้งแต่กุ้งถึงถั่วลิสง',
      'Memeriksa 36 makanan umum, dari udang sampai kacang.',
    ),
    included.blood,
    included.report,
  ),
  allergySkin: treatment(
    305,
    text('Dust and pollen skin test', 'ทดสอบภูมิแพ้ผิวหนัง ฝุ่นและเกสร', 'Tes kulit debu dan serbuk sari'),
    text(
      'Twelve tiny pricks on the arm, the answer after 20 minutes.',
      'สะกิดผิวที่แขน 12 จุด รู้ผลใน 20 นาที',
      'Dua belas tusukan kecil di lengan, hasil dalam 20 menit.',
    ),
    included.consultation,
  ),
  papTest: treatment(
    306,
    text('Cervical screening with HPV test', 'ตรวจคัดกรองมะเร็งปากมดลูกพร้อม HPV', 'Skrining serviks dengan tes HPV'),
    text(
      'Done by a woman doctor in a private room. Good for five years when clear.',
      'ตรวจโดยแพทย์หญิงในห้องส่วนตัว ผลปกติเว้นได้ 5 ปี',
      'Oleh dokter wanita di ruang pribadi. Berlaku lima tahun bila hasilnya baik.',
    ),
    included.consultation,
    included.report,
  ),
  breastScan: treatment(
    306,
    text('Mammogram and breast ultrasound', 'แมมโมแกรมและอัลตราซาวด์เต้านม', 'Mamografi dan USG payudara'),
    text(
      'Both pictures in one visit, read by the same radiologist.',
      'ตรวจสองวิธีในครั้งเดียว อ่านผลโดยรังสีแพทย์คนเดียวกัน',
      'Dua pemeriksaan sekali datang, dibaca radiolog yang sama.',
    ),
    included.consultation,
    included.report,
  ),
  fluVaccine: treatment(
    311,
    text('Flu vaccine, 4 strains', 'วัคซีนไข้หวัดใหญ่ 4 สายพันธุ์', 'Vaksin flu, 4 strain'),
    text(
      'This season’s vaccine. Ten minutes without an appointment.',
      'วัคซีนของฤดูกาลนี้ ใช้เวลา 10 นาที ไม่ต้องนัดล่วงหน้า',
      'Vaksin musim ini. Sepuluh menit tanpa janji.',
    ),
    included.vaccine,
    included.record,
  ),
  hpvVaccine: treatment(
    312,
    text('HPV vaccine, 9 strains, 3 doses', 'วัคซีน HPV 9 สายพันธุ์ 3 เข็ม', 'Vaksin HPV 9 strain, 3 dosis'),
    text(
      'Protects women and men from 9 to 45 against the strains that cause most cervical cancers.',
      'ป้องกันสายพันธุ์ที่ก่อมะเร็งปากมดลูกส่วนใหญ่ สำหรับหญิงและชายอายุ 9-45 ปี',
      'Melindungi wanita dan pria usia 9 sampai 45 dari penyebab utama kanker serviks.',
    ),
    included.vaccine,
    included.record,
  ),
  hepatitisVaccine: treatment(
    313,
    text('Hepatitis B vaccine, 3 doses', 'วัคซีนไวรัสตับอักเสบบี 3 เข็ม', 'Vaksin hepatitis B, 3 dosis'),
    text(
      'Three injections in six months, then protected for life.',
      'ฉีด 3 เข็มใน 6 เดือน ป้องกันได้ตลอดชีวิต',
      'Tiga suntikan dalam enam bulan, terlindungi seumur hidup.',
    ),
    included.vaccine,
    included.record,
  ),
  shinglesVaccine: treatment(
    313,
    text('Shingles vaccine', 'วัคซีนงูสวัด', 'Vaksin herpes zoster'),
    text(
      'For everybody over 50 who has had chickenpox.',
      'สำหรับผู้ที่อายุ 50 ปีขึ้นไปและเคยเป็นอีสุกอีใส',
      'Untuk usia di atas 50 yang pernah cacar air.',
    ),
    included.vaccine,
    included.record,
  ),
  officeSyndrome: treatment(
    321,
    text('Office syndrome therapy', 'กายภาพออฟฟิศซินโดรม', 'Terapi sindrom kantor'),
    text(
      'Hands, heat and exercises for neck and shoulders, by a physiotherapist who also looks at how you sit.',
      'นวดคลาย ประคบร้อน และท่าบริหารคอบ่าไหล่ พร้อมปรับท่านั่ง',
      'Pijat, panas, dan latihan untuk leher dan bahu, termasuk cara duduk Anda.',
    ),
    included.consultation,
  ),
  kneeTherapy: treatment(
    321,
    text('Knee therapy, 5 visits', 'กายภาพเข่า 5 ครั้ง', 'Terapi lutut, 5 kunjungan'),
    text(
      'Strength and balance after an injury, or before an operation that may then not be needed.',
      'เสริมกำลังกล้ามเนื้อและการทรงตัวหลังบาดเจ็บ หรือก่อนตัดสินใจผ่าตัด',
      'Kekuatan dan keseimbangan setelah cedera atau sebelum operasi.',
    ),
    included.consultation,
  ),
  shockwave: treatment(
    321,
    text('Shockwave for heel pain', 'ช็อกเวฟรองช้ำ', 'Gelombang kejut untuk nyeri tumit'),
    text(
      'Short pulses that start healing where stretching no longer helps.',
      'คลื่นกระแทกกระตุ้นการซ่อมแซมเมื่อการยืดไม่พอ',
      'Denyut singkat yang memulai penyembuhan saat peregangan tak lagi membantu.',
    ),
    included.consultation,
  ),
  eyeCheck: treatment(
    322,
    text('Complete eye check', 'ตรวจสุขภาพตาแบบละเอียด', 'Pemeriksaan mata lengkap'),
    text(
      'Sight, pressure and the back of the eye. Bring sunglasses for the way home.',
      'ตรวจสายตา ความดันตา และจอตา ควรพกแว่นกันแดดมาด้วย',
      'Penglihatan, tekanan, dan bagian belakang mata. Bawa kacamata hitam.',
    ),
    included.consultation,
    included.report,
  ),
  lasik: treatment(
    322,
    text('LASIK, both eyes', 'เลสิกสองข้าง', 'LASIK, kedua mata'),
    text(
      'Fifteen minutes to see without glasses. Most people work again after two days.',
      'เพียง 15 นาที มองชัดโดยไม่ต้องใส่แว่น ทำงานได้ใน 2 วัน',
      'Lima belas menit untuk melihat tanpa kacamata. Kebanyakan bekerja lagi setelah dua hari.',
    ),
    included.surgeon,
    included.medicine,
    included.followUp,
  ),
};
