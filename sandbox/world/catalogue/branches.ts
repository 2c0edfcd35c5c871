import { type LocalText, text } from '../LocalText';
import { districts } from '../places';
import type { Branch } from './types';

type Hours = 'shop' | 'clinic' | 'early' | 'always';

const HOURS: Record<Hours, LocalText> = {
  shop: text('Daily 10:00 - 20:00', 'ทุกวัน 10:00 - 20:00 น.', 'Setiap hari 10.00 - 20.00'),
  clinic: text('Mon - Sat 9:00 - 19:00', 'จันทร์ - เสาร์ 9:00 - 19:00 น.', 'Senin - Sabtu 09.00 - 19.00'),
  early: text('Daily 7:00 - 17:00', 'ทุกวัน 7:00 - 17:00 น.', 'Setiap hari 07.00 - 17.00'),
  always: text('Open day and night', 'เปิดตลอด 24 ชั่วโมง', 'Buka 24 jam'),
};

const addressIn = (districtId: number, street: string, thaiStreet: string) => {
  const district = districts.find(({ id }) => id === districtId);
  if (!district) return null;
  const { name, postalCode } = district;
  return text(
    `${street}, ${name.en}, Bangkok ${postalCode}`,
    `${thaiStreet} เขต${name.th} กรุงเทพฯ ${postalCode}`,
    `${street}, ${name.en}, Bangkok ${postalCode}`,
  );
};

/** Each brand's branches: id, place, position, district, station, street, opening hours, and whether walk-in coupons count there. */
const branchesOf = (
  brandId: number,
  ...rows: [number, string, string, number, number, number, number | null, string, string, Hours, true?][]
): Branch[] =>
  rows.map(
    ([id, en, th, latitude, longitude, districtId, stationId, street, thaiStreet, hours, takesCoupons = false]) => ({
      id,
      brandId,
      name: text(en, th),
      latitude,
      longitude,
      districtId,
      stationId,
      address: addressIn(districtId, street, thaiStreet),
      hours: HOURS[hours],
      takesWalkInCoupons: takesCoupons,
    }),
  );

