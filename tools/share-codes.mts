import { mkdirSync } from 'node:fs';
import { toFile } from 'qrcode';

/**
 * Draws the QR pictures of shared screenshots again: `npx tsx tools/share-codes.mts`. Each leads to the app's page in the
 * store, and tells the store which kind of screen brought the person there.
 */
const FOLDER = 'src/assets/images/share';

const APPS = { th: 'com.korvelle.tavoro', id: 'com.korvelle.tavoro.id' };

const CODES = [
  'general',
  'product',
  'products',
  'orders',
  'ai_assistant',
  'report_analyzer',
  'pharmacy_chat',
  'calorie_tracker',
  'air_quality_tracker',
  'spiritual_wellness',
  'baby_cry_analyzer',
  'water_reminder',
  'period_tracker',
  'face_skin_scanner',
];

/** The pharmacy serves Thailand only. */
const isSold = (country: string, code: string) => country === 'th' || code !== 'pharmacy_chat';

/** Plain grey without tricks: a third of the size. */
const SMALL = { deflateStrategy: 0, colorType: 0, filterType: 0 };

for (const [country, app] of Object.entries(APPS)) {
  mkdirSync(`${FOLDER}/${country}`, { recursive: true });
  for (const code of CODES.filter((code) => isSold(country, code))) {
    const link = `https://play.google.com/store/apps/details?id=${app}&referrer=share_${code}`;
    await toFile(`${FOLDER}/${country}/qr_code_${code}.png`, link, {
      errorCorrectionLevel: 'L',
      margin: 3,
      scale: 6,
      rendererOpts: SMALL,
    });
  }
}
