import { type LocalText, text } from '../LocalText';
import type { Coupon } from './types';

const DAY = 86_400_000;

/** The current coupons. One has expired, and one needs its code. */
export const createCoupons = (now: Date): Coupon[] => {
  const coupon = (
    id: number,
    name: LocalText,
    discount: Coupon['discount'],
    minSpending: number,
    more: Partial<Coupon> = {},
  ): Coupon => ({
    id,
    name,
    discount,
    minSpending,
    isOffline: false,
    brandIds: null,
    promocode: null,
    startsAt: new Date(now.getTime() - 20 * DAY),
    endsAt: new Date(now.getTime() + 40 * DAY),
    usesPerPerson: 1,
    ...more,
  });

  return [
    coupon(
      901,
      text('Welcome: 100 baht off', 'ต้อนรับลูกค้าใหม่ ลด 100 บาท', 'Selamat datang: diskon 100 baht'),
      { type: 'value', amount: 100 },
      0,
    ),
    coupon(
      902,
      text('12% off, up to 1,000 baht', 'ลด 12% สูงสุด 1,000 บาท', 'Diskon 12%, maksimal 1.000 baht'),
      { type: 'percentage', percent: 12, max: 1000 },
      2000,
      { usesPerPerson: 3 },
    ),
    coupon(
      903,
      text('Healthy teeth: 500 baht off', 'ฟันสุขภาพดี ลด 500 บาท', 'Gigi sehat: diskon 500 baht'),
      { type: 'value', amount: 500 },
      5000,
      { brandIds: [2001, 2002, 2003] },
    ),
    coupon(
      904,
      text('Last month: 300 baht off', 'โปรเดือนที่แล้ว ลด 300 บาท', 'Bulan lalu: diskon 300 baht'),
      { type: 'value', amount: 300 },
      1500,
      { endsAt: new Date(now.getTime() - 2 * DAY) },
    ),
    coupon(
      905,
      text('Your code: 250 baht off', 'โค้ดพิเศษ ลด 250 บาท', 'Kode Anda: diskon 250 baht'),
      { type: 'value', amount: 250 },
      1000,
      { promocode: 'HEALTHY250' },
    ),
    coupon(
      911,
      text(
        'At the clinic: 10% off, up to 500 baht',
        'จ่ายที่คลินิก ลด 10% สูงสุด 500 บาท',
        'Di klinik: diskon 10%, maksimal 500 baht',
      ),
      { type: 'percentage', percent: 10, max: 500 },
      500,
      { isOffline: true, usesPerPerson: 2 },
    ),
    coupon(
      912,
      text('Nalinda: 300 baht off your bill', 'นลินดา ลดบิล 300 บาท', 'Nalinda: potongan tagihan 300 baht'),
      { type: 'value', amount: 300 },
      2000,
      { isOffline: true, brandIds: [2004] },
    ),
    coupon(
      913,
      text('Siripha: 15% off, up to 800 baht', 'สิริภา ลด 15% สูงสุด 800 บาท', 'Siripha: diskon 15%, maksimal 800 baht'),
      { type: 'percentage', percent: 15, max: 800 },
      1000,
      { isOffline: true, brandIds: [2001] },
    ),
  ];
};
