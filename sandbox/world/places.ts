import { type LocalText, text } from './LocalText';
import { distanceBetween, type Position } from './position';

export type District = Position & {
  id: number;
  name: LocalText;
  city: LocalText;
  postalCode: string;
  country: 'TH' | 'ID';
};

type Station = Position & { id: number; name: LocalText };

const BANGKOK = text('Bangkok', 'กรุงเทพมหานคร');

const bangkok = (
  id: number,
  en: string,
  th: string,
  latitude: number,
  longitude: number,
  postalCode: string,
): District => ({
  id,
  name: text(en, th),
  city: BANGKOK,
  latitude,
  longitude,
  postalCode,
  country: 'TH',
});

/** The districts of Bangkok where brands have branches. */
export const districts: District[] = [
  bangkok(1, 'Pathum Wan', 'ปทุมวัน', 13.7449, 100.532, '10330'),
  bangkok(2, 'Watthana', 'วัฒนา', 13.7387, 100.5743, '10110'),
  bangkok(3, 'Khlong Toei', 'คลองเตย', 13.7167, 100.5745, '10110'),
  bangkok(4, 'Bang Rak', 'บางรัก', 13.7288, 100.524, '10500'),
  bangkok(5, 'Sathon', 'สาทร', 13.7142, 100.5308, '10120'),
  bangkok(6, 'Ratchathewi', 'ราชเทวี', 13.7588, 100.5344, '10400'),
  bangkok(7, 'Phaya Thai', 'พญาไท', 13.7801, 100.5427, '10400'),
  bangkok(8, 'Huai Khwang', 'ห้วยขวาง', 13.7687, 100.5754, '10310'),
  bangkok(9, 'Chatuchak', 'จตุจักร', 13.8186, 100.5607, '10900'),
  bangkok(10, 'Bang Na', 'บางนา', 13.6721, 100.6088, '10260'),
  bangkok(11, 'Khlong San', 'คลองสาน', 13.7263, 100.5072, '10600'),
  bangkok(12, 'Bang Kapi', 'บางกะปิ', 13.7658, 100.6438, '10240'),
  bangkok(13, 'Phra Nakhon', 'พระนคร', 13.7563, 100.5018, '10200'),
];

const station = (id: number, en: string, th: string, latitude: number, longitude: number): Station => ({
  id,
  name: text(en, th),
  latitude,
  longitude,
});

export const stations: Station[] = [
  station(1, 'BTS Siam', 'BTS สยาม', 13.7456, 100.5341),
  station(2, 'BTS Chit Lom', 'BTS ชิดลม', 13.7441, 100.543),
  station(3, 'BTS Asok', 'BTS อโศก', 13.737, 100.5603),
  station(4, 'BTS Phrom Phong', 'BTS พร้อมพงษ์', 13.7305, 100.5697),
  station(5, 'BTS Thong Lo', 'BTS ทองหล่อ', 13.7243, 100.5784),
  station(6, 'BTS Sala Daeng', 'BTS ศาลาแดง', 13.7285, 100.5343),
  station(7, 'BTS Chong Nonsi', 'BTS ช่องนนทรี', 13.7238, 100.5295),
  station(8, 'BTS Victory Monument', 'BTS อนุสาวรีย์ชัยสมรภูมิ', 13.7627, 100.5371),
  station(9, 'BTS Ari', 'BTS อารีย์', 13.7797, 100.5446),
  station(10, 'BTS Mo Chit', 'BTS หมอชิต', 13.8025, 100.5538),
  station(11, 'MRT Phra Ram 9', 'MRT พระราม 9', 13.7577, 100.5653),
  station(12, 'MRT Huai Khwang', 'MRT ห้วยขวาง', 13.7786, 100.5737),
  station(13, 'BTS Krung Thon Buri', 'BTS กรุงธนบุรี', 13.7208, 100.503),
  station(14, 'BTS Bang Na', 'BTS บางนา', 13.6687, 100.6048),
];

const elsewhere = (
  id: number,
  country: 'TH' | 'ID',
  name: LocalText,
  city: LocalText,
  latitude: number,
  longitude: number,
  postalCode: string,
): District => ({ id, country, name, city, latitude, longitude, postalCode });

/** Districts without branches. Positions there have an address, too. */
const otherDistricts: District[] = [
  elsewhere(
    51,
    'TH',
    text('Mueang Chiang Mai', 'เมืองเชียงใหม่'),
    text('Chiang Mai', 'เชียงใหม่'),
    18.7883,
    98.9853,
    '50200',
  ),
  elsewhere(52, 'TH', text('Mueang Phuket', 'เมืองภูเก็ต'), text('Phuket', 'ภูเก็ต'), 7.8804, 98.3923, '83000'),
  elsewhere(53, 'TH', text('Bang Lamung', 'บางละมุง'), text('Chon Buri', 'ชลบุรี'), 12.9236, 100.8825, '20150'),
  elsewhere(54, 'TH', text('Mueang Khon Kaen', 'เมืองขอนแก่น'), text('Khon Kaen', 'ขอนแก่น'), 16.4322, 102.8236, '40000'),
  elsewhere(55, 'TH', text('Hat Yai', 'หาดใหญ่'), text('Songkhla', 'สงขลา'), 7.0086, 100.4747, '90110'),
  elsewhere(61, 'ID', text('Menteng'), text('Jakarta'), -6.195, 106.8322, '10310'),
  elsewhere(62, 'ID', text('Kebayoran Baru'), text('Jakarta'), -6.2443, 106.8, '12110'),
  elsewhere(63, 'ID', text('Coblong'), text('Bandung'), -6.8915, 107.6107, '40132'),
  elsewhere(64, 'ID', text('Gubeng'), text('Surabaya'), -7.2756, 112.7521, '60281'),
  elsewhere(65, 'ID', text('Denpasar Selatan'), text('Denpasar'), -8.6905, 115.2126, '80221'),
];

const nearestOf = <Place extends Position>(places: Place[], position: Position) => {
  const measured = places.map((place) => ({ place, distance: distanceBetween(position, place) }));
  return measured.reduce((nearest, next) => (next.distance < nearest.distance ? next : nearest));
};

export const allDistricts = [...districts, ...otherDistricts];

export const nearestDistrict = (position: Position) => nearestOf(allDistricts, position);
