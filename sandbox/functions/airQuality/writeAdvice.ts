/*
 * Writes advice about the air as marked-up text in English, Thai or Indonesian. The AQI selects
 * the tips, and the hourly forecast supplies the time for a walk. The three lists have the same
 * lines in the same order, so a change to one belongs in the others too.
 */
import type { z } from 'zod';
import type { airQualityApiEndpoints } from '@/mini-apps/air-quality/api/endpoints';

type AdviceRequest = z.output<typeof airQualityApiEndpoints.getAIRecommendations.body>;

/**
 * Cuts hours and minutes out of a timestamp, without converting the time zone:
 * "2026-03-08T17:30:00" gives "17:30". A missing time gives an empty text.
 */
const clock = (time = '') => time.slice(11, 16);

/** Uses all the formatting marks that the real service puts into its lines. */
export const writeAdvice = ({ aqi, location, pollutants, locale = 'en', hourlyForecast = [] }: AdviceRequest) => {
  const dust = pollutants?.pm25 ?? 0;
  const isGood = aqi <= 50;
  // Both limits belong to the middle range: from 51 to 150 neither flag is set, and the advice is
  // closed windows and breaks. An AQI of 50 is still good, and 151 is the first whole number that
  // calls for a mask.
  const isBad = aqi > 150;
  // Sorts a copy, so that the request stays as it is. Hours without an AQI count as infinite and
  // go last, and of equal hours the earlier in the list wins. Without a forecast `best` is
  // `undefined`, and the tip names no time.
  const [best] = [...hourlyForecast].sort(({ aqi: one = Infinity }, { aqi: other = Infinity }) => one - other);
  const texts = {
    en: [
      `**The air in ${location}**`,
      `The AQI is ${aqi} and there are ${dust} µg/m³ of fine dust in the air.`,
      '',
      '**What you can do**',
      isGood ? '- Enjoy being outside' : '- Keep the windows closed along busy roads',
      isBad ? '- Wear an N95 mask outside' : '- Take breaks during long exercise outdoors',
      best ? `1) Plan your walk for ${clock(best.time)}, when the AQI should be ${best.aqi}` : '1) Take a walk',
      '---',
      '**Sensitive groups:** children, older people and those with asthma should keep their medicine at hand.',
    ],
    th: [
      `**อากาศใน ${location}**`,
      `ค่า AQI อยู่ที่ ${aqi} และมีฝุ่น PM2.5 ${dust} มคก./ลบ.ม.`,
      '',
      '**สิ่งที่คุณทำได้**',
      isGood ? '- ออกไปทำกิจกรรมนอกบ้านได้เต็มที่' : '- ปิดหน้าต่างฝั่งที่ติดถนนใหญ่',
      isBad ? '- สวมหน้ากาก N95 เมื่อออกนอกบ้าน' : '- พักเป็นระยะเมื่อออกกำลังกายกลางแจ้งนาน ๆ',
      best ? `1) ออกไปเดินเล่นตอน ${clock(best.time)} ซึ่งคาดว่า AQI จะเป็น ${best.aqi}` : '1) ออกไปเดินเล่น',
      '---',
      '**กลุ่มเสี่ยง:** เด็ก ผู้สูงอายุ และผู้ป่วยหอบหืดควรพกยาติดตัว',
    ],
    id: [
      `**Udara di ${location}**`,
      `AQI saat ini ${aqi} dan ada ${dust} µg/m³ debu halus di udara.`,
      '',
      '**Yang bisa Anda lakukan**',
      isGood ? '- Nikmati waktu di luar' : '- Tutup jendela yang menghadap jalan ramai',
      isBad ? '- Pakai masker N95 di luar' : '- Beristirahatlah saat berolahraga lama di luar',
      best ? `1) Jalan-jalanlah pukul ${clock(best.time)}, saat AQI diperkirakan ${best.aqi}` : '1) Jalan-jalanlah',
      '---',
      '**Kelompok sensitif:** anak-anak, lansia, dan penderita asma sebaiknya membawa obat.',
    ],
  };
  return texts[locale].join('\n');
};
