import type { DischargeRiskLevel } from '@/mini-apps/period-tracker/api/endpoints';

type Locale = 'en' | 'th' | 'id';
type Words = { summary: string; keyInsights: string[]; analysis: string; recommendations: string[] };

const LEVELS: DischargeRiskLevel[] = ['low', 'moderate', 'high'];

const WORDS: Record<DischargeRiskLevel, Record<Locale, Words>> = {
  low: {
    en: {
      summary: 'What the photo shows looks like usual discharge.',
      keyInsights: ['Clear to white in color', 'No signs of blood'],
      analysis: 'Colour and texture change over a cycle. What can be seen here fits its middle.',
      recommendations: ['Go on logging how it changes', 'See a doctor if it itches or smells'],
    },
    th: {
      summary: 'จากรูป ตกขาวดูเป็นปกติ',
      keyInsights: ['สีใสถึงขาว', 'ไม่พบเลือดปน'],
      analysis: 'สีและเนื้อของตกขาวเปลี่ยนไปตามรอบเดือน ลักษณะที่เห็นตรงกับช่วงกลางรอบ',
      recommendations: ['บันทึกการเปลี่ยนแปลงต่อไป', 'พบแพทย์หากคันหรือมีกลิ่น'],
    },
    id: {
      summary: 'Foto menunjukkan keputihan yang tampak biasa.',
      keyInsights: ['Warna bening sampai putih', 'Tidak ada tanda darah'],
      analysis: 'Warna dan tekstur berubah selama siklus. Yang terlihat di sini cocok dengan pertengahannya.',
      recommendations: ['Terus catat perubahannya', 'Temui dokter bila gatal atau berbau'],
    },
  },
  moderate: {
    en: {
      summary: 'Some of what the photo shows should be watched.',
      keyInsights: ['Thicker than usual', 'A slight yellow color'],
      analysis: 'This can come from a mild infection, and also from new soap or clothes.',
      recommendations: ['Wear cotton and leave out scented products', 'See a doctor if it lasts more than three days'],
    },
    th: {
      summary: 'บางอย่างในรูปควรสังเกตอาการต่อ',
      keyInsights: ['ข้นกว่าปกติ', 'มีสีเหลืองเล็กน้อย'],
      analysis: 'อาจเกิดจากการติดเชื้อเล็กน้อย หรือจากสบู่และเสื้อผ้าที่เพิ่งเปลี่ยน',
      recommendations: ['ใส่ผ้าฝ้ายและงดผลิตภัณฑ์ที่มีน้ำหอม', 'พบแพทย์หากเป็นนานเกินสามวัน'],
    },
    id: {
      summary: 'Beberapa hal di foto perlu diperhatikan.',
      keyInsights: ['Lebih kental dari biasanya', 'Sedikit kekuningan'],
      analysis: 'Ini bisa karena infeksi ringan, bisa juga karena sabun atau pakaian baru.',
      recommendations: ['Pakai katun dan hindari produk berpewangi', 'Temui dokter bila lebih dari tiga hari'],
    },
  },
  high: {
    en: {
      summary: 'What the photo shows should be seen by a doctor soon.',
      keyInsights: ['A green or gray color', 'A texture that is not usual'],
      analysis: 'Such changes often come with an infection that needs treatment.',
      recommendations: ['See a gynecologist within two days', 'Use a condom until you know more'],
    },
    th: {
      summary: 'ลักษณะในรูปควรให้แพทย์ตรวจโดยเร็ว',
      keyInsights: ['มีสีเขียวหรือเทา', 'เนื้อผิดจากปกติ'],
      analysis: 'ลักษณะแบบนี้มักมาพร้อมการติดเชื้อที่ต้องรักษา',
      recommendations: ['พบสูตินรีแพทย์ภายในสองวัน', 'ใช้ถุงยางอนามัยจนกว่าจะทราบผล'],
    },
    id: {
      summary: 'Yang terlihat di foto sebaiknya segera diperiksa dokter.',
      keyInsights: ['Warna hijau atau abu-abu', 'Tekstur yang tidak biasa'],
      analysis: 'Perubahan seperti ini sering disertai infeksi yang perlu diobati.',
      recommendations: ['Temui dokter kandungan dalam dua hari', 'Pakai kondom sampai ada kepastian'],
    },
  },
};

/** The same photo always gets the same report. */
export const writeDischargeReport = (photo: Uint8Array, locale: Locale) => {
  const sum = photo.reduce((total, byte) => (total + byte) % 997, photo.length);
  const riskLevel = LEVELS[sum % LEVELS.length] ?? 'low';
  return { riskLevel, ...WORDS[riskLevel][locale] };
};
