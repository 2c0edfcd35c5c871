/*
 * Holds the dental entries of the catalogue, from cleaning to implants, in one object that is
 * filled when the module loads. Each entry passes a tag id, a name and a description in three
 * languages, and a varying number of included items to treatment. Length and number of visits are
 * mentioned only in the prose, so no code can read them from here. A course such as braces is a
 * single entry; lists of separate visits and payments have their own form in serviceSteps.
 */
import { text } from '../../LocalText';
import { included, treatment } from './treatment';

/**
 * Entries that share a tag are variants of one kind of treatment and need texts that tell them
 * apart. Under 103, wisdomPulled is for a tooth that has come through and wisdomSurgery for one
 * under the gum; both include X-ray, anaesthetic and medicine, and the surgery adds a follow-up,
 * which fits the stitches that come out after seven days. Every entry includes the dentist, an
 * X-ray or both. The items are separate arguments after the description, so another one is simply
 * appended. Keys are inferred from the object, and a removed key shows up as a compile error
 * wherever it is used.
 */
export const dentalTreatments = {
  scaling: treatment(
    101,
    text('Scaling and polishing', 'ขูดหินปูนและขัดฟัน', 'Scaling dan poles gigi'),
    text(
      'A dental cleaning: removes tartar above the gums and polishes away tea and coffee stains, in about 45 minutes.',
      'ขจัดหินปูนเหนือเหงือกและขัดคราบชากาแฟ ใช้เวลาประมาณ 45 นาที',
      'Membersihkan karang gigi dan noda teh atau kopi, sekitar 45 menit.',
    ),
    included.dentist,
  ),
  scalingAirflow: treatment(
    101,
    text('Scaling with Airflow polishing', 'ขูดหินปูนพร้อมขัดฟันแอร์โฟลว์', 'Scaling dengan poles Airflow'),
    text(
      'A deep cleaning: scaling, then a fine jet of water and powder that reaches between the teeth. Gentle on sensitive gums.',
      'ขูดหินปูนแล้วพ่นละอองน้ำผสมผงละเอียดเข้าซอกฟัน อ่อนโยนต่อเหงือก',
      'Scaling lalu semprotan air dan bubuk halus ke sela gigi, lembut untuk gusi sensitif.',
    ),
    included.dentist,
  ),
  filling: treatment(
    102,
    text('Tooth-colored filling', 'อุดฟันสีเหมือนฟัน', 'Tambal gigi sewarna gigi'),
    text(
      'Closes a small cavity with resin in the color of your teeth, in one visit.',
      'อุดฟันผุด้วยวัสดุเรซินสีเหมือนฟันธรรมชาติ เสร็จในครั้งเดียว',
      'Menutup lubang kecil dengan resin sewarna gigi dalam satu kunjungan.',
    ),
    included.dentist,
    included.anaesthetic,
  ),
  wisdomPulled: treatment(
    103,
    text('Wisdom tooth removal', 'ถอนฟันคุด', 'Cabut gigi bungsu'),
    text(
      'For a wisdom tooth that has come through. You can eat soft food the same evening.',
      'สำหรับฟันคุดที่ขึ้นพ้นเหงือกแล้ว รับประทานอาหารอ่อนได้ในเย็นวันเดียวกัน',
      'Untuk gigi bungsu yang sudah tumbuh. Malamnya sudah bisa makan makanan lunak.',
    ),
    included.xray,
    included.anaesthetic,
    included.medicine,
  ),
  wisdomSurgery: treatment(
    103,
    text('Impacted wisdom tooth surgery', 'ผ่าฟันคุด', 'Operasi gigi bungsu'),
    text(
      'For a wisdom tooth that lies under the gum. Stitches come out after seven days.',
      'สำหรับฟันคุดที่ฝังใต้เหงือก ตัดไหมหลังผ่าตัด 7 วัน',
      'Untuk gigi bungsu yang terpendam. Jahitan dilepas setelah tujuh hari.',
    ),
    included.xray,
    included.anaesthetic,
    included.medicine,
    included.followUp,
  ),
  rootFront: treatment(
    104,
    text('Root canal, front tooth', 'รักษารากฟันหน้า', 'Perawatan saluran akar gigi depan'),
    text(
      'Saves a tooth whose nerve is inflamed. Two or three visits.',
      'เก็บฟันที่ประสาทฟันอักเสบไว้ใช้งานต่อ ใช้เวลา 2-3 ครั้ง',
      'Menyelamatkan gigi dengan saraf meradang, dua sampai tiga kunjungan.',
    ),
    included.xray,
    included.anaesthetic,
  ),
  whiteningLight: treatment(
    105,
    text('Whitening with cool light', 'ฟอกสีฟันด้วยแสงเย็น', 'Pemutihan gigi dengan cahaya dingin'),
    text(
      'Several shades lighter in an hour, under a lamp that does not warm the teeth.',
      'ฟันขาวขึ้นหลายเฉดใน 1 ชั่วโมง ด้วยแสงเย็นที่ไม่ทำให้ฟันร้อน',
      'Beberapa tingkat lebih putih dalam satu jam tanpa memanaskan gigi.',
    ),
    included.dentist,
  ),
  whiteningHome: treatment(
    105,
    text('Whitening kit for home', 'ชุดฟอกสีฟันที่บ้าน', 'Paket pemutih gigi di rumah'),
    text(
      'Trays made to fit your teeth, and gel for two weeks.',
      'ถาดฟอกสีฟันเฉพาะบุคคลพร้อมเจลสำหรับใช้ 2 สัปดาห์',
      'Cetakan sesuai gigi Anda dan gel untuk dua minggu.',
    ),
    included.dentist,
  ),
  bracesMetal: treatment(
    106,
    text('Metal braces, whole course', 'จัดฟันโลหะ ตลอดการรักษา', 'Behel logam, seluruh perawatan'),
    text(
      'All visits until the teeth are straight, usually 18 to 24 months.',
      'รวมทุกครั้งที่นัดจนฟันเรียงตัวสวย ประมาณ 18-24 เดือน',
      'Semua kunjungan sampai gigi rapi, biasanya 18 sampai 24 bulan.',
    ),
    included.xray,
    included.dentist,
  ),
  aligners: treatment(
    106,
    text('Clear aligners', 'จัดฟันใส', 'Aligner bening'),
    text(
      'Nearly invisible trays that you change every ten days. A scan shows the result before you start.',
      'เครื่องมือจัดฟันใสเปลี่ยนทุก 10 วัน สแกนดูผลลัพธ์ได้ก่อนเริ่ม',
      'Aligner hampir tak terlihat, diganti setiap sepuluh hari. Hasilnya bisa dilihat sebelum mulai.',
    ),
    included.dentist,
    included.xray,
  ),
  retainer: treatment(
    107,
    text('Clear retainer', 'รีเทนเนอร์ใส', 'Retainer bening'),
    text(
      'Keeps straight teeth where they are. Ready three days after the scan.',
      'คงฟันที่จัดแล้วให้อยู่ตำแหน่งเดิม รับได้ใน 3 วันหลังสแกน',
      'Menjaga gigi tetap rapi. Siap tiga hari setelah pemindaian.',
    ),
    included.dentist,
  ),
  veneer: treatment(
    108,
    text('Ceramic veneer', 'วีเนียร์เซรามิก', 'Veneer keramik'),
    text(
      'A thin ceramic shell that covers chips, gaps and stains that whitening cannot reach.',
      'แผ่นเซรามิกบางปิดรอยบิ่น ช่องว่าง และคราบที่ฟอกสีไม่ออก',
      'Lapisan keramik tipis yang menutupi gigi gompal, celah, dan noda membandel.',
    ),
    included.dentist,
    included.anaesthetic,
  ),
  implant: treatment(
    109,
    text('Dental implant with crown', 'รากฟันเทียมพร้อมครอบฟัน', 'Implan gigi dengan mahkota'),
    text(
      'A titanium root and a crown that chews like your own tooth. Three to four months in all.',
      'รากไทเทเนียมพร้อมครอบฟัน เคี้ยวได้เหมือนฟันธรรมชาติ รวม 3-4 เดือน',
      'Akar titanium dan mahkota yang mengunyah seperti gigi asli, total tiga sampai empat bulan.',
    ),
    included.xray,
    included.anaesthetic,
    included.medicine,
    included.followUp,
  ),
};