export const branches: Branch[] = [
  ...branchesOf(
    2001,
    [101, 'Siam', 'สยาม', 13.7449, 100.5332, 1, 1, '418 Rama I Road', '418 ถนนพระราม 1', 'shop', true],
    [102, 'Thong Lo', 'ทองหล่อ', 13.7268, 100.5797, 2, 5, '55 Soi Sukhumvit 55', '55 ซอยสุขุมวิท 55', 'shop', true],
    [103, 'Ari', 'อารีย์', 13.7801, 100.5432, 7, 9, '12 Soi Ari 1', '12 ซอยอารีย์ 1', 'clinic'],
  ),
  ...branchesOf(
    2002,
    [111, 'Bang Na', 'บางนา', 13.6699, 100.6071, 10, 14, '88 Sanphawut Road', '88 ถนนสรรพาวุธ', 'clinic', true],
    [112, 'Chatuchak', 'จตุจักร', 13.8041, 100.5561, 9, 10, '9 Phahonyothin Road', '9 ถนนพหลโยธิน', 'clinic', true],
    [
      113,
      'Krung Thon Buri',
      'กรุงธนบุรี',
      13.7219,
      100.5047,
      11,
      13,
      '210 Krung Thon Buri Road',
      '210 ถนนกรุงธนบุรี',
      'clinic',
    ],
    [
      114,
      'Democracy Monument',
      'อนุสาวรีย์ประชาธิปไตย',
      13.7566,
      100.5019,
      13,
      null,
      '61 Dinso Road',
      '61 ถนนดินสอ',
      'clinic',
    ],
  ),
  ...branchesOf(
    2003,
    [121, 'Sala Daeng', 'ศาลาแดง', 13.7276, 100.5351, 4, 6, '31 Sala Daeng Road', '31 ถนนศาลาแดง', 'shop'],
    [122, 'Phrom Phong', 'พร้อมพงษ์', 13.7321, 100.5688, 2, 4, '6 Soi Sukhumvit 39', '6 ซอยสุขุมวิท 39', 'shop', true],
  ),
  ...branchesOf(
    2004,
    [131, 'Siam', 'สยาม', 13.7461, 100.5354, 1, 1, '979 Rama I Road', '979 ถนนพระราม 1', 'shop', true],
    [132, 'Rama 9', 'พระราม 9', 13.7585, 100.5661, 8, 11, '9 Rama IX Road', '9 ถนนพระราม 9', 'shop', true],
    [133, 'Victory Monument', 'อนุสาวรีย์ชัยฯ', 13.7637, 100.5379, 6, 8, '77 Phaya Thai Road', '77 ถนนพญาไท', 'clinic'],
  ),
  ...branchesOf(
    2005,
    [141, 'Thong Lo', 'ทองหล่อ', 13.7301, 100.5812, 2, 5, '125 Soi Thong Lo 10', '125 ซอยทองหล่อ 10', 'shop'],
    [142, 'Chit Lom', 'ชิดลม', 13.7452, 100.5441, 1, 2, '20 Soi Chit Lom', '20 ซอยชิดลม', 'shop', true],
  ),
  ...branchesOf(
    2006,
    [151, 'Asok', 'อโศก', 13.7378, 100.5611, 2, 3, '245 Sukhumvit 21 Road', '245 ถนนสุขุมวิท 21', 'shop', true],
    [152, 'Ari', 'อารีย์', 13.7788, 100.5449, 7, 9, '428 Phahonyothin Road', '428 ถนนพหลโยธิน', 'shop'],
    [153, 'Mo Chit', 'หมอชิต', 13.8018, 100.5522, 9, 10, '11 Kamphaeng Phet 3 Road', '11 ถนนกำแพงเพชร 3', 'shop'],
  ),
  ...branchesOf(
    2007,
    [161, 'Old Town', 'เมืองเก่า', 13.7592, 100.4975, 13, null, '14 Phra Athit Road', '14 ถนนพระอาทิตย์', 'shop', true],
    [162, 'Ekkamai', 'เอกมัย', 13.7221, 100.5853, 3, null, '33 Soi Ekkamai 12', '33 ซอยเอกมัย 12', 'shop', true],
  ),
  ...branchesOf(
    2008,
    [
      171,
      'Huai Khwang',
      'ห้วยขวาง',
      13.7772,
      100.5751,
      8,
      12,
      '500 Ratchadaphisek Road',
      '500 ถนนรัชดาภิเษก',
      'always',
      true,
    ],
    [172, 'Bang Na', 'บางนา', 13.6662, 100.6121, 10, 14, '1 Debaratana Road', '1 ถนนเทพรัตน', 'always'],
  ),
  ...branchesOf(
    2009,
    [181, 'Asok', 'อโศก', 13.7363, 100.5598, 3, 3, '159 Sukhumvit Road', '159 ถนนสุขุมวิท', 'early'],
    [182, 'Silom', 'สีลม', 13.7271, 100.5309, 4, 7, '98 Silom Road', '98 ถนนสีลม', 'early', true],
    [183, 'Bang Kapi', 'บางกะปิ', 13.7651, 100.6421, 12, null, '3522 Lat Phrao Road', '3522 ถนนลาดพร้าว', 'early'],
    [184, 'Sathon', 'สาทร', 13.7199, 100.5301, 5, 7, '45 Sathon Tai Road', '45 ถนนสาทรใต้', 'early'],
  ),
  ...branchesOf(2010, [
    191,
    'Phaya Thai',
    'พญาไท',
    13.7591,
    100.5341,
    6,
    8,
    '364 Phaya Thai Road',
    '364 ถนนพญาไท',
    'clinic',
    true,
  ]),
  ...branchesOf(
    2011,
    [201, 'Sathon', 'สาทร', 13.7212, 100.5287, 5, 7, '152 Sathon Nuea Road', '152 ถนนสาทรเหนือ', 'clinic', true],
    [202, 'Phrom Phong', 'พร้อมพงษ์', 13.7292, 100.5707, 3, 4, '24 Soi Sukhumvit 24', '24 ซอยสุขุมวิท 24', 'clinic'],
  ),
  ...branchesOf(
    2012,
    [211, 'Rama 9', 'พระราม 9', 13.7571, 100.5639, 8, 11, '33 Rama IX Road', '33 ถนนพระราม 9', 'clinic'],
    [212, 'Chit Lom', 'ชิดลม', 13.7434, 100.5462, 1, 2, '5 Phloen Chit Road', '5 ถนนเพลินจิต', 'clinic', true],
  ),
  ...branchesOf(
    2013,
    [221, 'Siam Station', 'สถานีสยาม', 13.7456, 100.5338, 1, 1, 'BTS Siam, exit 4', 'BTS สยาม ทางออก 4', 'early'],
    [
      222,
      'Mo Chit Station',
      'สถานีหมอชิต',
      13.8027,
      100.5541,
      9,
      10,
      'BTS Mo Chit, exit 1',
      'BTS หมอชิต ทางออก 1',
      'early',
    ],
    [
      223,
      'Chong Nonsi Station',
      'สถานีช่องนนทรี',
      13.7236,
      100.5298,
      5,
      7,
      'BTS Chong Nonsi, exit 3',
      'BTS ช่องนนทรี ทางออก 3',
      'early',
    ],
  ),
  ...branchesOf(
    2015,
    [241, 'Bang Kapi', 'บางกะปิ', 13.7668, 100.6447, 12, null, '71 Lat Phrao Road', '71 ถนนลาดพร้าว', 'clinic'],
    [242, 'Phaya Thai', 'พญาไท', 13.7812, 100.5411, 7, 9, '3 Soi Ari 4', '3 ซอยอารีย์ 4', 'clinic', true],
  ),
  ...branchesOf(2016, [
    251,
    'Rama 9',
    'พระราม 9',
    13.7602,
    100.5683,
    8,
    11,
    '61 Rama IX Road',
    '61 ถนนพระราม 9',
    'shop',
    true,
  ]),
  ...branchesOf(
    2017,
    [261, 'Silom', 'สีลม', 13.7283, 100.5326, 4, 6, '191 Silom Road', '191 ถนนสีลม', 'shop'],
    [262, 'Asok', 'อโศก', 13.7389, 100.5622, 2, 3, '50 Sukhumvit 21 Road', '50 ถนนสุขุมวิท 21', 'shop', true],
  ),
  ...branchesOf(
    2092,
    [
      231,
      'Arunvej Hospital',
      'โรงพยาบาลอรุณเวช',
      13.7775,
      100.5754,
      8,
      12,
      '500 Ratchadaphisek Road',
      '500 ถนนรัชดาภิเษก',
      'always',
    ],
    [
      232,
      'Phloen Chit Surgery',
      'ศูนย์ผ่าตัดเพลินจิต',
      13.7439,
      100.5487,
      1,
      2,
      '88 Phloen Chit Road',
      '88 ถนนเพลินจิต',
      'clinic',
    ],
    [233, 'Bang Na Surgery', 'ศูนย์ผ่าตัดบางนา', 13.6681, 100.6094, 10, 14, '19 Debaratana Road', '19 ถนนเทพรัตน', 'clinic'],
  ),
];
