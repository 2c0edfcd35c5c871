import type { z } from 'zod';
import type {
  HairstyleSchema,
  PassportPhotoSpecsSchema,
  PassportPhotoTypeSchema,
} from '@/mini-apps/face-scanner/api/transformSchemas';

type Hairstyle = { category: string; name: string; nameTh: string; description: string };

const hair = (category: string, name: string, nameTh: string, description: string): Hairstyle => ({
  category,
  name,
  nameTh,
  description,
});

export const hairstyles: Record<z.output<typeof HairstyleSchema>, Hairstyle> = {
  lob: hair('medium', 'Lob', 'ลองบ๊อบ', 'A bob that reaches the shoulders'),
  bob: hair('short', 'Bob', 'บ๊อบ', 'Ends at the chin'),
  layer_cut: hair('medium', 'Layer Cut', 'สไลด์เลเยอร์', 'Light steps all around'),
  curtain_bangs: hair('bangs', 'Curtain Bangs', 'หน้าม้าซีทรูแสกกลาง', 'Parted in the middle, longer at the sides'),
  soft_wave: hair('long', 'Soft Wave', 'ลอนอ่อน', 'Loose waves from the ears down'),
  straight_long: hair('long', 'Straight Long', 'ผมยาวตรง', 'Long and smooth'),
  ponytail: hair('updo', 'Ponytail', 'หางม้า', 'Tied high at the back'),
  korean_perm: hair('curls', 'Korean Perm', 'ดัดลอนเกาหลี', 'Round curls with body'),
  wolf_cut: hair('medium', 'Wolf Cut', 'วูล์ฟคัต', 'Short on top, long and wild below'),
  messy_bun: hair('updo', 'Messy Bun', 'มวยยุ่ง ๆ', 'A bun with loose strands'),
  half_up: hair('updo', 'Half Up', 'มัดครึ่งหัว', 'The upper half tied back'),
  pixie_cut: hair('short', 'Pixie Cut', 'พิกซี่คัต', 'Very short, with a soft fringe'),
  side_part: hair('medium', 'Side Part', 'แสกข้าง', 'Combed over from one side'),
  blunt_cut: hair('medium', 'Blunt Cut', 'ตัดปลายตรง', 'One straight line at the ends'),
  shag: hair('medium', 'Shag', 'แช็ก', 'Many short layers'),
  feather_cut: hair('long', 'Feather Cut', 'สไลด์ปลายขนนก', 'Ends that turn outwards'),
  braids: hair('updo', 'Braids', 'ถักเปีย', 'Two braids'),
  spiral_perm: hair('curls', 'Spiral Perm', 'ดัดลอนเกลียว', 'Tight curls from top to bottom'),
  hime_cut: hair('bangs', 'Hime Cut', 'ฮิเมะคัต', 'A straight fringe, cheek-long sides, long hair'),
  baby_bangs: hair('bangs', 'Baby Bangs', 'หน้าม้าเต่อ', 'A fringe high above the brows'),
};

/** Printed with 300 dots an inch. */
const paper = (width: number, height: number, background = 'White'): z.output<typeof PassportPhotoSpecsSchema> => ({
  printSize: `${width} × ${height} cm`,
  pixelWidth: Math.round((width / 2.54) * 300),
  pixelHeight: Math.round((height / 2.54) * 300),
  background,
});

export const documents: Record<z.output<typeof PassportPhotoTypeSchema>, ReturnType<typeof paper>> = {
  thai_id: paper(2.5, 3, 'Light blue'),
  thai_passport: paper(4, 6),
  thai_drivers: paper(2.5, 3),
  resume: paper(2.5, 3, 'Light gray'),
  japan_visa: paper(4.5, 4.5),
  korea_visa: paper(3.5, 4.5),
  china_visa: paper(3.3, 4.8),
  us_visa: paper(5.08, 5.08),
};
