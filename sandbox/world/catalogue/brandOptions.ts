import { text } from '../LocalText';
import type { BrandOption } from './types';

/** The app draws an icon for each type. ("quic_queue" is how the marketplace spells it.) */
export const brandOptions: BrandOption[] = [
  { id: 1, type: 'easy_to_get_to', name: text('Easy to get to', 'เดินทางสะดวก', 'Mudah dijangkau') },
  { id: 2, type: 'parking', name: text('Parking', 'มีที่จอดรถ', 'Tempat parkir') },
  { id: 3, type: 'quic_queue', name: text('Short queue', 'คิวไม่นาน', 'Antrean cepat') },
  { id: 4, type: 'famous_doctors', name: text('Well-known doctors', 'แพทย์มีชื่อเสียง', 'Dokter ternama') },
  { id: 5, type: 'female_doctor', name: text('Woman doctor', 'มีแพทย์หญิง', 'Dokter wanita') },
  { id: 6, type: 'no_upsell_tactics', name: text('No upselling', 'ไม่ยัดเยียดขาย', 'Tanpa paksaan') },
  { id: 7, type: 'new_technologies', name: text('New equipment', 'เครื่องมือทันสมัย', 'Teknologi baru') },
  { id: 8, type: 'new_branch_opening', name: text('New branch', 'สาขาเปิดใหม่', 'Cabang baru') },
  { id: 9, type: 'closes', name: text('Private rooms', 'ห้องส่วนตัว', 'Ruang pribadi') },
  {
    id: 10,
    type: 'medical_certificate',
    name: text('Medical certificates', 'ออกใบรับรองแพทย์', 'Surat keterangan medis'),
  },
  { id: 11, type: 'up_and_coming_brand', name: text('Up and coming', 'แบรนด์มาแรง', 'Sedang naik daun') },
  { id: 12, type: 'users_voice', name: text('Loved by users', 'ผู้ใช้แนะนำ', 'Disukai pengguna') },
];
