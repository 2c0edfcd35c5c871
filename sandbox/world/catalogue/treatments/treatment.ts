import { type LocalText, text } from '../../LocalText';

/** A treatment that several brands offer, each at its own price. */
type Treatment = { tagId: number; name: LocalText; about: LocalText; includes: LocalText[] };

export const included = {
  consultation: text('A talk with the doctor', 'ปรึกษาแพทย์', 'Konsultasi dengan dokter'),
  dentist: text('A check by the dentist', 'ทันตแพทย์ตรวจช่องปาก', 'Pemeriksaan oleh dokter gigi'),
  xray: text('The X-ray that is needed', 'เอกซเรย์ที่จำเป็น', 'Rontgen yang diperlukan'),
  anaesthetic: text('Local anaesthetic', 'ยาชาเฉพาะที่', 'Bius lokal'),
  medicine: text('Medicine to take home', 'ยากลับบ้าน', 'Obat untuk dibawa pulang'),
  followUp: text('One follow-up visit', 'นัดติดตามผล 1 ครั้ง', 'Satu kali kontrol'),
  report: text('The results, explained by a doctor', 'แพทย์อธิบายผลตรวจ', 'Hasil yang dijelaskan dokter'),
  blood: text('Blood and urine tests', 'ตรวจเลือดและปัสสาวะ', 'Tes darah dan urine'),
  cleansing: text('Cleansing before and a mask after', 'ทำความสะอาดผิวก่อนและมาสก์หลังทำ', 'Pembersihan dan masker'),
  vaccine: text('The vaccine and the injection', 'วัคซีนและค่าฉีด', 'Vaksin dan biaya suntik'),
  record: text('An entry in your vaccination record', 'บันทึกในสมุดวัคซีน', 'Catatan di buku vaksin'),
  room: text('A private room for one night', 'ห้องพักเดี่ยว 1 คืน', 'Kamar pribadi satu malam'),
  surgeon: text('The fees of surgeon and anaesthetist', 'ค่าแพทย์ผ่าตัดและวิสัญญีแพทย์', 'Biaya dokter bedah dan anestesi'),
  coordinator: text(
    'A nurse who answers before and after',
    'พยาบาลผู้ประสานงานก่อนและหลังผ่าตัด',
    'Perawat pendamping sebelum dan sesudah',
  ),
  tea: text('Herbal tea and a warm compress', 'ชาสมุนไพรและลูกประคบ', 'Teh herbal dan kompres hangat'),
};

export const treatment = (tagId: number, name: LocalText, about: LocalText, ...includes: LocalText[]): Treatment => ({
  tagId,
  name,
  about,
  includes,
});
